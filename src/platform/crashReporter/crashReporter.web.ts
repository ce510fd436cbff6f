import type { CrashReporter } from './types';

/** A page that fails does not end, and its errors reach the error handler. */
export const crashReporter: CrashReporter = {
  start: () => undefined,
  getPreviousCrash: () => null,
};
