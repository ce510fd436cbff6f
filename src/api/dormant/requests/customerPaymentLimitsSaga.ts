import { all } from 'typed-redux-saga';
import { CustomerPaymentLimitsReducerActions } from '~/api/dormant/entities/deprecatedCustomerPaymentLimitsReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type {
  CustomerPaymentLimits,
  GetCustomerPaymentLimitsResponse,
} from '~/api/types/customerPreferences';
import { createAction } from '~/base/createAction';

export const GET_CUSTOMER_PAYMENT_LIMITS_REQUEST =
  'customer-payment-limits/GET_CUSTOMER_PAYMENT_LIMITS_REQUEST';
export const GET_CUSTOMER_PAYMENT_LIMITS_SUCCESS =
  'customer-payment-limits/GET_CUSTOMER_PAYMENT_LIMITS_SUCCESS';
export const GET_CUSTOMER_PAYMENT_LIMITS_FALIURE =
  'customer-payment-limits/GET_CUSTOMER_PAYMENT_LIMITS_FALIURE';
export const UPDATE_CUSTOMER_PAYMENT_LIMITS_REQUEST =
  'customer-payment-limits/UPDATE_CUSTOMER_PAYMENT_LIMITS_REQUEST';
export const UPDATE_CUSTOMER_PAYMENT_LIMITS_SUCCESS =
  'customer-payment-limits/UPDATE_CUSTOMER_PAYMENT_LIMITS_SUCCESS';
export const UPDATE_CUSTOMER_PAYMENT_LIMITS_FALIURE =
  'customer-payment-limits/UPDATE_CUSTOMER_PAYMENT_LIMITS_FALIURE';

export const CustomerPaymentLimitsSagaActions = {
  getCustomerPaymentLimitsRequest: (
    request: ApiRequest<unknown, GetCustomerPaymentLimitsResponse>,
  ) => createAction(GET_CUSTOMER_PAYMENT_LIMITS_REQUEST, { request }),
  getCustomerPaymentLimitsSuccess: () => createAction(GET_CUSTOMER_PAYMENT_LIMITS_SUCCESS),
  getCustomerPaymentLimitsFaliure: () => createAction(GET_CUSTOMER_PAYMENT_LIMITS_FALIURE),
  updateCustomerPaymentLimitsRequest: (request: ApiRequest<CustomerPaymentLimits, unknown>) =>
    createAction(UPDATE_CUSTOMER_PAYMENT_LIMITS_REQUEST, { request }),
  updateCustomerPaymentLimitsSuccess: () => createAction(UPDATE_CUSTOMER_PAYMENT_LIMITS_SUCCESS),
  updateCustomerPaymentLimitsFaliure: () => createAction(UPDATE_CUSTOMER_PAYMENT_LIMITS_FALIURE),
};

const deprecatedGetCustomerPaymentLimitsRequest = createApiWorker(
  (vyxApi) => vyxApi.getCustomerPaymentLimits(),
  {
    updateActionCreator: ({ getCustomerPaymentLimitsResponse: { currencyCode, paymentLimit } }) =>
      CustomerPaymentLimitsReducerActions.set({ currencyCode, paymentLimit }),
    successActionCreator: CustomerPaymentLimitsSagaActions.getCustomerPaymentLimitsSuccess,
    failedActionCreator: CustomerPaymentLimitsSagaActions.getCustomerPaymentLimitsFaliure,
  },
);

const deprecatedUpdateCustomerPaymentLimitsRequest = createApiWorker(
  (vyxApi, payload: CustomerPaymentLimits) => vyxApi.updateCustomerPaymentLimits(payload),
  {
    updateActionCreator: (_response, payload) => CustomerPaymentLimitsReducerActions.set(payload),
    successActionCreator: CustomerPaymentLimitsSagaActions.updateCustomerPaymentLimitsSuccess,
    failedActionCreator: CustomerPaymentLimitsSagaActions.updateCustomerPaymentLimitsFaliure,
  },
);

export default function* customerPaymentLimitsSaga(context: ApiSagaContext) {
  yield* all([
    takeLatestApiRequest(
      GET_CUSTOMER_PAYMENT_LIMITS_REQUEST,
      deprecatedGetCustomerPaymentLimitsRequest,
      context,
    ),
    takeLatestApiRequest(
      UPDATE_CUSTOMER_PAYMENT_LIMITS_REQUEST,
      deprecatedUpdateCustomerPaymentLimitsRequest,
      context,
    ),
  ]);
}
