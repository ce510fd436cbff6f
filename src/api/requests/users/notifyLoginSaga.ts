import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import { createAction } from '~/base/createAction';

export const NOTIFY_LOGIN_REQUEST = 'notify-login/REQUEST';
export const NOTIFY_LOGIN_SUCCESS = 'notify-login/SUCCESS';
export const NOTIFY_LOGIN_FAILURE = 'notify-login/FAILURE';

export const NotifyLoginSagaActions = {
  notifyLogin: (request: ApiRequest<object, unknown>) =>
    createAction(NOTIFY_LOGIN_REQUEST, { request }),
  notifyLoginSuccess: () => createAction(NOTIFY_LOGIN_SUCCESS),
  notifyLoginFailed: (error: unknown) => createAction(NOTIFY_LOGIN_FAILURE, { error }),
};

export const notifyLogin = createApiWorker((vyxApi) => vyxApi.notifyLogin(), {
  successActionCreator: NotifyLoginSagaActions.notifyLoginSuccess,
  failedActionCreator: NotifyLoginSagaActions.notifyLoginFailed,
});

export default function* notifyLoginSaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(NOTIFY_LOGIN_REQUEST, notifyLogin, context);
}
