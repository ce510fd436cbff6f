import { replaceVariablesInUrl } from '~/api/client/urls';
import type { PkceBundle } from '~/platform/crypto/createPkceBundle';

type Login = {
  /** The provider's login page, with placeholders such as "[CLIENT_ID]". */
  accessProviderUrl: string;
  clientId: string;
  pkceBundle: PkceBundle;
  middlewareRedirectUri: string;
  authAppRedirectUri: string;
};

export const createAccessProviderUrl = ({
  accessProviderUrl,
  clientId,
  pkceBundle,
  middlewareRedirectUri,
  authAppRedirectUri,
}: Login) =>
  replaceVariablesInUrl(accessProviderUrl, {
    CODE_CHALLENGE: pkceBundle.codeChallenge,
    CODE_CHALLENGE_METHOD: pkceBundle.codeChallengeMethod,
    CLIENT_ID: clientId,
    URL_SCHEME: encodeURIComponent(authAppRedirectUri),
    REDIRECT_URI: encodeURIComponent(middlewareRedirectUri),
  });
