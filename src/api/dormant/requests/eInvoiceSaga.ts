import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { EInvoiceViewRequest, ViewEInvoiceResponse } from '~/api/types/eInvoices';
import { createAction } from '~/base/createAction';

export const VIEW_E_INVOICE_REQUEST = 'e-invoice/VIEW_REQUEST';
export const VIEW_E_INVOICE_SUCCESS = 'e-invoice/VIEW_REQUEST_SUCCESS';
export const VIEW_E_INVOICE_FAILURE = 'e-invoice/VIEW_REQUEST_FAILURE';

export const EInvoiceSagaActions = {
  viewEInvoice: (request: ApiRequest<EInvoiceViewRequest, ViewEInvoiceResponse>) =>
    createAction(VIEW_E_INVOICE_REQUEST, { request }),
  viewEInvoiceSuccess: (response: ViewEInvoiceResponse, payload: EInvoiceViewRequest) =>
    createAction(VIEW_E_INVOICE_SUCCESS, { response, payload }),
  viewEInvoiceFailed: (error: unknown) => createAction(VIEW_E_INVOICE_FAILURE, { error }),
};

const viewEInvoice = createApiWorker(
  (vyxApi, payload: EInvoiceViewRequest) => vyxApi.viewEInvoice(payload),
  {
    successActionCreator: EInvoiceSagaActions.viewEInvoiceSuccess,
    failedActionCreator: EInvoiceSagaActions.viewEInvoiceFailed,
  },
);

export default function* eInvoiceSaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(VIEW_E_INVOICE_REQUEST, viewEInvoice, context);
}
