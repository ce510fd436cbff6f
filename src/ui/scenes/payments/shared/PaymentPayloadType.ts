/** What a payment form is opened for. */
export const PaymentPayloadType = {
  NORMAL: 'normal',
  EDIT_FUTURE: 'editFuture',
  /** Spelt so by everybody who opens a form with it. */
  SHORTCUT: 'shotcut',
} as const;
export type PaymentPayloadType = (typeof PaymentPayloadType)[keyof typeof PaymentPayloadType];
