import { useIntl } from '~/content/formatting/useIntl';
import {
  type DomesticTransferOptions,
  useDomesticTransfer,
} from '~/ui/scenes/payments/domestic/useDomesticTransfer';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import type { DKDomesticFormValues } from './DKDomesticFormValues';

/** Only the bank of a typed account passes the references on. */
const getReferences = (
  { creditorReference, endToEndReference, longAdvisText }: DKDomesticFormValues,
  type: PaymentDomesticTransferType,
) =>
  type === PaymentDomesticTransferType.EXTERNAL_ACCOUNT
    ? { creditorReference, endToEndReference, longAdvisText }
    : {};

export const usePaymentDKDomestic = (options: DomesticTransferOptions) => {
  const { formatAccountNumber } = useIntl();
  return useDomesticTransfer<DKDomesticFormValues>(options, {
    openingTypes: [PaymentTransferType.DOMESTIC],
    formatAccountNumber,
    getReferences,
    canEditReceiver: false,
  });
};
