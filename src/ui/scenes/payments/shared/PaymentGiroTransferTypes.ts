/** How the receiver of a payment slip was given. */
export const PaymentDKGiroTransferType = {
  /** Typed or scanned. */
  USER_INPUT: 'UserInput',
  SAVED_RECEIVERS: 'SavedReceivers',
  UNDETERMINED: 'Undetermined',
} as const;
export type PaymentDKGiroTransferType =
  (typeof PaymentDKGiroTransferType)[keyof typeof PaymentDKGiroTransferType];

export const PaymentSEGiroTransferType = PaymentDKGiroTransferType;
export type PaymentSEGiroTransferType = PaymentDKGiroTransferType;
