import { call } from 'typed-redux-saga';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { LegacySignableBundle } from '~/api/types/signing';
import { createAction } from '~/base/createAction';

export const BULK_APPROVE_DRAFTS_REQUEST = 'bulk-approve-drafts/CREATE_REQUEST';
export const BULK_APPROVE_DRAFTS_SUCCESS = 'bulk-approve-drafts/CREATE_SUCCESS';
export const BULK_APPROVE_DRAFTS_FAILED = 'bulk-approve-drafts/CREATE_FAILURE';

export const BulkApproveDraftsSagaActions = {
  bulkApproveDrafts: (request: ApiRequest<object, LegacySignableBundle>) =>
    createAction(BULK_APPROVE_DRAFTS_REQUEST, { request }),
  bulkApproveDraftsSuccess: (response: LegacySignableBundle) =>
    createAction(BULK_APPROVE_DRAFTS_SUCCESS, { response }),
  bulkApproveDraftsFailed: (error: unknown) => createAction(BULK_APPROVE_DRAFTS_FAILED, { error }),
};

export function* bulkApproveDrafts(
  { vyxApi, queryClient }: ApiSagaContext,
  { request }: ReturnType<typeof BulkApproveDraftsSagaActions.bulkApproveDrafts>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => vyxApi.bulkApproveDrafts(payload), {
    successActionCreator: BulkApproveDraftsSagaActions.bulkApproveDraftsSuccess,
    failedActionCreator: BulkApproveDraftsSagaActions.bulkApproveDraftsFailed,
    resolve,
    reject,
  });
  yield* call([queryClient, queryClient.invalidateQueries], {
    queryKey: [notificationsCountQueryCategory],
  });
}

export default function* bulkApproveDraftsEntitySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(BULK_APPROVE_DRAFTS_REQUEST, bulkApproveDrafts, context);
}
