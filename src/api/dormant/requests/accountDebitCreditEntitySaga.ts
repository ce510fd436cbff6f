import { AccountDebitCreditActions } from '~/api/dormant/entities/accountDebitCreditReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type {
  ListAccountsDebitCreditAmountsPayload,
  ListAccountsDebitCreditAmountsResponse,
} from '~/api/types/accounts';
import { createAction } from '~/base/createAction';

export const FETCH_ACCOUNT_DEBIT_CREDIT_REQUEST = 'account-debit-credit/FETCH';
export const FETCH_ACCOUNT_DEBIT_CREDIT_FAILURE = 'account-debit-credit/FETCH_FAILURE';

export const AccountDebitCreditSagaActions = {
  fetchAccountDebitCreditRequest: (
    request: ApiRequest<
      ListAccountsDebitCreditAmountsPayload,
      ListAccountsDebitCreditAmountsResponse
    >,
  ) => createAction(FETCH_ACCOUNT_DEBIT_CREDIT_REQUEST, { request }),
  fetchAccountDebitCreditFailed: (error: unknown) =>
    createAction(FETCH_ACCOUNT_DEBIT_CREDIT_FAILURE, { error }),
};

function* fetchAccountDebitCredit(
  { vyxApi }: ApiSagaContext,
  { request }: ReturnType<typeof AccountDebitCreditSagaActions.fetchAccountDebitCreditRequest>,
) {
  const { payload } = request;
  yield* callApi(() => vyxApi.listAccountsDebitCreditAmounts(payload), {
    successActionCreator: ({ accountList }) => AccountDebitCreditActions.concat(accountList),
    failedActionCreator: AccountDebitCreditSagaActions.fetchAccountDebitCreditFailed,
  });
}

export default function* accountDebitCreditEntitySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(FETCH_ACCOUNT_DEBIT_CREDIT_REQUEST, fetchAccountDebitCredit, context);
}
