import { assertExists } from '~/base/assertExists';
import { isAppleWalletExtensionEnabled } from '~/base/config/isAppleWalletExtensionEnabled';
import { createLogger } from '~/base/createLogger';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import {
  deleteSecurely,
  getSecurely,
  secureDeviceStorage,
  storeSecurely,
} from '~/base/storage/secureDeviceStorage';
import type { PkceBundle } from '~/platform/crypto/createPkceBundle';
import { wallet } from '~/platform/wallet/wallet';
import type { AuthApi, TokenReply } from './AuthApi';
import { TokenError } from './TokenError';

const logger = createLogger('tokenStore');

/** Without a refresh token neither PIN nor biometrics can open a session. */
export const getInitialLoginOptions = async () =>
  (await readSetting<string>(StorageKey.REFRESH_TOKEN))
    ? undefined
    : { requireNationalSchemeFlow: true };

/** The phone's wallet outlives the demo, whose tokens it has no use for. */
export const isWalletInformed = () =>
  isAppleWalletExtensionEnabled() && !secureDeviceStorage.isDeviceKept();

export const getAccessTokens = async () => {
  // The wallet's extension renews tokens while the app is closed: then only its own are good.
  const walletTokens = isWalletInformed() ? await wallet.getAccessTokens() : undefined;
  if (walletTokens?.accessToken) {
    return walletTokens;
  }
  const [accessToken, refreshToken] = await Promise.all([
    getSecurely<string>(StorageKey.ACCESS_TOKEN),
    getSecurely<string>(StorageKey.REFRESH_TOKEN),
  ]);
  return { accessToken, refreshToken };
};

/** The wallet takes only both: its copy is read first, so an old one would hide the new token. */
const shareTokensWithWallet = async (accessToken: string, newRefreshToken?: string) => {
  const refreshToken = newRefreshToken ?? (await getAccessTokens()).refreshToken;
  if (refreshToken) {
    await wallet.storeAccessTokens({ accessToken, refreshToken });
  }
};

const noCards = {
  cards: [],
  loginTypes: [],
  pkceBundle: { codeVerifier: '', codeChallenge: '', codeChallengeMethod: '' },
  clientId: '',
  apiSubscriptionKey: '',
  tokenEndpointUrl: '',
  enrollApplePayEndpointUrl: '',
};

/**
 * The wallet knows no deletion. It would go on offering the cards, and its old tokens would be paired with
 * those of the next customer.
 */
const clearWallet = async () => {
  try {
    wallet.saveCards(noCards);
    await wallet.storeAccessTokens({ accessToken: '', refreshToken: '' });
  } catch (error) {
    // A logout goes on all the same.
    logger.error('The wallet keeps cards or tokens', error);
  }
};

export const deleteAccessTokens = async () => {
  await deleteSecurely([StorageKey.ACCESS_TOKEN, StorageKey.REFRESH_TOKEN]);
  if (isWalletInformed()) {
    await clearWallet();
  }
};

/** Without a new refresh token the stored one stays. */
export const storeAccessTokens = async (accessToken: string, refreshToken?: string) => {
  // All at once: a logout that comes between them would leave the later ones behind.
  await Promise.all([
    storeSecurely(StorageKey.ACCESS_TOKEN, accessToken),
    refreshToken && storeSecurely(StorageKey.REFRESH_TOKEN, refreshToken),
    isWalletInformed() && shareTokensWithWallet(accessToken, refreshToken),
  ]);
};

export const getAccessToken = async () =>
  assertExists((await getAccessTokens()).accessToken, 'Unable to obtain access token');

/** Made for a login and kept until the next one: tells whose tokens are stored. */
const getStoredPkceBundle = () => getSecurely<PkceBundle>(StorageKey.PKCE_BUNDLE);

/** A logout may have deleted the tokens meanwhile, and another customer may have logged in. */
const storeRenewedTokens = async (reply: TokenReply, codeVerifier: string) => {
  if ((await getStoredPkceBundle())?.codeVerifier !== codeVerifier) {
    throw new Error('The login has ended');
  }
  await storeAccessTokens(reply.access_token, reply.refresh_token);
  // The logout may also have come while the verifier was read.
  if (!(await getStoredPkceBundle())) {
    await deleteAccessTokens();
    throw new Error('The login has ended');
  }
};

export const renewAccessToken = async (authApi: AuthApi): Promise<string> => {
  try {
    const refreshToken = assertExists(
      (await getAccessTokens()).refreshToken,
      'Unable to obtain VYX refresh token',
    );
    const { codeVerifier } = assertExists(
      await getStoredPkceBundle(),
      'Unable to obtain PKCE bundle token',
    );
    const reply = await authApi.refreshToken(refreshToken, codeVerifier);
    await storeRenewedTokens(reply, codeVerifier);
    return reply.access_token;
  } catch (cause) {
    throw new TokenError(`Unable to renew access token: ${cause}`, cause);
  }
};
