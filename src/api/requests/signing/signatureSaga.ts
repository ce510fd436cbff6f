import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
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

function* createSignature(
  { vyxApi }: ApiSagaContext,
  { request }: ReturnType<typeof SignatureSagaActions.createSignature>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => vyxApi.sign(payload), {
    successActionCreator: SignatureSagaActions.createSignatureSuccess,
    failedActionCreator: SignatureSagaActions.createSignatureFailed,
    resolve,
    reject,
  });
}

export default function* signatureSaga(context: ApiSagaContext) {
  yield* takeEveryApiRequest(CREATE_SIGNATURE_REQUEST, createSignature, context);
}
