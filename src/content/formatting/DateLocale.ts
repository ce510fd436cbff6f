/** How one language writes dates: the date library's own record and what the app adds to it. */
export type DateLocale = ILocale & {
  readonly months: string[];
  /** From Sunday on. */
  readonly weekdays: string[];
  readonly formats: { readonly LT: string };
  readonly relativeTime: { readonly yy: string; readonly MM: string; readonly dd: string };
  readonly shortDateFormat: string;
  readonly longDateFormat: string;
  /** Read out by screen readers. */
  readonly accessibleDateFormat: string;
  readonly today: string;
  readonly tomorrow: string;
  readonly yesterday: string;
};
