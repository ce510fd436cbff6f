import { useIntl } from '~/content/formatting/useIntl';
import {
  type DomesticTransferOptions,
  useDomesticTransfer,
} from '~/ui/scenes/payments/domestic/useDomesticTransfer';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import type { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { bearsReferences } from './bearsReferences';
import type { DKDomesticFormValues } from './DKDomesticFormValues';

/** Whoever adds a field to the form is told to send it. */
type OwnFields = Exclude<keyof DKDomesticFormValues, keyof DomesticTransferFormValues>;

const getReferences = (
  { creditorReference, endToEndReference, longAdvisText }: DKDomesticFormValues,
  type: PaymentDomesticTransferType,
) => {
  const references = {
    creditorReference,
    endToEndReference,
    longAdvisText,
  } satisfies Record<OwnFields, unknown>;
  return bearsReferences(type) ? references : {};
};

export const usePaymentDKDomestic = (options: DomesticTransferOptions) => {
  const { formatAccountNumber } = useIntl();
  return useDomesticTransfer<DKDomesticFormValues>(options, {
    openingTypes: [PaymentTransferType.DOMESTIC],
    formatAccountNumber,
    getReferences,
    canEditReceiver: false,
  });
};
