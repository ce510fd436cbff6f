import { LOGIN_RETURN_PATH } from '~/api/auth/AuthApi';
import { assertExists } from '~/base/assertExists';
import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
import { decodeSafely, getParameterByName, getRedirectUri } from '~/base/helpers/urls';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { createPkceBundle } from '~/platform/crypto/createPkceBundle';
import { AccessProviderErrorType, type OnAuthCodeReceived } from '../shared/accessProviderLogin';
import { createAccessProviderUrl } from '../shared/createAccessProviderUrl';
import { getInAppAndroidBrowserPackage } from '../shared/getInAppAndroidBrowserPackage';

export type InAppBrowserLogin = {
  clientId: string;
  accessProviderUrl: string;
  onAuthCodeReceived: OnAuthCodeReceived;
};

/** Ends quietly when the customer leaves the browser. */
export const runInAppBrowserLogin = async ({
  clientId,
  accessProviderUrl,
  onAuthCodeReceived,
}: InAppBrowserLogin) => {
  const returnUri = getRedirectUri(LOGIN_RETURN_PATH);
  const redirectUri = urlSchemeUrl();
  if (!(await authBrowser.isAvailable())) {
    throw new Error('Expected in app browser to be available');
  }
  const pkceBundle = await createPkceBundle();
  const loginUrl = createAccessProviderUrl({
    accessProviderUrl,
    clientId,
    pkceBundle,
    middlewareRedirectUri: redirectUri,
    authAppRedirectUri: returnUri,
  });
  const result = await authBrowser.openAuth(
    loginUrl,
    redirectUri,
    await getInAppAndroidBrowserPackage(),
  );
  if (result.type !== 'success') {
    return;
  }
  const error = getParameterByName('error', result.url);
  if (!error) {
    const code = assertExists(
      getParameterByName('code', result.url) || null,
      'Expected auth code to be defined',
    );
    // The provider expects the address that it sent the customer to, not the one that we listen at.
    await onAuthCodeReceived(code, pkceBundle, returnUri);
    return;
  }
  if (error !== AccessProviderErrorType.CANCELED_LOGIN) {
    const description = getParameterByName('error_description', result.url);
    // The provider encodes its descriptions twice.
    throw new Error(description ? decodeSafely(description) : error);
  }
};
