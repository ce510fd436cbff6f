/** The payment forms. */
export const PaymentTransferType = {
  UNDETERMINED: 'Undetermined',
  DOMESTIC: 'Domestic',
  FOREIGN: 'Foreign',
  PAYMENT_SLIP: 'PaymentSlip',
  INTERNAL_NO: 'InternalNO',
  EXTERNAL_NO: 'ExternalNO',
  EFAKTURA_NO: 'EFakturaNO',
  EFAKTURA_SE: 'EFakturaSE',
} as const;
export type PaymentTransferType = (typeof PaymentTransferType)[keyof typeof PaymentTransferType];
