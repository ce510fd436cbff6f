import type { TarnTransaction } from '~/api/types/transactions';

/** Each transaction with the key of the account that it was asked for. */
export const getTarnTransactionsFromResponse = (
  accountCombinedKey: string,
  transactionList?: readonly TarnTransaction[],
): TarnTransaction[] =>
  (transactionList ?? []).map((transaction) => ({ ...transaction, accountCombinedKey }));
