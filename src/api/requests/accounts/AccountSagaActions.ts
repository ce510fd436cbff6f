import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { TarnAccount, UpdateAccountPayload } from '~/api/types/accounts';
import { createAction } from '~/base/createAction';

export const FETCH_ACCOUNTS_REQUEST = 'account-general/FETCH';
export const FETCH_ACCOUNTS_SUCCESS = 'account-general/FETCH_SUCCESS';
export const FETCH_ACCOUNTS_FAILURE = 'account-general/FETCH_FAILURE';
export const UPDATE_ACCOUNT_REQUEST = 'account-general/UPDATE_ACCOUNT_REQUEST';
export const UPDATE_ACCOUNT_REQUEST_SUCCESS = 'account-general/UPDATE_ACCOUNT_REQUEST_SUCCESS';
export const UPDATE_ACCOUNT_REQUEST_FAILURE = 'account-general/UPDATE_ACCOUNT_REQUEST_FAILURE';
export const UPDATE_ACCOUNT_AND_DETAILS = 'account-general/UPDATE_ACCOUNT_AND_DETAILS';

export type FetchAccountsPayload = {
  /** Absent asks for the accounts of all. */
  readonly accountHolderIds?: string | readonly string[];
};

export const AccountSagaActions = {
  fetchAccountsRequest: (request: ApiRequest<FetchAccountsPayload, void>) =>
    createAction(FETCH_ACCOUNTS_REQUEST, { request }),
  fetchAccountsSuccess: () => createAction(FETCH_ACCOUNTS_SUCCESS),
  fetchAccountsFailed: (error: unknown) => createAction(FETCH_ACCOUNTS_FAILURE, { error }),
  updateAccountRequest: (request: ApiRequest<UpdateAccountPayload>) =>
    createAction(UPDATE_ACCOUNT_REQUEST, { request }),
  updateAccountRequestSuccess: () => createAction(UPDATE_ACCOUNT_REQUEST_SUCCESS),
  updateAccountRequestFailed: (error: unknown, accountCombinedKey: string) =>
    createAction(UPDATE_ACCOUNT_REQUEST_FAILURE, { error, accountCombinedKey }),
  updateAccountAndDetails: (account: TarnAccount, payload: UpdateAccountPayload) =>
    createAction(UPDATE_ACCOUNT_AND_DETAILS, { account, payload }),
} as const;
