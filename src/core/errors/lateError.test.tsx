import { act, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { sleep } from '~/base/helpers/sleep';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { ErrorHandlerActions } from './ErrorHandlerActions';

test('a list that fails late takes no payment away that was begun meanwhile', async () => {
  let fail = () => {};
  const failure = new Promise<[number]>((resolve) => {
    fail = () => resolve([500]);
  });
  const { send, actions } = await openMainArea({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.ASSENT_LETTERS).reply(() => failure),
  });
  await send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await send(AppNavigationActions.navigateRequest(SceneProcedures.listConsentsScene()));
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene()));
  await screen.findAllByText('Næste');
  const countErrors = () =>
    actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR).length;
  fail();
  await act(() => sleep(200));
  expect(countErrors()).toBe(0);
  await send(AppNavigationActions.closeOverlay());
  await waitFor(() => expect(countErrors()).toBe(1));
});
