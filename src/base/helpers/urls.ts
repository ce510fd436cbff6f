import buildEnvironment from '~/base/config/buildEnvironment';
import { isAndroid, isIos } from '~/base/config/deviceInfo';
import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';

export const toDataUri = (mediaType: string, base64: string) =>
  `data:${mediaType};base64,${base64}`;

/** What isn't encoded, such as "50%", stays as it is. */
export const decodeSafely = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** The first value of a query parameter; null when the address doesn't have it. */
export const getParameterByName = (name: string, url: string | undefined | null) => {
  // Some pages add theirs with a second question mark.
  const parameters = [...(url ?? '').matchAll(/[?&](?=([^=&#]*)(?:=([^&#]*))?)/g)];
  const parameter = parameters.find(([, parameterName]) => parameterName === name);
  return parameter ? decodeSafely((parameter[2] ?? '').replaceAll('+', ' ')) : null;
};

const urlTemplate = (domain: string, path: string) => `https://${domain}${path}?scope=tarn`;

/** Where outside web pages send the customer back into the app. */
export const getRedirectUri = (path = '') => {
  const { APPLE_ASSOCIATED_DOMAIN, ANDROID_APP_LINKS_DOMAIN } = buildEnvironment;
  if (isIos() && APPLE_ASSOCIATED_DOMAIN) {
    return urlTemplate(APPLE_ASSOCIATED_DOMAIN, path);
  }
  if (isAndroid() && ANDROID_APP_LINKS_DOMAIN) {
    return urlTemplate(ANDROID_APP_LINKS_DOMAIN, path);
  }
  return urlSchemeUrl();
};
