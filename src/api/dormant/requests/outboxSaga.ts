import { call } from 'typed-redux-saga';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import { createAction } from '~/base/createAction';

export const PUBLISH_DRAFTS_REQUEST = 'outbox-saga/PUBLISH_DRAFTS_REQUEST';
export const PUBLISH_DRAFTS_SUCCESS = 'outbox-saga/PUBLISH_DRAFTS_SUCCESS';
export const PUBLISH_DRAFTS_FAILURE = 'outbox-saga/PUBLISH_DRAFTS_FAILURE';

export const OutboxItemsSagaActions = {
  publishDrafts: (request: ApiRequest<object, unknown>) =>
    createAction(PUBLISH_DRAFTS_REQUEST, { request }),
  publishDraftsSuccess: (response: unknown) => createAction(PUBLISH_DRAFTS_SUCCESS, { response }),
  publishDraftsFailed: (error: unknown) => createAction(PUBLISH_DRAFTS_FAILURE, { error }),
};

function* publishDrafts(
  { vyxApi, queryClient }: ApiSagaContext,
  { request }: ReturnType<typeof OutboxItemsSagaActions.publishDrafts>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => vyxApi.publishDrafts(payload), {
    successActionCreator: OutboxItemsSagaActions.publishDraftsSuccess,
    failedActionCreator: OutboxItemsSagaActions.publishDraftsFailed,
    resolve,
    reject,
  });
  yield* call([queryClient, queryClient.invalidateQueries], {
    queryKey: [notificationsCountQueryCategory],
  });
}

export default function* outboxSaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(PUBLISH_DRAFTS_REQUEST, publishDrafts, context);
}
