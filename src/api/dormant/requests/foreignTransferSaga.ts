import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { CreateForeignTransferPayload } from '~/api/types/foreignTransfers';
import { PaymentAction } from '~/api/types/payments';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { createAction } from '~/base/createAction';

export const CREATE_FOREIGN_TRANSFER_REQUEST = 'foreign-transfer/CREATE_REQUEST';
export const VALIDATE_FOREIGN_TRANSFER_SUCCESS =
  'foreign-transfer/VALIDATE_FOREIGN_TRANSFER_SUCCESS';
export const CREATE_FOREIGN_TRANSFER_SUCCESS = 'foreign-transfer/CREATE_REQUEST_SUCCESS';
export const CREATE_FOREIGN_TRANSFER_FAILURE = 'foreign-transfer/CREATE_REQUEST_FAILURE';

export const ForeignTranserSagaActions = {
  createForeignTransfer: (
    request: ApiRequest<CreateForeignTransferPayload, ApprovableSigningBundleOperations>,
  ) => createAction(CREATE_FOREIGN_TRANSFER_REQUEST, { request }),
  validateForeignTransferSuccess: (
    response: ApprovableSigningBundleOperations,
    payload: CreateForeignTransferPayload,
  ) => createAction(VALIDATE_FOREIGN_TRANSFER_SUCCESS, { response, payload }),
  createForeignTransferSuccess: (
    response: ApprovableSigningBundleOperations,
    payload: CreateForeignTransferPayload,
  ) => createAction(CREATE_FOREIGN_TRANSFER_SUCCESS, { response, payload }),
  createForeignTransferFailed: (error: unknown) =>
    createAction(CREATE_FOREIGN_TRANSFER_FAILURE, { error }),
};

const createForeignTransfer = createApiWorker(
  (vyxApi, payload: CreateForeignTransferPayload) => vyxApi.createForeignTransfer(payload),
  {
    successActionCreator: (response, payload) =>
      payload.action === PaymentAction.VALIDATE
        ? ForeignTranserSagaActions.validateForeignTransferSuccess(response, payload)
        : ForeignTranserSagaActions.createForeignTransferSuccess(response, payload),
    failedActionCreator: ForeignTranserSagaActions.createForeignTransferFailed,
  },
);

export default function* foreignTransferSaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(CREATE_FOREIGN_TRANSFER_REQUEST, createForeignTransfer, context);
}
