import type { VyxApi } from '~/api/client/VyxApi';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import type { CreateSigningLinkPayload } from '~/api/types/documents';
import { createAction } from '~/base/createAction';
import { base64ToText } from '~/platform/crypto/base64';

export const CREATE_SIGNING_LINK_REQUEST = 'signing-link/FETCH_REQUEST';
export const CREATE_SIGNING_LINK_SUCCESS = 'signing-link/FETCH_SUCCESS';
export const CREATE_SIGNING_LINK_FAILURE = 'signing-link/FETCH_FAILURE';

type SigningLink = { readonly decodedSigningLink: string };

export const SigningLinkSagaActions = {
  createSigningLink: (request: ApiRequest<CreateSigningLinkPayload, SigningLink>) =>
    createAction(CREATE_SIGNING_LINK_REQUEST, { request }),
  createSigningLinkSuccess: (response: SigningLink) =>
    createAction(CREATE_SIGNING_LINK_SUCCESS, { response }),
  createSigningLinkFailed: (error: unknown) => createAction(CREATE_SIGNING_LINK_FAILURE, { error }),
};

const fetchSigningLink = async (
  vyxApi: VyxApi,
  payload: CreateSigningLinkPayload,
): Promise<SigningLink> => {
  const { createSigningLinkResponse } = await vyxApi.createSigningLink(payload);
  return { decodedSigningLink: base64ToText(createSigningLinkResponse.signingLink) };
};

export const createSigningLink = createApiWorker(
  (vyxApi, payload: CreateSigningLinkPayload) => fetchSigningLink(vyxApi, payload),
  {
    successActionCreator: SigningLinkSagaActions.createSigningLinkSuccess,
    failedActionCreator: SigningLinkSagaActions.createSigningLinkFailed,
  },
);

export default function* signingLinkEntitySaga(context: ApiSagaContext) {
  yield* takeEveryApiRequest(CREATE_SIGNING_LINK_REQUEST, createSigningLink, context);
}
