/*
 * Follows a value from a long press through the dialog to the clipboard, with a test store running
 * the dialog sagas. `press` and `answer` stand for the user, and `getDialogs` reads the store
 * afresh at each call. The steps build on one another: a short press, a refusal, then an
 * acceptance.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { GeneralLabels } from '~/content/dataContext/GeneralLabels';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { clipboard } from '~/platform/clipboard/clipboard';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { DialogActions } from '~/ui/components/dialog/DialogActions';
import { dialogSelector } from '~/ui/components/dialog/dialogReducer';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import { CopyValueHandler } from './CopyValueHandler';

/**
 * `{{fieldName}}` is filled with the `copyDescriptionLabel`, which gives "Copy account?" below.
 */
const general = {
  copyDialogTitle: 'Copy {{fieldName}}?',
  copyDialogButtonCancel: 'No',
  copyDialogButtonAccept: 'Yes',
} as GeneralLabels;

// Fake timers would otherwise outlast this test.
afterEach(() => jest.useRealTimers());

test('a long press offers to copy the value, and only the accept button copies it', async () => {
  jest.useFakeTimers();
  const { store } = createTestStore(dialogSagas);
  Dialog.setStore(store);
  const context = createTestDataContext({ labels: { general, errors: [] } });
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(context));
  // Replaced by a mock, so the test sees what would be copied without touching a clipboard.
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue();
  render(
    <Provider store={store}>
      <CopyValueHandler copyValue="1234 567" copyDescriptionLabel="account">
        <Text>My account</Text>
      </CopyValueHandler>
    </Provider>,
  );
  const getDialogs = () => dialogSelector.dialogs(store.getState());
  const press = (duration: number) =>
    act(async () => {
      // The button goes down, time passes, and it comes up again. The clock is advanced
      // asynchronously so that promises waiting between timers are settled too.
      fireEvent.mouseDown(screen.getByText('My account'), { buttons: 1 });
      await jest.advanceTimersByTimeAsync(duration);
      fireEvent.mouseUp(screen.getByText('My account'));
    });
  const answer = (buttonId: string) =>
    act(async () => {
      const id = getDialogs()[0]?.id ?? '';
      store.dispatch(DialogActions.resolveDialog(id, { buttonId, status: 'ButtonPressed' }));
    });

  // 50 ms is too short to count as a long press, while the 1000 ms below are enough.
  await press(50);
  expect(getDialogs()).toEqual([]);

  await press(1000);
  expect(getDialogs()[0]?.options).toMatchObject({
    title: 'Copy account?',
    message: '1234 567',
    buttons: [{ title: 'No' }, { title: 'Yes' }],
  });
  // Refusing has to come first: the mock keeps its calls, so after an accepted dialog this check
  // could no longer hold.
  await answer('Cancel');
  expect(setText).not.toHaveBeenCalled();

  await press(1000);
  await answer('Accept');
  expect(setText).toHaveBeenCalledWith('1234 567');
});
