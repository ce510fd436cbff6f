import { all } from 'typed-redux-saga';
import type { ApiRequest, ApiRequestAction } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import type { LegacySignableBundle } from '~/api/types/signing';
import { createAction } from '~/base/createAction';

export const CREATE_GIRO_PAYMENT_DK_REQUEST = 'giro-payment-dk/CREATE_REQUEST';
export const CREATE_GIRO_PAYMENT_DK_SUCCESS = 'giro-payment-dk/CREATE_REQUEST_SUCCESS';
export const CREATE_GIRO_PAYMENT_DK_FAILURE = 'giro-payment-dk/CREATE_REQUEST_FAILURE';
export const CREATE_GIRO_PAYMENT_NO_REQUEST = 'giro-payment-no/CREATE_REQUEST';
export const CREATE_GIRO_PAYMENT_NO_SUCCESS = 'giro-payment-no/CREATE_REQUEST_SUCCESS';
export const CREATE_GIRO_PAYMENT_NO_FAILURE = 'giro-payment-no/CREATE_REQUEST_FAILURE';
export const CREATE_GIRO_PAYMENT_SE_REQUEST = 'giro-payment-se/CREATE_REQUEST';
export const CREATE_GIRO_PAYMENT_SE_SUCCESS = 'giro-payment-se/CREATE_REQUEST_SUCCESS';
export const CREATE_GIRO_PAYMENT_SE_FAILURE = 'giro-payment-se/CREATE_REQUEST_FAILURE';

const createRequest =
  <Type extends string>(type: Type) =>
  (request: ApiRequest<object, LegacySignableBundle>) =>
    createAction(type, { request });

const createSuccess =
  <Type extends string>(type: Type) =>
  (response: LegacySignableBundle, payload: object) =>
    createAction(type, { response, payload });

const createFailure =
  <Type extends string>(type: Type) =>
  (error: unknown) =>
    createAction(type, { error });

export const GiroPaymentSagaActions = {
  createGiroPaymentDK: createRequest(CREATE_GIRO_PAYMENT_DK_REQUEST),
  createGiroPaymentDKSuccess: createSuccess(CREATE_GIRO_PAYMENT_DK_SUCCESS),
  createGiroPaymentDKFailed: createFailure(CREATE_GIRO_PAYMENT_DK_FAILURE),
  createGiroPaymentNO: createRequest(CREATE_GIRO_PAYMENT_NO_REQUEST),
  createGiroPaymentNOSuccess: createSuccess(CREATE_GIRO_PAYMENT_NO_SUCCESS),
  createGiroPaymentNOFailed: createFailure(CREATE_GIRO_PAYMENT_NO_FAILURE),
  createGiroPaymentSE: createRequest(CREATE_GIRO_PAYMENT_SE_REQUEST),
  createGiroPaymentSESuccess: createSuccess(CREATE_GIRO_PAYMENT_SE_SUCCESS),
  createGiroPaymentSEFailed: createFailure(CREATE_GIRO_PAYMENT_SE_FAILURE),
};

/** The same payment for all countries, announced under each country's own types. */
const createWorker = (
  successActionCreator: ReturnType<typeof createSuccess>,
  failedActionCreator: ReturnType<typeof createFailure>,
) =>
  function* createGiroPayment(
    { vyxApi }: ApiSagaContext,
    { request }: ApiRequestAction<object, LegacySignableBundle>,
  ) {
    const { payload, resolve, reject } = request;
    yield* callApi(() => vyxApi.deprecatedCreateGiroPayment(payload), {
      successActionCreator: (response) => successActionCreator(response, payload),
      failedActionCreator,
      resolve,
      reject,
    });
  };

const {
  createGiroPaymentDKSuccess,
  createGiroPaymentDKFailed,
  createGiroPaymentNOSuccess,
  createGiroPaymentNOFailed,
  createGiroPaymentSESuccess,
  createGiroPaymentSEFailed,
} = GiroPaymentSagaActions;

const createPaymentDK = createWorker(createGiroPaymentDKSuccess, createGiroPaymentDKFailed);
const createPaymentNO = createWorker(createGiroPaymentNOSuccess, createGiroPaymentNOFailed);
const createPaymentSE = createWorker(createGiroPaymentSESuccess, createGiroPaymentSEFailed);

export default function* giroPaymentSaga(context: ApiSagaContext) {
  yield* all([
    takeEveryApiRequest(CREATE_GIRO_PAYMENT_DK_REQUEST, createPaymentDK, context),
    takeEveryApiRequest(CREATE_GIRO_PAYMENT_NO_REQUEST, createPaymentNO, context),
    takeEveryApiRequest(CREATE_GIRO_PAYMENT_SE_REQUEST, createPaymentSE, context),
  ]);
}
