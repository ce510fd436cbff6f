import {
  AccessProviderLaunchTarget,
  type AccessProviderLoginType,
  LoginType,
  type LoginTypeEntry,
} from '~/content/dataContext/LoginDescriptor';
import type { PkceBundle } from '~/platform/crypto/createPkceBundle';

export const AccessProviderErrorType = { CANCELED_LOGIN: 'CanceledLogin' } as const;

/** What the access provider says when it lets nobody in. */
export type AccessProviderError = { type: string; description?: string };

/** The code can be exchanged for tokens, with the bundle that its login began with. */
export type OnAuthCodeReceived = (
  code: string,
  pkceBundle: PkceBundle,
  redirectUri: string,
) => unknown;

export const isAccessProviderLoginType = (
  entry: LoginTypeEntry,
): entry is AccessProviderLoginType => entry.type === LoginType.ACCESS_PROVIDER;

export const isAccessProviderInAppLoginType = (
  entry: LoginTypeEntry,
): entry is AccessProviderLoginType =>
  isAccessProviderLoginType(entry) && entry.launchTarget === AccessProviderLaunchTarget.BROWSER;
