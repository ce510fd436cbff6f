import type { PkceBundle } from '~/app/platform/crypto/createPkceBundle';
import { StorageKey } from '~/app/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/app/storage/secureDeviceStorage';
import { assertExists } from '~/app/store/assertExists';
import type { AuthApi } from './AuthApi';
import { TokenError } from './TokenError';

/** Without a refresh token neither PIN nor biometrics can open a session. */
export const getInitialLoginOptions = async () =>
  (await getSecurely<string>(StorageKey.REFRESH_TOKEN))
    ? undefined
    : { requireNationalSchemeFlow: true };

/** Without a new refresh token the stored one stays. */
export const storeAccessTokens = async (accessToken: string, refreshToken?: string) => {
  await storeSecurely(StorageKey.ACCESS_TOKEN, accessToken);
  if (refreshToken) {
    await storeSecurely(StorageKey.REFRESH_TOKEN, refreshToken);
  }
};

export const getAccessTokens = async () => {
  const [accessToken, refreshToken] = await Promise.all([
    getSecurely<string>(StorageKey.ACCESS_TOKEN),
    getSecurely<string>(StorageKey.REFRESH_TOKEN),
  ]);
  return { accessToken, refreshToken };
};

export const getAccessToken = async () =>
  assertExists((await getAccessTokens()).accessToken, 'Unable to obtain access token');

const getRefreshToken = async () =>
  assertExists((await getAccessTokens()).refreshToken, 'Unable to obtain VYX refresh token');

export const renewAccessToken = async (authApi: AuthApi): Promise<string> => {
  try {
    const refreshToken = await getRefreshToken();
    const pkceBundle = assertExists(
      await getSecurely<PkceBundle>(StorageKey.PKCE_BUNDLE),
      'Unable to obtain PKCE bundle token',
    );
    const reply = await authApi.refreshToken(refreshToken, pkceBundle.codeVerifier);
    // A logout may have deleted the tokens meanwhile: then none may come back.
    await getRefreshToken();
    await storeAccessTokens(reply.access_token, reply.refresh_token);
    return reply.access_token;
  } catch (cause) {
    throw new TokenError(`Unable to renew access token: ${cause}`, cause);
  }
};
