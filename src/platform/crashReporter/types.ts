export type CrashReporter = {
  /** Notes crashes from now on. Any further call changes nothing. */
  start(): void;
  /** What ended the previous run, or null when it ended well. The same for the whole run. */
  getPreviousCrash(): string | null;
};
