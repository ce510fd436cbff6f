/** The panels that every payment form has. */
export const PaymentSharedPanels = {
  MAIN: 'Main',
  ACCOUNT_FROM: 'AccountFrom',
  APPROVE: 'Approve',
} as const;
export type PaymentSharedPanels = (typeof PaymentSharedPanels)[keyof typeof PaymentSharedPanels];
