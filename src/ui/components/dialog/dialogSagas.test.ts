import { createTestStore } from '~/app/testing/createTestStore';
import { Dialog } from './Dialog';
import { DialogActions } from './DialogActions';
import type { DialogId, DialogResponse } from './DialogOptions';
import { dialogSelector } from './dialogReducer';
import dialogSagas from './dialogSagas';

const setUp = () => {
  const { store, run } = createTestStore();
  const routine = run(dialogSagas);
  Dialog.setStore(store);
  const answers: unknown[] = [];
  return {
    store,
    run,
    routine,
    answers,
    getIds: () => dialogSelector.dialogs(store.getState()).map(({ id }) => id),
    note: (name: string, answer: Promise<DialogResponse<unknown>>) => {
      void answer.then(({ payload }) => answers.push([name, payload]));
    },
    press: async (id: DialogId, buttonId = 'Accept') => {
      store.dispatch(DialogActions.resolveDialog(id, { buttonId, status: 'ButtonPressed' }));
      await new Promise((resolve) => setTimeout(resolve));
    },
  };
};

const accepted = { buttonId: 'Accept', status: 'ButtonPressed' };
const buttons = [{ id: 'Accept', title: 'OK' }];

it('several dialogs are open at once, and each caller gets its own answer', async () => {
  const { store, answers, getIds, note, press } = setUp();
  const { showModal } = Dialog;
  note('alert', Dialog.showAlert({ title: 'a' }));
  note('modal', showModal({ id: '', buttons }));
  note('sheet', Dialog.showActionSheet({ id: 'R2D2', title: 'b', actions: [] }));
  const [alertId = 0, modalId = 0] = getIds() as number[];
  expect(getIds()).toEqual([alertId, alertId + 1, 'R2D2']);

  await press(modalId);
  expect(answers).toEqual([['modal', accepted]]);
  expect(getIds()).toEqual([alertId, 'R2D2']);

  store.dispatch(DialogActions.resolveDialog('R2D2', { actionId: 7 }));
  store.dispatch(DialogActions.resolveDialog(alertId));
  await press(modalId);
  expect(answers.slice(1)).toEqual([
    ['sheet', { actionId: 7 }],
    ['alert', undefined],
  ]);
  expect(getIds()).toEqual([]);
});

it('an answered dialog has left before its caller goes on, unless the caller removes it', async () => {
  const { getIds, press } = setUp();
  const seen: unknown[] = [];
  Dialog.showModal({ id: 'a', buttons }).then(() => seen.push(getIds()));
  Dialog.showModal({ id: 'b', buttons, controlledRemoval: true }).then(() => {
    seen.push(getIds());
    Dialog.remove('b');
  });
  await press('a');
  await press('b');
  expect(seen).toEqual([['b'], ['b']]);
  expect(getIds()).toEqual([]);
});

describe('a dialog that always has the same id', () => {
  const id = 'DELETE_ALERT';

  it('is not answered by its successor after a logout took it away', async () => {
    const { store, answers, note, press } = setUp();
    note('of A', Dialog.showModal({ id, buttons }));
    store.dispatch(DialogActions.clearAll());
    note('of B', Dialog.showModal({ id, buttons }));
    await press(id);
    expect(answers).toEqual([['of B', accepted]]);
  });

  it('still takes the press that came while it was leaving', async () => {
    const { store, answers, note, press } = setUp();
    note('of A', Dialog.showModal({ id, buttons }));
    store.dispatch(DialogActions.clearAll());
    await press(id);
    expect(answers).toEqual([['of A', accepted]]);
  });

  it('shares its answer with another one that is open', async () => {
    const { answers, getIds, note, press } = setUp();
    note('first', Dialog.showModal({ id, buttons }));
    note('second', Dialog.showModal({ id, buttons }));
    await press(id);
    expect(answers).toEqual([
      ['first', accepted],
      ['second', accepted],
    ]);
    expect(getIds()).toEqual([]);
  });
});

it('routines that start anew leave no dialog behind that nobody could answer', async () => {
  const { run, routine, answers, getIds, note, press } = setUp();
  note('old', Dialog.showModal({ id: 'old', buttons }));
  routine.cancel();
  expect(getIds()).toEqual(['old']);
  run(dialogSagas);
  expect(getIds()).toEqual([]);
  note('new', Dialog.showModal({ id: 'new', buttons }));
  await press('new');
  expect(answers).toEqual([['new', accepted]]);
});
