import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { DialogActions } from '~/ui/components/dialog/DialogActions';
import { useDirtyCheckWarningDialog } from './useDirtyCheckWarningDialog';

it.each([
  ['Submit', 'Submit'],
  ['Cancel', 'Cancel'],
  [undefined, 'Cancel'],
])('a customer who answers %s to the loss of changes means %s', async (buttonId, expected) => {
  const { store, actions } = createTestStore();
  Dialog.setStore(store);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useDirtyCheckWarningDialog(), { wrapper });
  const answer = result.current();
  const { resolve } = actions.at(-1) as ReturnType<typeof DialogActions.showDialogRequest>;
  resolve({ dialogId: 0, payload: { buttonId } as never });
  expect(await answer).toBe(expected);
});
