import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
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

export function* notifyLogin(
  { vyxApi }: ApiSagaContext,
  { request }: ReturnType<typeof NotifyLoginSagaActions.notifyLogin>,
) {
  const { resolve, reject } = request;
  yield* callApi(() => vyxApi.notifyLogin(), {
    successActionCreator: NotifyLoginSagaActions.notifyLoginSuccess,
    failedActionCreator: NotifyLoginSagaActions.notifyLoginFailed,
    resolve,
    reject,
  });
}

export default function* notifyLoginSaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(NOTIFY_LOGIN_REQUEST, notifyLogin, context);
}
