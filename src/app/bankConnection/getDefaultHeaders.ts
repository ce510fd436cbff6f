import type { Locale } from '~/api/types/Locale';
import buildEnvironment from '~/base/config/buildEnvironment';
import {
  getAppVersionBuild,
  getBundleId,
  getModel,
  getOsName,
  getSystemVersion,
  isAndroid,
  isIos,
} from '~/base/config/deviceInfo';

export const constructUserAgent = (locale: Locale): string => {
  const { APP_DISPLAY_NAME, TARN_APP_VERSION } = buildEnvironment;
  const os = getOsName();
  const device = `${getModel()}; ${os} ${getSystemVersion()}; ${locale}`;
  return `${APP_DISPLAY_NAME} ${os}/${TARN_APP_VERSION} (${device})`;
};

/** What tells the bank's services which app asks. */
export const getDefaultHeaders = (locale: Locale) => ({
  // Browsers send their own and refuse this one.
  ...((isIos() || isAndroid()) && { 'User-Agent': constructUserAgent(locale) }),
  'X-App': getBundleId(),
  'X-App-Version': getAppVersionBuild(),
  'X-OS': getOsName(),
});
