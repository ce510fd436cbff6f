import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';

/** Only the bank of a typed account passes references on. */
export const bearsReferences = (type: PaymentDomesticTransferType) =>
  type === PaymentDomesticTransferType.EXTERNAL_ACCOUNT;
