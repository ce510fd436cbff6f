import { getDecimalDescription } from '~/api/types/getDecimalDescription';
import type { RawTinkTransaction, TinkTransaction } from '~/api/types/tink';
import { toDateTimeString } from '~/base/helpers/dates';

/** Adds the fields that lists share with the bank's own transactions. */
export const convertRawTinkTransactionToTinkTransaction = (
  transaction: RawTinkTransaction,
): TinkTransaction => {
  const { currencyCode } = transaction.currencyDenominatedAmount;
  return {
    ...transaction,
    accountCombinedKey: transaction.accountId,
    transactionCombinedKey: transaction.id,
    bookingDate: toDateTimeString(transaction.originalDate),
    transactionText: transaction.description,
    transactionAmount: { amount: getDecimalDescription(transaction.amount, 2), currencyCode },
    currencyCode,
    corebankTimestamp: String(transaction.originalDate),
    sortingKey: String(transaction.originalDate),
  };
};
