export type CrashReporter = {
  /** Notes crashes from now on, without what `mask` takes away. Any further call changes nothing. */
  start(mask: (report: string) => string): void;
  /** What ended the previous run, or null when it ended well. The same for the whole run. */
  getPreviousCrash(): string | null;
};
