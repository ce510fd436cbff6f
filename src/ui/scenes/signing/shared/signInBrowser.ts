import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
import { assertTruthy } from '~/base/errors/errors';
import { decodeSafely, getParameterByName } from '~/base/helpers/urls';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { getInAppAndroidBrowserPackage } from '~/ui/scenes/auth/shared/getInAppAndroidBrowserPackage';
import { SigningError } from './signingErrors';

/** Fails when the address that the service returned to tells of an error. */
const assertSigned = (url: string) => {
  if (getParameterByName('result', url) !== 'error') {
    return;
  }
  const description = getParameterByName('errordescription', url);
  throw new SigningError(
    getParameterByName('errorcode', url) || 'Signing failed',
    undefined,
    // The service encodes its descriptions twice.
    description ? decodeSafely(description) : undefined,
  );
};

const openSigningPage = async (signingUrl: string) => {
  assertTruthy(await authBrowser.isAvailable(), 'Expected in app browser to be available');
  const result = await authBrowser.openAuth(
    signingUrl,
    urlSchemeUrl(),
    await getInAppAndroidBrowserPackage(),
  );
  if (result.type === 'cancel' || result.type === 'dismiss') {
    return false;
  }
  assertTruthy(result.type === 'success', 'Expected successful response');
  assertSigned(result.url);
  return true;
};

/** Opens a signing page in a browser over the app, and answers whether the customer has signed. */
export const signInBrowser = async (signingUrl: string) => {
  try {
    return await openSigningPage(signingUrl);
  } finally {
    authBrowser.close();
  }
};
