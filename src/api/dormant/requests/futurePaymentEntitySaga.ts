import { futurePaymentsActions } from '~/api/dormant/entities/futurePaymentsReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type {
  ListFuturePaymentsPayload,
  ListFuturePaymentsResponse,
} from '~/api/types/futurePayments';
import { createAction } from '~/base/createAction';

export const FETCH_FUTURE_PAYMENTS_REQUEST = 'future-payment/FETCH';
export const FETCH_FUTURE_PAYMENTS_SUCCESS = 'future-payment/SUCCESS';
export const FETCH_FUTURE_PAYMENTS_FAILURE = 'future-payment/FETCH_FAILURE';

export const FuturePaymentsSagaActions = {
  fetchFuturePaymentsRequest: (
    request: ApiRequest<ListFuturePaymentsPayload, ListFuturePaymentsResponse>,
  ) => createAction(FETCH_FUTURE_PAYMENTS_REQUEST, { request }),
  fetchFuturePaymentsSuccess: () => createAction(FETCH_FUTURE_PAYMENTS_SUCCESS),
  fetchFuturePaymentsFailed: (error: unknown) =>
    createAction(FETCH_FUTURE_PAYMENTS_FAILURE, { error }),
};

const fetchFuturePayments = createApiWorker(
  (vyxApi, payload: ListFuturePaymentsPayload) => vyxApi.listFuturePayments(payload),
  {
    updateActionCreator: ({ futurePayments }, { accountCombinedKey }) =>
      futurePaymentsActions.add(
        (futurePayments ?? []).map((payment) => ({
          ...payment,
          accountCombinedKey,
        })),
      ),
    successActionCreator: FuturePaymentsSagaActions.fetchFuturePaymentsSuccess,
    failedActionCreator: FuturePaymentsSagaActions.fetchFuturePaymentsFailed,
  },
);

export default function* futurePaymentEntitySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(FETCH_FUTURE_PAYMENTS_REQUEST, fetchFuturePayments, context);
}
