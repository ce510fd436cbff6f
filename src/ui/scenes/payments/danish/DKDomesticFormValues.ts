import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';

/** Danish transfers to others can bear references. */
export type DKDomesticFormValues = DomesticTransferFormValues & {
  creditorReference?: string;
  endToEndReference?: string;
  longAdvisText?: string;
};
