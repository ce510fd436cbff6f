import { File, Paths } from 'expo-file-system';
import type { CrashReporter } from './types';

const getFile = () => new File(Paths.cache, 'last-crash.txt');

let isStarted = false;
let previousCrash: string | null = null;

const readPreviousCrash = () => {
  try {
    const file = getFile();
    if (!file.exists) {
      return null;
    }
    const report = file.textSync();
    file.delete();
    return report;
  } catch {
    return null;
  }
};

const describe = (error: unknown) =>
  error instanceof Error ? (error.stack ?? `${error.name}: ${error.message}`) : 'Unknown error';

/** Knows crashes of the app's script. Those of the phone's own code are the store's to report. */
export const crashReporter: CrashReporter = {
  start(mask) {
    if (isStarted) {
      return;
    }
    isStarted = true;
    previousCrash = readPreviousCrash();
    const handleError = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      // The next handler ends the app, so the report has to be written before.
      try {
        if (isFatal) {
          getFile().writeSync(mask(describe(error)));
        }
      } catch {
        // A full disk must not hide the crash itself.
      }
      handleError(error, isFatal);
    });
  },
  getPreviousCrash: () => previousCrash,
};
