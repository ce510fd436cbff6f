import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { clipboard } from '~/platform/clipboard/clipboard';
import { Dialog } from './Dialog';
import { DialogActions } from './DialogActions';
import type { DialogResponse } from './DialogOptions';
import dialogSagas from './dialogSagas';
import { OpenDialogs } from './OpenDialogs';

const frame = { x: 0, y: 0, width: 375, height: 812 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

const setUp = () => {
  jest.useFakeTimers();
  const { store } = createTestStore(dialogSagas);
  Dialog.setStore(store);
  render(
    <SafeAreaFrameContext value={frame}>
      <SafeAreaInsetsContext value={insets}>
        <Provider store={store}>
          <OpenDialogs />
        </Provider>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>,
  );
  const answers: unknown[] = [];
  return {
    store,
    answers,
    ask: (show: () => Promise<DialogResponse<unknown>>) =>
      act(async () => {
        void show().then(({ payload }) => answers.push(payload));
      }),
    press: (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name }))),
    pass: (time: number) => act(() => jest.advanceTimersByTimeAsync(time)),
  };
};

afterEach(() => jest.useRealTimers());

const ok = { id: 'ok', title: 'OK' };

test('a customer answers dialogs of every kind that lie above each other', async () => {
  const { answers, ask, press, pass } = setUp();
  await ask(() => Dialog.showAlert({ title: 'Notice' }));
  await ask(() => Dialog.showActionSheet({ title: 'Do', actions: [{ id: 7, title: 'Edit' }] }));
  await ask(() => Dialog.showModal({ title: 'Sure?', buttons: [ok] }));
  const texts = ['Notice', 'Do', 'Sure?'].map((text) => screen.getByText(text));
  expect(texts).toEqual(
    texts.toSorted((a, b) =>
      a.compareDocumentPosition(b) & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1,
    ),
  );
  expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', { name: 'OK' })]);

  await press('OK');
  await press('OK');
  await press('Edit');
  await pass(2000);
  await press('Close');
  expect(answers).toEqual([
    { buttonId: 'ok', status: 'ButtonPressed' },
    { actionId: 7 },
    undefined,
  ]);
  await pass(2000);
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('a dialog raised again while it leaves stays, and answers for the new question', async () => {
  const { store, answers, ask, press, pass } = setUp();
  const show = () => Dialog.showModal({ id: 'DELETE', title: 'Delete?', buttons: [ok] });
  await ask(show);
  await act(async () => {
    store.dispatch(DialogActions.clearAll());
  });
  await pass(500);
  await ask(show);
  await pass(2000);
  await press('OK');
  expect(answers).toHaveLength(1);
});

test('a dialog can be answered while one that lies below is asked for again', async () => {
  const { answers, ask, press } = setUp();
  const show = () => Dialog.showModal({ id: 'DELETE', title: 'Delete?', buttons: [ok] });
  await ask(show);
  await ask(() => Dialog.showActionSheet({ title: 'Do', actions: [{ id: 7, title: 'Edit' }] }));
  await ask(show);
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
  await press('Edit');
  await press('OK');
  expect(answers).toMatchObject([{ actionId: 7 }, { buttonId: 'ok' }, { buttonId: 'ok' }]);
});

test('the details of an error can be copied', async () => {
  const { ask, press } = setUp();
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue();
  await ask(() => Dialog.showModal({ details: 'Error: 17', buttons: [ok] }));
  await press('Details');
  await press('Copy to clipboard');
  expect(setText).toHaveBeenCalledWith('Error: 17');
});
