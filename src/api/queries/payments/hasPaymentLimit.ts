import type { TransactionLimit } from '~/api/types/accounts';

/** Of customers without a limit the back end says so in words. */
export const hasPaymentLimit = (
  limit: TransactionLimit | string | undefined,
): limit is TransactionLimit =>
  typeof limit === 'object' && typeof limit?.paymentLimit === 'number';
