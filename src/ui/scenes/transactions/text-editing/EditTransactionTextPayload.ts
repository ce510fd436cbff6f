/** What the editor of a transaction's text is opened with. */
export type EditTransactionTextPayload = {
  readonly transactionCombinedKey: string;
  /** The bank's text. */
  readonly transactionText: string;
  /** The customer's own; empty when there is none. */
  readonly customizedText?: string;
};
