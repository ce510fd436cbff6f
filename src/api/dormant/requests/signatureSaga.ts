import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import { createAction } from '~/base/createAction';

export const CREATE_SIGNATURE_REQUEST = 'signature/CREATE_REQUEST';
export const CREATE_SIGNATURE_SUCCESS = 'signature/CREATE_REQUEST_SUCCESS';
export const CREATE_SIGNATURE_FAILURE = 'signature/CREATE_REQUEST_FAILURE';

export const SignatureSagaActions = {
  createSignature: (request: ApiRequest<object, string>) =>
    createAction(CREATE_SIGNATURE_REQUEST, { request }),
  createSignatureSuccess: (html: string) => createAction(CREATE_SIGNATURE_SUCCESS, { html }),
  createSignatureFailed: (error: unknown) => createAction(CREATE_SIGNATURE_FAILURE, { error }),
};

const createSignature = createApiWorker((vyxApi, payload: object) => vyxApi.sign(payload), {
  successActionCreator: SignatureSagaActions.createSignatureSuccess,
  failedActionCreator: SignatureSagaActions.createSignatureFailed,
});

export default function* signatureSaga(context: ApiSagaContext) {
  yield* takeEveryApiRequest(CREATE_SIGNATURE_REQUEST, createSignature, context);
}
