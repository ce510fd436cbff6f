import type { AuthApi } from '~/api/auth/AuthApi';
import { renewAccessToken } from '~/api/auth/tokenStore';

/** All who ask while a renewal is under way share it: the access provider takes a token once. */
export const createAccessTokenRenewer = (authApi: AuthApi): (() => Promise<string>) => {
  let renewal: Promise<string> | undefined;
  return () => {
    renewal ??= renewAccessToken(authApi).finally(() => {
      renewal = undefined;
    });
    return renewal;
  };
};
