import { call, takeLatest } from 'typed-redux-saga';
import { queryClient } from '~/api/provider/queryClient';
import {
  fetchTarnAccountHolders,
  getTarnAccountHoldersQueryKey,
} from '~/api/queries/accountHolders/useTarnAccountHolders';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import { PromiseWrapperQueue } from '~/api/requests/PromiseWrapperQueue';
import { SelectedAccountHoldersSagaActions } from './SelectedAccountHoldersSagaActions';
import {
  getDefaultAccountHolders,
  renewSelection,
  setSelectedAccountHolder,
} from './storeAccountHolderSelection';

function* updateAccountHolders({
  resolve,
  reject,
}: Pick<ApiRequest<object, void>, 'resolve' | 'reject'>) {
  try {
    yield* call([queryClient, queryClient.invalidateQueries], {
      queryKey: getTarnAccountHoldersQueryKey(),
    });
    const current = yield* call(fetchTarnAccountHolders);
    // Not before: the customer may choose others while the bank is asked.
    const saved = yield* call(getDefaultAccountHolders);
    if (saved.length > 0) {
      yield* call(setSelectedAccountHolder, renewSelection(saved, current));
    }
    resolve?.();
  } catch (error) {
    reject?.(error);
  }
}

/** A new request ends a running one, whose sender then gets the newest outcome. */
export function* selectedAccountHoldersSaga() {
  const senders = new PromiseWrapperQueue();
  const answer = {
    resolve: () => senders.resolve(undefined),
    reject: senders.reject,
  };
  yield* takeLatest(
    SelectedAccountHoldersSagaActions.UPDATE_ACCOUNT_HOLDERS,
    function* runUpdate({
      request,
    }: ReturnType<typeof SelectedAccountHoldersSagaActions.updateAccountHolders>) {
      senders.add(request);
      yield* call(updateAccountHolders, answer);
    },
  );
}
