import type { TemporaryFiles } from './types';

/** A browser gives the page no copies. */
export const temporaryFiles: TemporaryFiles = {
  delete: () => undefined,
  deleteAll: () => undefined,
};
