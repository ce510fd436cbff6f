import { all, call, put } from 'typed-redux-saga';
import { AccountActions } from '~/api/entities/accountsReducer';
import { tinkAccountsActions } from '~/api/entities/tinkAccountsReducer';
import { getAccountHoldersQueryOptions } from '~/api/queries/accountHolders/useAccountHolders';
import { readAccountList } from '~/api/queries/accounts/readAccountList';
import { convertTinkAccountToTarnAccount } from '~/api/queries/aggregatedAccounts/convertTinkAccountToTarnAccount';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import type { ListCustomerAccountsPayload } from '~/api/types/accounts';
import { AccountSagaActions, type FetchAccountsPayload } from './AccountSagaActions';

type FetchAccountsRequest = ApiRequest<FetchAccountsPayload, void>;

const toPayload = (agreementCombinedKey: string) => ({
  selfServiceAgreement: { agreementCombinedKey },
});

function* fetchTarnAccounts(
  { vyxApi }: ApiSagaContext,
  payloads: readonly ListCustomerAccountsPayload[],
  { requestConfig }: FetchAccountsRequest,
) {
  let isStored = false;
  yield* put(AccountActions.fetchVyxAccounts());
  try {
    const replies = yield* call(() =>
      Promise.all(payloads.map((payload) => vyxApi.listCustomerAccounts(payload, requestConfig))),
    );
    yield* put(AccountActions.add(replies.flatMap(readAccountList)));
    isStored = true;
  } finally {
    // Also when the accounts at other banks failed first, which ends this fetch.
    if (!isStored) {
      yield* put(AccountActions.fetchVyxAccountsFailed());
    }
  }
}

export function* fetchTinkAccounts(
  { vyxApi }: ApiSagaContext,
  accountHolders: readonly TinkAccountHolder[],
) {
  const cacheKey = accountHolders.map(({ id, credential }) => `${id}${credential.status}`).join('');
  let isStored = false;
  yield* put(AccountActions.fetchTinkAccounts());
  try {
    const { accounts = [] } = yield* call(() => vyxApi.listTinkAccounts(cacheKey || undefined));
    yield* put(tinkAccountsActions.add(accounts.map(convertTinkAccountToTarnAccount)));
    isStored = true;
  } finally {
    if (!isStored) {
      yield* put(AccountActions.fetchTinkAccountsFailed());
    }
  }
}

function* fetchAccountsOfHolders(
  context: ApiSagaContext,
  accountHolderIds: readonly string[],
  request: FetchAccountsRequest,
  enableTink: boolean,
) {
  const { vyxApi, queryClient } = context;
  const { tink, allTarn } = yield* call(() =>
    queryClient.fetchQuery(getAccountHoldersQueryOptions({ enableTink }, vyxApi, queryClient)),
  );
  if (tink.length > 0) {
    yield* call(fetchTinkAccounts, context, tink);
  }
  const agreements = accountHolderIds.filter((id) =>
    allTarn.some(({ selfServiceAgreement }) => selfServiceAgreement === id),
  );
  yield* call(fetchTarnAccounts, context, agreements.map(toPayload), request);
}

/** Fills the store with the accounts of some holders, or of all. */
export function* fetchCustomerAccounts(
  context: ApiSagaContext,
  request: FetchAccountsRequest,
  enableTink: boolean,
) {
  const { payload, resolve, reject } = request;
  const accountHolderIds = [payload.accountHolderIds ?? []].flat();
  function* fetchAccounts() {
    if (accountHolderIds.length > 0) {
      yield* call(fetchAccountsOfHolders, context, accountHolderIds, request, enableTink);
      return;
    }
    yield* all([
      call(fetchTarnAccounts, context, [{}], request),
      ...(enableTink ? [call(fetchTinkAccounts, context, [])] : []),
    ]);
  }
  yield* callApi<void>(fetchAccounts, {
    successActionCreator: AccountSagaActions.fetchAccountsSuccess,
    failedActionCreator: AccountSagaActions.fetchAccountsFailed,
    resolve,
    reject,
  });
}
