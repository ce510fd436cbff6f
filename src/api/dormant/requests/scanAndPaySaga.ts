import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type {
  ViewScanAndPayVoucherPayload,
  ViewScanAndPayVoucherResponse,
} from '~/api/types/scanAndPay';
import { createAction } from '~/base/createAction';

export const VIEW_SCAN_AND_PAY_REQUEST = 'scan-and-pay/VIEW_REQUEST';
export const VIEW_SCAN_AND_PAY_SUCCESS = 'scan-and-pay/VIEW_REQUEST_SUCCESS';
export const VIEW_SCAN_AND_PAY_FAILURE = 'scan-and-pay/VIEW_REQUEST_FAILURE';

export const ScanAndPaySagaActions = {
  viewScanAndPay: (
    request: ApiRequest<ViewScanAndPayVoucherPayload, ViewScanAndPayVoucherResponse>,
  ) => createAction(VIEW_SCAN_AND_PAY_REQUEST, { request }),
  viewScanAndPaySuccess: (
    response: ViewScanAndPayVoucherResponse,
    payload: ViewScanAndPayVoucherPayload,
  ) => createAction(VIEW_SCAN_AND_PAY_SUCCESS, { response, payload }),
  viewScanAndPayFailed: (error: unknown) => createAction(VIEW_SCAN_AND_PAY_FAILURE, { error }),
};

const viewScanAndPay = createApiWorker(
  (vyxApi, payload: ViewScanAndPayVoucherPayload) => vyxApi.viewScanAndPayVoucher(payload),
  {
    successActionCreator: ScanAndPaySagaActions.viewScanAndPaySuccess,
    failedActionCreator: ScanAndPaySagaActions.viewScanAndPayFailed,
  },
);

export default function* scanAndPaySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(VIEW_SCAN_AND_PAY_REQUEST, viewScanAndPay, context);
}
