/** How the receiver of a domestic transfer was chosen. */
export const PaymentDomesticTransferType = {
  INTERNAL_ACCOUNT: 'InternalAccount',
  EXTERNAL_ACCOUNT: 'ExternalAccount',
  SAVED_RECEIVERS: 'SavedReceivers',
  UNDETERMINED: 'Undetermined',
} as const;
export type PaymentDomesticTransferType =
  (typeof PaymentDomesticTransferType)[keyof typeof PaymentDomesticTransferType];
