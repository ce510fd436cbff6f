import { createLogger } from '~/base/createLogger';
import { authBrowser } from '~/platform/authBrowser/authBrowser';

const logger = createLogger('inAppBrowserUrl');

/** Shows an ordinary page over the app; one that can't be shown is no failure of the caller. */
export const safelyOpenUrlInAppBrowser = async (url: string): Promise<void> => {
  try {
    await authBrowser.open(url);
  } catch {
    logger.warn(`Unable to open ${url}`);
    authBrowser.close();
  }
};
