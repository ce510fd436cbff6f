import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { DialogActions } from '~/ui/components/dialog/DialogActions';
import { dialogSelector } from '~/ui/components/dialog/dialogReducer';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import { useDirtyCheckHandler } from './useDirtyCheckHandler';

test.each([
  { isDirty: false, presses: 1, answer: undefined, leaves: 1 },
  { isDirty: true, presses: 1, answer: 'Cancel', leaves: 0 },
  { isDirty: true, presses: 2, answer: 'Accept', leaves: 1 },
])('leaving with $isDirty changes and the answer $answer', async (sample) => {
  const { store } = createTestStore(dialogSagas);
  Dialog.setStore(store);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const leave = jest.fn();
  const { result } = renderHook(() => useDirtyCheckHandler(sample.isDirty, leave), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });

  await act(async () => {
    for (let press = 0; press < sample.presses; press += 1) {
      result.current();
    }
  });
  const dialogs = dialogSelector.dialogs(store.getState());
  expect(dialogs.length > 0).toBe(sample.isDirty);
  await act(async () => {
    if (sample.answer) {
      const answer = { buttonId: sample.answer, status: 'ButtonPressed' } as const;
      store.dispatch(DialogActions.resolveDialog('DirtyCheckModal', answer));
    }
  });
  expect(leave).toHaveBeenCalledTimes(sample.leaves);
});
