import { isAndroid } from '~/base/config/deviceInfo';
import { createLogger } from '~/base/createLogger';
import { authBrowser } from '~/platform/authBrowser/authBrowser';

const logger = createLogger('getInAppAndroidBrowserPackage');

const browserPackage = 'com.android.chrome';

/** Access providers know this browser best; without it, the customer's own has to do. */
export const getInAppAndroidBrowserPackage = async (): Promise<{ browserPackage?: string }> => {
  if (!isAndroid()) {
    return {};
  }
  try {
    return (await authBrowser.isBrowserPackageAvailable(browserPackage)) ? { browserPackage } : {};
  } catch (error) {
    logger.warn(error);
    return {};
  }
};
