import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { type DomesticTransferOptions, useDomesticTransfer } from './useDomesticTransfer';

const rules = {
  openingTypes: [PaymentTransferType.DOMESTIC, PaymentTransferType.INTERNAL_NO],
  canEditReceiver: true,
  prefersSignedReceipt: () => false,
};

/** For Swedish transfers, and for those between own accounts in Norway. */
export const usePaymentSharedDomestic = (options: DomesticTransferOptions) =>
  useDomesticTransfer(options, rules);
