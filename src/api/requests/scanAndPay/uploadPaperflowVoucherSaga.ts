import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import type { UploadPaperflowVoucherPayload } from '~/api/types/scanAndPay';
import { createAction } from '~/base/createAction';

export const UPLOAD_PAPERFLOW_VOUCHER_REQUEST = 'upload-paperflow-voucher-saga/UPLOAD_REQUEST';
export const UPLOAD_PAPERFLOW_VOUCHER_SUCCESS = 'upload-paperflow-voucher-saga/UPLOAD_SUCCESS';
export const UPLOAD_PAPERFLOW_VOUCHER_FAILURE = 'upload-paperflow-voucher-saga/UPLOAD_FAILURE';

export const UploadPaperflowVoucherSagaSagaActions = {
  uploadPaperflowVoucherRequest: (request: ApiRequest<UploadPaperflowVoucherPayload, unknown>) =>
    createAction(UPLOAD_PAPERFLOW_VOUCHER_REQUEST, { request }),
  uploadPaperflowVoucherSuccess: (response: unknown) =>
    createAction(UPLOAD_PAPERFLOW_VOUCHER_SUCCESS, { response }),
  uploadPaperflowVoucherFailure: (error: unknown) =>
    createAction(UPLOAD_PAPERFLOW_VOUCHER_FAILURE, { error }),
};

const uploadPaperflowVoucher = createApiWorker(
  (vyxApi, payload: UploadPaperflowVoucherPayload) => vyxApi.uploadPaperflowVoucher(payload),
  {
    successActionCreator: UploadPaperflowVoucherSagaSagaActions.uploadPaperflowVoucherSuccess,
    failedActionCreator: UploadPaperflowVoucherSagaSagaActions.uploadPaperflowVoucherFailure,
  },
);

/** Each bill has an outcome of its own, also while the one before it is still on its way. */
export default function* uploadPaperflowVoucherSaga(context: ApiSagaContext) {
  yield* takeEveryApiRequest(UPLOAD_PAPERFLOW_VOUCHER_REQUEST, uploadPaperflowVoucher, context);
}
