/** What a receiver is typed for. */
export const ReceiverFormType = {
  /** For one payment: it has a name only if the customer wants to save it. */
  STANDARD: 'Standard',
  CREATE: 'Create',
  EDIT: 'Edit',
} as const;
export type ReceiverFormType = (typeof ReceiverFormType)[keyof typeof ReceiverFormType];
