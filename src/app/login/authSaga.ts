import type { Action } from 'redux';
import type { StrictEffect } from 'redux-saga/effects';
import { call, put, race, take, takeLatest } from 'typed-redux-saga';
import type { AuthApi } from '~/api/auth/AuthApi';
import { PromiseWrapperQueue } from '~/api/requests/PromiseWrapperQueue';
import { type AppStatusActions, VYX_API_INIT } from '~/core/appStatus/AppStatusActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { type Answer, AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import {
  activateBiometricAuthentication,
  deactivateBiometricAuthentication,
  validateBiometricAuthenticationRequest,
} from './biometricAuthentication';
import { handleLoginSuccessRequestAction, onAuthCodeReceived } from './exchangeAuthCode';
import {
  activatePinAuthentication,
  deactivatePinAuthentication,
  setLoginPinCodeRequest,
  setLoginStrategyChoiceRequest,
  validateLoginPinCodeRequest,
} from './loginPinCode';

type Worker<Args extends unknown[]> = (
  ...args: Args
) => Generator<StrictEffect, void> | Generator<StrictEffect, Action | undefined>;

/**
 * A new request ends a running one of its type, whose sender then gets the newest outcome. A failure
 * that no sender hears of goes to the customer, who can try again. The action that a worker returns
 * is put when the sender has its answer: a logout ends all that runs here.
 */
function* takeLatestRequest<Request extends Action & Answer>(
  type: Request['type'],
  worker: Worker<[Request]>,
) {
  const senders = new PromiseWrapperQueue();
  yield* takeLatest(type, function* answer(request: Request) {
    const { resolve, reject } = request;
    if (resolve || reject) {
      senders.add({ resolve, reject });
    }
    try {
      const followUp = yield* call(worker, request);
      senders.resolve(undefined);
      if (followUp) {
        yield* put(followUp);
      }
    } catch (error) {
      if (senders.queue.length === 0) {
        yield* put(ErrorHandlerActions.throwError(error, { retryAction: request }));
      }
      senders.reject(error);
    }
  });
}

function* takeRequests(authApi: AuthApi) {
  const actions = AuthSagaActions;
  const withApi =
    <Request extends Action>(worker: Worker<[AuthApi, Request]>) =>
    (request: Request) =>
      worker(authApi, request);
  yield* takeLatestRequest(actions.AUTH_CODE_RECEIVED, withApi(onAuthCodeReceived));
  yield* takeLatestRequest(actions.LOGIN_SUCCESS_REQUEST, handleLoginSuccessRequestAction);
  yield* takeLatestRequest(
    actions.SET_LOGIN_STRATEGY_CHOICE_REQUEST,
    setLoginStrategyChoiceRequest,
  );
  yield* takeLatestRequest(actions.SET_LOGIN_PIN_CODE_REQUEST, setLoginPinCodeRequest);
  yield* takeLatestRequest(actions.ACTIVATE_PIN_AUTHENTICATION, activatePinAuthentication);
  yield* takeLatestRequest(actions.DEACTIVATE_PIN_AUTHENTICATION, deactivatePinAuthentication);
  yield* takeLatestRequest(
    actions.ACTIVATE_BIOMETRIC_AUTHENTICATION,
    withApi(activateBiometricAuthentication),
  );
  yield* takeLatestRequest(
    actions.DEACTIVATE_BIOMETRIC_AUTHENTICATION,
    deactivateBiometricAuthentication,
  );
  yield* takeLatestRequest(actions.VALIDATE_LOGIN_PIN_CODE_REQUEST, validateLoginPinCodeRequest);
  yield* takeLatestRequest(
    actions.VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST,
    withApi(validateBiometricAuthenticationRequest),
  );
}

/** A login that still runs when everything stored is deleted would bring its tokens back. */
function* apiInit({ auth }: ReturnType<typeof AppStatusActions.vyxApiInit>) {
  yield* race({
    requests: call(takeRequests, auth),
    end: take(FlowSagaActions.LOGOUT_AND_REQUIRE_NATIONAL_SCHEME),
  });
}

/** Everything about how the customer proves who they are: tokens, PIN and biometrics. */
export default function* authSaga() {
  yield* takeLatest(VYX_API_INIT, apiInit);
}
