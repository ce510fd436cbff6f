import { call, put } from 'typed-redux-saga';
import { ErrorHandlerActions } from '~/app/errors/ErrorHandlerActions';
import { wallet } from '~/app/platform/wallet/wallet';
import { StorageKey } from '~/app/storage/StorageKey';
import { storeSecurely } from '~/app/storage/secureDeviceStorage';
import type { AuthApi } from './AuthApi';
import { AuthSagaActions } from './AuthSagaActions';
import { TokenError } from './TokenError';
import { isWalletInformed, storeAccessTokens } from './tokenStore';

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
    const tokenError = new TokenError('Unable to obtain token bundle from auth code', error);
    yield* put(ErrorHandlerActions.throwError(tokenError));
  }
}
