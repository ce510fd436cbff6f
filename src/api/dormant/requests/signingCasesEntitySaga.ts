import { signingCasesListActions } from '~/api/dormant/entities/signingCasesListReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { ListSigningCasesResponse } from '~/api/types/documents';
import { createAction } from '~/base/createAction';

export const FETCH_SIGNING_CASES_LIST_REQUEST = 'signing-cases-list/FETCH_REQUEST';
export const FETCH_SIGNING_CASES_LIST_SUCCESS = 'signing-cases-list/FETCH_SUCCESS';
export const FETCH_SIGNING_CASES_LIST_FAILURE = 'signing-cases-list/FETCH_FAILURE';

export const SigningCasesSagaActions = {
  fetchSigningCasesList: (request: ApiRequest<object, ListSigningCasesResponse>) =>
    createAction(FETCH_SIGNING_CASES_LIST_REQUEST, { request }),
  fetchSigningCasesListSuccess: (response: ListSigningCasesResponse) =>
    createAction(FETCH_SIGNING_CASES_LIST_SUCCESS, { response }),
  fetchSigningCasesListFailed: (error: unknown) =>
    createAction(FETCH_SIGNING_CASES_LIST_FAILURE, { error }),
};

export const fetchSigningCasesList = createApiWorker((vyxApi) => vyxApi.listSigningCases(), {
  updateActionCreator: ({ listSigningCasesResponse }) =>
    signingCasesListActions.add(listSigningCasesResponse?.caseList ?? []),
  successActionCreator: SigningCasesSagaActions.fetchSigningCasesListSuccess,
  failedActionCreator: SigningCasesSagaActions.fetchSigningCasesListFailed,
});

export default function* signingCasesEntitySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(FETCH_SIGNING_CASES_LIST_REQUEST, fetchSigningCasesList, context);
}
