import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
import { createLogger } from '~/base/createLogger';
import { linking } from '~/platform/linking/linking';

const logger = createLogger('openInAppLinking');

/** Opens a place in the app the way an outside link would. */
export const openInAppLinking = (path: string) => {
  linking
    .openUrl(`${urlSchemeUrl()}${path}`)
    .catch((error: unknown) => logger.warn('Unable to open the link', error));
};
