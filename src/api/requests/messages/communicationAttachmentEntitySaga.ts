import { all } from 'typed-redux-saga';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import type {
  CreateCommunicationAttachmentResponse,
  GetCommunicationAttachmentResponse,
} from '~/api/types/messages';
import { createAction } from '~/base/createAction';

export const FETCH_COMMUNICATION_ATTACHMENT_REQUEST = 'communication-attachment/FETCH_REQUEST';
export const FETCH_COMMUNICATION_ATTACHMENT_SUCCESS = 'communication-attachment/FETCH_SUCCESS';
export const FETCH_COMMUNICATION_ATTACHMENT_FAILURE = 'communication-attachment/FETCH_FAILURE';
export const CREATE_COMMUNICATION_ATTACHMENT_REQUEST = 'communication-attachment/CREATE_REQUEST';
export const CREATE_COMMUNICATION_ATTACHMENT_SUCCESS = 'communication-attachment/CREATE_SUCCESS';
export const CREATE_COMMUNICATION_ATTACHMENT_FAILURE = 'communication-attachment/CREATE_FAILURE';

export const CommunicationAttachmentSagaActions = {
  fetchCommunicationAttachment: (
    request: ApiRequest<{ readonly attachmentKey: string }, GetCommunicationAttachmentResponse>,
  ) => createAction(FETCH_COMMUNICATION_ATTACHMENT_REQUEST, { request }),
  fetchCommunicationAttachmentSuccess: (response: GetCommunicationAttachmentResponse) =>
    createAction(FETCH_COMMUNICATION_ATTACHMENT_SUCCESS, { response }),
  fetchCommunicationAttachmentFailed: (error: unknown) =>
    createAction(FETCH_COMMUNICATION_ATTACHMENT_FAILURE, { error }),
  createCommunicationAttachment: (
    request: ApiRequest<FormData, CreateCommunicationAttachmentResponse>,
  ) => createAction(CREATE_COMMUNICATION_ATTACHMENT_REQUEST, { request }),
  createCommunicationAttachmentSuccess: (response: CreateCommunicationAttachmentResponse) =>
    createAction(CREATE_COMMUNICATION_ATTACHMENT_SUCCESS, { response }),
  createCommunicationAttachmentFailed: (error: unknown) =>
    createAction(CREATE_COMMUNICATION_ATTACHMENT_FAILURE, { error }),
};

export const fetchCommunicationAttachment = createApiWorker(
  (vyxApi, payload: { readonly attachmentKey: string }) =>
    vyxApi.getCommunicationAttachment(payload),
  {
    successActionCreator: CommunicationAttachmentSagaActions.fetchCommunicationAttachmentSuccess,
    failedActionCreator: CommunicationAttachmentSagaActions.fetchCommunicationAttachmentFailed,
  },
);

export const createCommunicationAttachment = createApiWorker(
  (vyxApi, payload: FormData, requestConfig) =>
    vyxApi.createCommunicationAttachment(payload, requestConfig),
  {
    successActionCreator: CommunicationAttachmentSagaActions.createCommunicationAttachmentSuccess,
    failedActionCreator: CommunicationAttachmentSagaActions.createCommunicationAttachmentFailed,
  },
);

export default function* communicationAttachmentEntitySaga(context: ApiSagaContext) {
  yield* all([
    takeEveryApiRequest(
      FETCH_COMMUNICATION_ATTACHMENT_REQUEST,
      fetchCommunicationAttachment,
      context,
    ),
    takeEveryApiRequest(
      CREATE_COMMUNICATION_ATTACHMENT_REQUEST,
      createCommunicationAttachment,
      context,
    ),
  ]);
}
