import { createLogger } from '~/base/createLogger';
import type { StorageKey } from './StorageKey';
import { getSecurely } from './secureDeviceStorage';

const logger = createLogger('readSetting');

/**
 * For what the app can do without: an entry that can't be read counts as never written. It would
 * otherwise stop every start of the app, or every login.
 */
export const readSetting = async <T>(key: StorageKey): Promise<T | null> => {
  try {
    return await getSecurely<T>(key);
  } catch (error) {
    logger.warn(String(error));
    return null;
  }
};
