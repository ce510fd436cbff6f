import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { SceneType } from '~/content/dataContext/SceneType';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { InAppNavigationActions } from '~/core/navigation/InAppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import inAppNavigationSaga from '~/ui/navigation5/links/inAppNavigationSaga';

const { TRANSFER_LIMIT, SIGNING, CONFIRMATION, HOME, MENU } = SceneType;
const getShownScene = () => navigationRef.getCurrentRoute()?.name;
const goBack = () => act(async () => navigationRef.goBack());

/** The customer has sent a new limit, and the bank takes its time. */
const startSaving = async () => {
  const answers: ((answer: [number, object]) => void)[] = [];
  const app = await openMainArea({
    routines: [inAppNavigationSaga],
    prepareBank: (bank) =>
      bank
        .onPost(tarnTestEndpoints.SET_TRANSACTION_LIMIT)
        .reply(() => new Promise((resolve) => answers.push(resolve))),
  });
  await app.send(AppNavigationActions.navigateRequest(MutedSceneProcedures.transferLimitScene()));
  const field = await screen.findByLabelText('Beløbsgrænse');
  fireEvent.change(field, { target: { value: '5000' } });
  fireEvent.submit(field);
  fireEvent.click(screen.getByRole('button', { name: 'Anvend' }));
  fireEvent.click(screen.getByRole('button', { name: 'Anvend' }));
  await waitFor(() => expect(answers).not.toEqual([]));
  const answer = (status: number, data: object = {}) =>
    act(async () => {
      expect(answers).toHaveLength(1);
      answers[0]?.([status, data]);
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  return { ...app, answer };
};

const unsigned = { bundleId: '7', bundleStatus: 'WAITING_FOR_SIGNING' };
const done = { permissions: [], status: 'COMPLETED' };

it('a screen that saves sends once, and can be left only when the bank has answered', async () => {
  const { answer } = await startSaving();
  await goBack();
  expect(getShownScene()).toBe(TRANSFER_LIMIT);
  await answer(200, done);
  expect(getShownScene()).toBe(HOME);
});

it('a screen that was opened meanwhile stays, and the saved one closes after it', async () => {
  const { answer, send } = await startSaving();
  await send(
    AppNavigationActions.navigateRequest(
      MutedSceneProcedures.confirmationScene({ title: 'Sure?', text: '' }),
    ),
  );
  await answer(200, done);
  expect(getShownScene()).toBe(CONFIRMATION);
  await goBack();
  await waitFor(() => expect(getShownScene()).toBe(HOME));
});

it('what was not signed can be sent again', async () => {
  const { answer } = await startSaving();
  await answer(200, unsigned);
  await waitFor(() => expect(getShownScene()).toBe(SIGNING));
  await goBack();
  expect(getShownScene()).toBe(TRANSFER_LIMIT);
  expect(screen.getByRole('button', { name: 'Anvend' })).toHaveProperty('disabled', false);
  // If the page had loaded, the bank is asked first whether it was signed after all.
  await waitFor(async () => {
    await goBack();
    expect(getShownScene()).toBe(HOME);
  });
});

it('a link into the app closes nothing that is being sent or signed', async () => {
  const { answer, send } = await startSaving();
  const openLink = () => send(InAppNavigationActions.inAppNavigation({ root: 'menu', path: '' }));
  await openLink();
  expect(getShownScene()).toBe(TRANSFER_LIMIT);
  await answer(200, unsigned);
  await waitFor(() => expect(getShownScene()).toBe(SIGNING));
  await openLink();
  expect(getShownScene()).toBe(SIGNING);
  await goBack();
  await waitFor(async () => {
    await openLink();
    expect(getShownScene()).toBe(MENU);
  });
});

it.each([
  ['asks for a signature', 200, unsigned],
  ['refuses', 500, {}],
])('after a logout nothing follows when the bank %s', async (_, status, data) => {
  const { answer, actions } = await startSaving();
  cleanup();
  const countBefore = actions.length;
  await answer(status, data);
  const types = actions.slice(countBefore).map(({ type }) => type);
  expect(types).not.toContain(AppNavigationActions.NAVIGATE_REQUEST);
  expect(types).not.toContain(AppNavigationActions.GO_BACK);
  expect(types).not.toContain(ErrorHandlerActions.THROW_ERROR);
});
