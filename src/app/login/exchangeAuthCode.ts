import { call, put } from 'typed-redux-saga';
import type { AuthApi } from '~/api/auth/AuthApi';
import { TokenError } from '~/api/auth/TokenError';
import { isWalletInformed, storeAccessTokens } from '~/api/auth/tokenStore';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { wallet } from '~/platform/wallet/wallet';
import { canLogOnWithBiometrics } from './biometricEnrolment';

function* loginSuccessRequest(accessToken: string, refreshToken?: string) {
  yield* call(storeAccessTokens, accessToken, refreshToken);
  yield* put(AuthSagaActions.loginSuccess());
}

/** Example customers of test environments come with a token. */
export function* handleLoginSuccessRequestAction({
  accessToken,
  refreshToken,
}: ReturnType<typeof AuthSagaActions.loginSuccessRequest>) {
  yield* call(loginSuccessRequest, accessToken, refreshToken);
}

/**
 * Leads to a new login. If the access provider was only silent, the error handler asks first, and without
 * biometrics there are no tokens that a PIN could renew.
 */
function* reportFailure(error: unknown) {
  yield* put(
    ErrorHandlerActions.throwError(
      new TokenError('Unable to obtain token bundle from auth code', error),
      (yield* call(canLogOnWithBiometrics))
        ? undefined
        : { retryAction: FlowSagaActions.logoutAndRequireNationalScheme(true) },
    ),
  );
}

/** Ends every login at the access provider. Its failure leads to a new login, never to the caller. */
export function* onAuthCodeReceived(
  authApi: AuthApi,
  { code, pkceBundle, redirectUri }: ReturnType<typeof AuthSagaActions.authCodeReceived>,
) {
  try {
    const reply = yield* call([authApi, authApi.token], code, pkceBundle.codeVerifier, redirectUri);
    if (isWalletInformed()) {
      yield* call(wallet.storePkceBundle, pkceBundle);
    }
    yield* call(storeSecurely, StorageKey.PKCE_BUNDLE, pkceBundle);
    yield* call(loginSuccessRequest, reply.access_token, reply.refresh_token);
  } catch (error) {
    yield* call(reportFailure, error);
  }
}
