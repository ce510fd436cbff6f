import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import type { WalletTokens } from '~/platform/wallet/types';
import type { AuthApi } from './AuthApi';
import { getAccessToken, renewAccessToken, storeAccessTokens } from './tokenStore';

let mockWalletTokens: WalletTokens | null = null;

jest.mock('~/base/config/isAppleWalletExtensionEnabled', () => ({
  isAppleWalletExtensionEnabled: () => true,
}));
jest.mock('~/platform/wallet/wallet', () => ({
  wallet: {
    getAccessTokens: async () => mockWalletTokens,
    storeAccessTokens: async (tokens: WalletTokens) => {
      mockWalletTokens = tokens;
    },
  },
}));

it("a renewed access token takes the old one's place in the phone's wallet, too", async () => {
  await storeAccessTokens('old', 'refresh');
  await storeSecurely(StorageKey.PKCE_BUNDLE, { codeVerifier: 'verifier' });
  await renewAccessToken({
    refreshToken: async () => ({ access_token: 'new' }),
  } as never as AuthApi);
  expect(await getAccessToken()).toBe('new');
  expect(mockWalletTokens).toEqual({ accessToken: 'new', refreshToken: 'refresh' });
});
