import type { AssentLetterTerm, Term } from '~/api/types/terms';

export type ConsentScenePayload = {
  readonly term: Term | AssentLetterTerm;
  /** Lets the customer change a mandatory term. */
  readonly canToggleTerm?: boolean;
  /** Where the switch stands at first, unless where the term says. */
  readonly initialConsentState?: boolean;
  /** Shows a receipt for an accepted consent, before the scene closes. */
  readonly showReceiptOnAccept?: boolean;
  readonly receiptMessage?: string;
  readonly receiptActionTitle?: string;
  /** Runs once the receipt has been closed. */
  readonly receiptAction?: () => void;
  /** Runs once the consent is signed. */
  readonly onSigningSuccess?: () => unknown;
};
