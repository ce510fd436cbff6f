import { useIntl } from '~/content/formatting/useIntl';
import {
  type DomesticTransferOptions,
  useDomesticTransfer,
} from '~/ui/scenes/payments/domestic/useDomesticTransfer';
import type { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { bearsReferences } from './bearsReferences';
import type { DKDomesticFormValues } from './DKDomesticFormValues';

const getReferences = (
  { creditorReference, endToEndReference, longAdvisText }: DKDomesticFormValues,
  type: PaymentDomesticTransferType,
) => (bearsReferences(type) ? { creditorReference, endToEndReference, longAdvisText } : {});

export const usePaymentDKDomestic = (options: DomesticTransferOptions) => {
  const { formatAccountNumber } = useIntl();
  return useDomesticTransfer<DKDomesticFormValues>(options, {
    openingTypes: [PaymentTransferType.DOMESTIC],
    formatAccountNumber,
    getReferences,
    canEditReceiver: false,
  });
};
