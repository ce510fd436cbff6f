import { accountFuturePostingsPerDayActions } from '~/api/dormant/entities/accountFuturePostingsPerDayReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { AccountFuturePostingsPerDayResponse } from '~/api/types/accounts';
import { createAction } from '~/base/createAction';

const REQUEST = 'account-future-postings-per-day/FETCH';
const SUCCESS = 'account-future-postings-per-day/FETCH_SUCCESS';
const FAILURE = 'account-future-postings-per-day/FETCH_FAILURE';

export const AccountFuturePostingsPerDaySagaActions = {
  REQUEST,
  SUCCESS,
  FAILURE,
  fetch: (request: ApiRequest<object, AccountFuturePostingsPerDayResponse>) =>
    createAction(REQUEST, { request }),
  success: (accountFuturePostingsPerDay: AccountFuturePostingsPerDayResponse) =>
    createAction(SUCCESS, { accountFuturePostingsPerDay }),
  failed: (error: unknown) => createAction(FAILURE, { error }),
};

function* fetchFuturePostings(
  { vyxApi }: ApiSagaContext,
  { request }: ReturnType<typeof AccountFuturePostingsPerDaySagaActions.fetch>,
) {
  const { payload } = request;
  yield* callApi(() => vyxApi.getAccountFuturePostingsPerDay(payload), {
    updateActionCreator: ({ accountList }) => accountFuturePostingsPerDayActions.add(accountList),
    successActionCreator: AccountFuturePostingsPerDaySagaActions.success,
    failedActionCreator: AccountFuturePostingsPerDaySagaActions.failed,
  });
}

export default function* accountFuturePostingsPerDayEntitySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(REQUEST, fetchFuturePostings, context);
}
