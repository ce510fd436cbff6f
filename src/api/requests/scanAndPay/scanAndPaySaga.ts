import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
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

function* viewScanAndPay(
  { vyxApi }: ApiSagaContext,
  { request }: ReturnType<typeof ScanAndPaySagaActions.viewScanAndPay>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => vyxApi.viewScanAndPayVoucher(payload), {
    successActionCreator: (response) =>
      ScanAndPaySagaActions.viewScanAndPaySuccess(response, payload),
    failedActionCreator: ScanAndPaySagaActions.viewScanAndPayFailed,
    resolve,
    reject,
  });
}

export default function* scanAndPaySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(VIEW_SCAN_AND_PAY_REQUEST, viewScanAndPay, context);
}
