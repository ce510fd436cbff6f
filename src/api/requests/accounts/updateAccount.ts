import { call, put, select } from 'typed-redux-saga';
import { AccountActions } from '~/api/entities/accountsReducer';
import { accountDetailsQueryCategory } from '~/api/queries/accounts/useAccountDetails';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { AccountSagaActions } from './AccountSagaActions';

const selectStored = ({ entities }: RootState, accountCombinedKey: string) =>
  entities.accounts.byId[accountCombinedKey];

/** The bank takes the favourite mark by itself: next to it, it changes nothing else. */
export function* updateAccount(
  { vyxApi, queryClient }: ApiSagaContext,
  { request }: ReturnType<typeof AccountSagaActions.updateAccountRequest>,
) {
  const { payload, resolve, reject } = request;
  const { accountCombinedKey, newFavoriteMark } = payload;
  const account = yield* select(selectStored, accountCombinedKey);
  const sendUpdate = (): Promise<unknown> =>
    newFavoriteMark === undefined
      ? vyxApi.updateAccount(payload)
      : vyxApi.updateAccountFavoriteMark({ accountCombinedKey, newFavoriteMark });

  yield* callApi(sendUpdate, {
    updateActionCreator: () =>
      AccountSagaActions.updateAccountAndDetails(
        assertExists(account, `Unable to lookup account with id: ${accountCombinedKey}`),
        payload,
      ),
    successActionCreator: AccountSagaActions.updateAccountRequestSuccess,
    failedActionCreator: (error) =>
      AccountSagaActions.updateAccountRequestFailed(error, accountCombinedKey),
    resolve,
    reject,
  });
  yield* call(() => queryClient.invalidateQueries({ queryKey: [accountDetailsQueryCategory] }));
}

export function* updateAccountAndDetails({
  account,
  payload,
}: ReturnType<typeof AccountSagaActions.updateAccountAndDetails>) {
  // Another update of the same account may have been stored since this one was sent.
  const stored = (yield* select(selectStored, account.accountCombinedKey)) ?? account;
  yield* put(
    AccountActions.update({
      ...stored,
      accountName: payload.newAccountName ?? stored.accountName,
      favoriteMark: payload.newFavoriteMark ?? stored.favoriteMark,
      sortingKey: payload.newSortingKey ?? stored.sortingKey,
    }),
  );
}
