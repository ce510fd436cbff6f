import type { ListTransactionsPayload, TransactionSearchArguments } from '~/api/types/transactions';
import { NUMBER_TRANSACTION_PER_PAGE } from '~/ui/views/account-activity/NUMBER_TRANSACTION_PER_PAGE';

/** What the account's screen asks the bank for; without a search, its first view. */
export const createBookingsRequest = (
  accountCombinedKey: string,
  searchArguments: TransactionSearchArguments = {},
): ListTransactionsPayload => ({
  accountCombinedKey,
  numTransPerPage: NUMBER_TRANSACTION_PER_PAGE,
  searchArguments,
  applyRegExp: true,
});
