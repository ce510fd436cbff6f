/** The panels that every payment form has. */
export const PaymentSharedPanels = {
  MAIN: 'Main',
  ACCOUNT_FROM: 'AccountFrom',
  APPROVE: 'Approve',
} as const;
export type PaymentSharedPanels = (typeof PaymentSharedPanels)[keyof typeof PaymentSharedPanels];

/** The panels of a transfer to an account within the country. */
export const PaymentSharedDomesticPanels = {
  ...PaymentSharedPanels,
  ACCOUNT_TO: 'AccountTo',
} as const;
export type PaymentSharedDomesticPanels =
  (typeof PaymentSharedDomesticPanels)[keyof typeof PaymentSharedDomesticPanels];

/** The panels of a payment slip: also what the slip says beside its numbers. */
export const PaymentGiroPanels = {
  ...PaymentSharedPanels,
  RECEIVER: 'Receiver',
  INFO: 'Info',
} as const;
