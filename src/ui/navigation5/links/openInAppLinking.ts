import { createLogger } from '~/app/createLogger';
import { linking } from '~/app/platform/linking/linking';
import { urlSchemeUrl } from './urlSchemeUrl';

const logger = createLogger('openInAppLinking');

/** Opens a place in the app the way an outside link would. */
export const openInAppLinking = (path: string) => {
  linking
    .openUrl(`${urlSchemeUrl()}${path}`)
    .catch((error: unknown) => logger.warn('Unable to open the link', error));
};
