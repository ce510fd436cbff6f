import { all } from 'typed-redux-saga';
import { paperflowEnrollmentsReducerActions } from '~/api/dormant/entities/paperflowEnrollmentsReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { PaperflowEnrollment } from '~/api/types/scanAndPay';
import { createAction } from '~/base/createAction';

export const FETCH_PAPERFLOW_ENROLLMENTS_LIST_REQUEST = 'paperflow-enrollments/FETCH_REQUEST';
export const FETCH_PAPERFLOW_ENROLLMENTS_LIST_SUCCESS = 'paperflow-enrollments/FETCH_SUCCESS';
export const FETCH_PAPERFLOW_ENROLLMENTS_LIST_FAILURE = 'paperflow-enrollments/FETCH_FAILURE';
export const CREATE_PAPERFLOW_ENROLLMENTS_REQUEST = 'paperflow-enrollments/CREATE_REQUEST';
export const CREATE_PAPERFLOW_ENROLLMENTS_SUCCESS = 'paperflow-enrollments/CREATE_SUCCESS';
export const CREATE_PAPERFLOW_ENROLLMENTS_FAILURE = 'paperflow-enrollments/CREATE_FAILURE';
export const DELETE_PAPERFLOW_ENROLLMENTS_REQUEST = 'paperflow-enrollments/DELETE_REQUEST';
export const DELETE_PAPERFLOW_ENROLLMENTS_SUCCESS = 'paperflow-enrollments/DELETE_SUCCESS';
export const DELETE_PAPERFLOW_ENROLLMENTS_FAILURE = 'paperflow-enrollments/DELETE_FAILURE';

export const PaperflowEnrollmentSagaActions = {
  fetchPaperflowEnrollments: (
    request: ApiRequest<readonly string[], readonly PaperflowEnrollment[]>,
  ) => createAction(FETCH_PAPERFLOW_ENROLLMENTS_LIST_REQUEST, { request }),
  fetchPaperflowEnrollmentsSuccess: (response: readonly PaperflowEnrollment[]) =>
    createAction(FETCH_PAPERFLOW_ENROLLMENTS_LIST_SUCCESS, { response }),
  fetchPaperflowEnrollmentsFailed: (error: unknown) =>
    createAction(FETCH_PAPERFLOW_ENROLLMENTS_LIST_FAILURE, { error }),
  createPaperflowEnrollments: (request: ApiRequest<object, unknown>) =>
    createAction(CREATE_PAPERFLOW_ENROLLMENTS_REQUEST, { request }),
  createPaperflowEnrollmentsSuccess: (response: unknown) =>
    createAction(CREATE_PAPERFLOW_ENROLLMENTS_SUCCESS, { response }),
  createPaperflowEnrollmentsFailed: (error: unknown) =>
    createAction(CREATE_PAPERFLOW_ENROLLMENTS_FAILURE, { error }),
  deletePaperflowEnrollment: (request: ApiRequest<{ readonly key: string }, unknown>) =>
    createAction(DELETE_PAPERFLOW_ENROLLMENTS_REQUEST, { request }),
  deletePaperflowEnrollmentSuccess: (key: string) =>
    createAction(DELETE_PAPERFLOW_ENROLLMENTS_SUCCESS, { key }),
  deletePaperflowEnrollmentFailed: (error: unknown) =>
    createAction(DELETE_PAPERFLOW_ENROLLMENTS_FAILURE, { error }),
};

export const fetchPaperflowEnrollments = createApiWorker(
  (vyxApi, payload: readonly string[]) => vyxApi.listPaperflowEnrollments(payload),
  {
    updateActionCreator: (enrollments) => paperflowEnrollmentsReducerActions.add(enrollments ?? []),
    successActionCreator: PaperflowEnrollmentSagaActions.fetchPaperflowEnrollmentsSuccess,
    failedActionCreator: PaperflowEnrollmentSagaActions.fetchPaperflowEnrollmentsFailed,
  },
);

export const createPaperflowEnrollments = createApiWorker(
  (vyxApi, payload: object) => vyxApi.createPaperflowEnrollments(payload),
  {
    successActionCreator: PaperflowEnrollmentSagaActions.createPaperflowEnrollmentsSuccess,
    failedActionCreator: PaperflowEnrollmentSagaActions.createPaperflowEnrollmentsFailed,
  },
);

export const deletePaperflowEnrollments = createApiWorker(
  (vyxApi, payload: { readonly key: string }) => vyxApi.deletePaperflowEnrollments(payload),
  {
    updateActionCreator: (_response, payload) =>
      paperflowEnrollmentsReducerActions.delete(payload.key),
    successActionCreator: (_response, payload) =>
      PaperflowEnrollmentSagaActions.deletePaperflowEnrollmentSuccess(payload.key),
    failedActionCreator: PaperflowEnrollmentSagaActions.deletePaperflowEnrollmentFailed,
  },
);

export default function* paperflowEnrollmentsEntitySaga(context: ApiSagaContext) {
  yield* all([
    takeLatestApiRequest(
      FETCH_PAPERFLOW_ENROLLMENTS_LIST_REQUEST,
      fetchPaperflowEnrollments,
      context,
    ),
    takeEveryApiRequest(CREATE_PAPERFLOW_ENROLLMENTS_REQUEST, createPaperflowEnrollments, context),
    takeEveryApiRequest(DELETE_PAPERFLOW_ENROLLMENTS_REQUEST, deletePaperflowEnrollments, context),
  ]);
}
