/** What the screen is opened with on which the limit of an agreement is typed. */
export type AmountLimitPayload = {
  /** Digits, and perhaps a point before the øre; nothing means that there is no limit. */
  readonly amountLimit?: string;
  readonly onSubmit: (amountLimit: string | undefined) => void;
};
