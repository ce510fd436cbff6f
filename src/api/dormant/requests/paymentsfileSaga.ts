import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { LegacySignableBundle } from '~/api/types/signing';
import { createAction } from '~/base/createAction';

export const PROCESS_PAYMENTS_FILE_REQUEST = 'payments-file/PROCESS_FILE_REQUEST';
export const PROCESS_PAYMENTS_FILE_SUCCESS = 'payments-file/PROCESS_FILE_REQUEST_SUCCESS';
export const PROCESS_PAYMENTS_FILE_FAILURE = 'payments-file/PROCESS_FILE_REQUEST_FAILURE';

export const PaymentsFileSagaActions = {
  processPaymentsfile: (request: ApiRequest<object, LegacySignableBundle>) =>
    createAction(PROCESS_PAYMENTS_FILE_REQUEST, { request }),
  processPaymentsfileSuccess: (response: LegacySignableBundle, payload: object) =>
    createAction(PROCESS_PAYMENTS_FILE_SUCCESS, { response, payload }),
  processPaymentsfileFailed: (error: unknown) =>
    createAction(PROCESS_PAYMENTS_FILE_FAILURE, { error }),
};

const processPaymentsfile = createApiWorker(
  (vyxApi, payload: object) => vyxApi.processPaymentsFile(payload),
  {
    successActionCreator: PaymentsFileSagaActions.processPaymentsfileSuccess,
    failedActionCreator: PaymentsFileSagaActions.processPaymentsfileFailed,
  },
);

export default function* paymentsfileSaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(PROCESS_PAYMENTS_FILE_REQUEST, processPaymentsfile, context);
}
