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
  // Both at once: a logout that comes between them would leave the second one behind.
  await Promise.all([
    storeSecurely(StorageKey.ACCESS_TOKEN, accessToken),
    refreshToken && storeSecurely(StorageKey.REFRESH_TOKEN, refreshToken),
  ]);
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

/** Made for a login and kept until the next one: tells whose tokens are stored. */
const getCodeVerifier = async () =>
  assertExists(
    await getSecurely<PkceBundle>(StorageKey.PKCE_BUNDLE),
    'Unable to obtain PKCE bundle token',
  ).codeVerifier;

export const renewAccessToken = async (authApi: AuthApi): Promise<string> => {
  try {
    const refreshToken = assertExists(
      (await getAccessTokens()).refreshToken,
      'Unable to obtain VYX refresh token',
    );
    const codeVerifier = await getCodeVerifier();
    const reply = await authApi.refreshToken(refreshToken, codeVerifier);
    // The tokens may have been deleted meanwhile, or another customer may have logged in.
    if ((await getCodeVerifier()) !== codeVerifier) {
      throw new Error('The login has ended');
    }
    await storeAccessTokens(reply.access_token, reply.refresh_token);
    return reply.access_token;
  } catch (cause) {
    throw new TokenError(`Unable to renew access token: ${cause}`, cause);
  }
};
