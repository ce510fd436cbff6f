/**
 * A text of a payment to come, after the customer's change. The bank keeps what a request leaves out:
 * a text that was deleted is sent as empty.
 */
export const getEditedText = (text: string | undefined, earlierText: unknown) =>
  text ?? (earlierText ? '' : undefined);
