import type { Action } from 'redux';
import { call } from 'typed-redux-saga';
import type { VyxApi } from '~/api/client/VyxApi';
import { tinkTransactionsActions } from '~/api/dormant/entities/tinkTransactionsReducer';
import { TransactionsActions } from '~/api/dormant/entities/transactionReducer';
import { TransactionSearchResultsActions } from '~/api/dormant/entities/transactionSearchResultsReducer';
import { isTarnAccount, isTinkAccount } from '~/api/guards/accountGuards';
import { convertRawTinkTransactionToTinkTransaction } from '~/api/queries/transactions/convertRawTinkTransactionToTinkTransaction';
import { convertVyxSearchArgumentsToTink } from '~/api/queries/transactions/convertVyxSearchArgumentsToTink';
import { getTarnTransactionsFromResponse } from '~/api/queries/transactions/getTarnTransactionsFromResponse';
import {
  calculateNextTinkPagingOffset,
  expectTarnPagingScrollKey,
  expectTinkPagingOffset,
} from '~/api/queries/transactions/paging';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi, { type BackEndCall } from '~/api/requests/callApi';
import { TinkQuerySort, type TinkTransaction } from '~/api/types/tink';
import type { TarnTransaction } from '~/api/types/transactions';
import {
  type FetchTransactionsPayload,
  type PagingValue,
  TransactionSagaActions,
} from './TransactionSagaActions';

type FetchTransactionsAction = ReturnType<typeof TransactionSagaActions.fetchTransactions>;

type Page<Transaction> = {
  readonly transactions: readonly Transaction[];
  /** Absent on the last page. */
  readonly pagingValue?: PagingValue;
};

const everything = 1_000_000;

function* fetchVyxTransactions(vyxApi: VyxApi, payload: FetchTransactionsPayload) {
  const { accountCombinedKey } = payload.account;
  const transactions: TarnTransaction[] = [];
  let scrollKey = expectTarnPagingScrollKey(payload.pagingValue);
  do {
    const page = yield* call(() =>
      vyxApi.listTransactions({
        accountCombinedKey,
        scrollKey,
        numTransPerPage: payload.numTransPerPage || 20,
        searchArguments: payload.searchArguments,
        includeCardDetails: payload.includeCardDetails,
        includeCustomizedInfo: payload.includeCustomizedInfo,
        applyRegExp: payload.applyRegExp,
        includeSenderInfo: payload.includeSenderInfo,
      }),
    );
    transactions.push(...getTarnTransactionsFromResponse(accountCombinedKey, page.transactionList));
    scrollKey = page.scrollKey;
  } while (scrollKey && payload.fetchAll);
  return { transactions, pagingValue: scrollKey };
}

const fetchTinkTransactions = async (vyxApi: VyxApi, payload: FetchTransactionsPayload) => {
  const response = await vyxApi.queryTinkTransactions({
    accounts: [payload.account.accountCombinedKey],
    sort: TinkQuerySort.DATE,
    limit: payload.fetchAll ? everything : payload.numTransPerPage,
    offset: expectTinkPagingOffset(payload.pagingValue),
    ...convertVyxSearchArgumentsToTink(payload.searchArguments),
  });
  return {
    transactions: (response.results ?? []).map(({ transaction }) =>
      convertRawTinkTransactionToTinkTransaction(transaction),
    ),
    pagingValue: calculateNextTinkPagingOffset(response),
  };
};

export function* fetchTransactions(
  { vyxApi }: ApiSagaContext,
  { request }: FetchTransactionsAction,
) {
  const { payload, resolve, reject } = request;
  const { account, searchArguments = {} } = payload;
  const { accountCombinedKey } = account;
  const failedActionCreator = (error: unknown) =>
    TransactionSagaActions.fetchTransactionsFailed(error, accountCombinedKey);

  const fetchAndStore = <Transaction extends TarnTransaction | TinkTransaction>(
    fetchPage: BackEndCall<Page<Transaction>>,
    addToCollection: (transactions: readonly Transaction[]) => Action,
  ) =>
    callApi(fetchPage, {
      updateActionCreator: ({ transactions, pagingValue }) => [
        addToCollection(transactions),
        TransactionSearchResultsActions.add(
          accountCombinedKey,
          transactions,
          searchArguments,
          pagingValue,
        ),
      ],
      successActionCreator: ({ transactions }) =>
        TransactionSagaActions.fetchTransactionsSuccess(transactions),
      failedActionCreator,
      resolve: resolve && (({ transactions }) => resolve(transactions)),
      reject,
    });

  if (isTarnAccount(account)) {
    yield* fetchAndStore(
      () => fetchVyxTransactions(vyxApi, payload),
      (transactions) => TransactionsActions.set(transactions, accountCombinedKey),
    );
  } else if (isTinkAccount(account)) {
    yield* fetchAndStore(() => fetchTinkTransactions(vyxApi, payload), tinkTransactionsActions.add);
  } else {
    const error = new Error('Expected an account at this bank or an aggregated one');
    yield* callApi(() => Promise.reject(error), {
      successActionCreator: () => undefined,
      failedActionCreator,
      reject,
    });
  }
}
