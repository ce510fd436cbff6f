import type { AmountWithCurrency } from '~/api/types/money';
import { assertExists } from '~/base/assertExists';

/** The bank takes a changed amount in the payment's own currency: without it, nothing can be changed. */
export const getOriginalAmount = (payment: { readonly originalAmount?: AmountWithCurrency }) =>
  assertExists(payment.originalAmount, 'The bank left out the amount of the payment');
