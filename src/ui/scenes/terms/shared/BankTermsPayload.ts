import type { Term } from '~/api/types/terms';

export type BankTermsPayload = {
  /** All that the customer has to accept, one page each. */
  readonly terms: readonly Term[];
  /** The page shown. */
  readonly termsIndex: number;
};
