import { DEFAULT_LOGIN_REDIRECT_URL } from '~/api/auth/AuthApi';
import { getParameterByName } from '~/base/helpers/urls';
import type { AccessProviderError } from '../shared/accessProviderLogin';

/** What the address says with which the provider ends a login; nothing while the login goes on. */
export const readLoginRedirect = (
  url: string,
): { code: string } | { error: AccessProviderError } | undefined => {
  if (!url.startsWith(DEFAULT_LOGIN_REDIRECT_URL)) {
    return undefined;
  }
  const code = getParameterByName('code', url);
  if (code) {
    return { code };
  }
  const type = getParameterByName('error', url);
  const description = getParameterByName('error_description', url) ?? undefined;
  return type ? { error: { type, description } } : undefined;
};
