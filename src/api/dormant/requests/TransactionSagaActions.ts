import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount, TinkTransaction } from '~/api/types/tink';
import type {
  ListTransactionsPayload,
  TarnTransaction,
  TransactionSearchArguments,
  UpdateTransactionPayload,
} from '~/api/types/transactions';
import { createAction } from '~/base/createAction';

export const FETCH_TRANSACTIONS_REQUEST = 'transaction/FETCH';
export const FETCH_TRANSACTIONS_SUCCESS = 'transaction/FETCH_SUCCESS';
export const FETCH_TRANSACTIONS_FAILURE = 'transaction/FETCH_FAILURE';
export const UPDATE_TRANSACTION_REQUEST = 'transaction/UPDATE_REQUEST';
export const UPDATE_TRANSACTION_SUCCESS = 'transaction/UPDATE_SUCCESS';
export const UPDATE_TRANSACTION_FAILURE = 'transaction/UPDATE_FAILURE';

/** Where the next page begins: a scroll key at this bank, an offset at another one. */
export type PagingValue = string | number;

export type FetchTransactionsPayload = Pick<
  ListTransactionsPayload,
  'includeCardDetails' | 'includeCustomizedInfo' | 'applyRegExp' | 'includeSenderInfo'
> & {
  readonly account: TarnAccount | TinkAccount;
  /** That of the previous page; absent for the first one. */
  readonly pagingValue?: PagingValue;
  readonly numTransPerPage?: number;
  readonly searchArguments?: TransactionSearchArguments;
  readonly fetchAll?: boolean;
};

type Transactions = readonly (TarnTransaction | TinkTransaction)[];

export const TransactionSagaActions = {
  fetchTransactions: (request: ApiRequest<FetchTransactionsPayload, Transactions>) =>
    createAction(FETCH_TRANSACTIONS_REQUEST, { request }),
  fetchTransactionsSuccess: (response: Transactions) =>
    createAction(FETCH_TRANSACTIONS_SUCCESS, { response }),
  fetchTransactionsFailed: (error: unknown, accountId: string) =>
    createAction(FETCH_TRANSACTIONS_FAILURE, { error, accountId }),
  updateTransactionRequest: (request: ApiRequest<UpdateTransactionPayload>) =>
    createAction(UPDATE_TRANSACTION_REQUEST, { request }),
  updateTransactionSuccess: (response: unknown) =>
    createAction(UPDATE_TRANSACTION_SUCCESS, { response }),
  updateTransactionFailed: (error: unknown, transaction: UpdateTransactionPayload) =>
    createAction(UPDATE_TRANSACTION_FAILURE, { error, transaction }),
};
