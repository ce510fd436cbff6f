import type { QueryKey } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { accountHoldersQueryCategory } from '~/api/queries/accountHolders/accountHoldersQueryCategory';
import { selfServiceAgreementsQueryCategory } from '~/api/queries/accountHolders/useSelfServiceAgreements';
import { tarnAccountsQueryCategory } from '~/api/queries/accounts/tarnAccountsQueryKeys';
import { accountDetailsQueryCategory } from '~/api/queries/accounts/useAccountDetails';
import { listFuturePaymentsQueryCategory } from '~/api/queries/futurePayments/useListFuturePayments';
import { getLoanAccountDetailsQueryCategory } from '~/api/queries/loans/useGetLoanAccountDetails';
import { infiniteListTarnTransactionsQueryCategory } from '~/api/queries/transactions/useInfiniteListTarnTransactions';
import { listTransactionReservationsQueryCategory } from '~/api/queries/transactions/useListTransactionReservations';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';

export type AccountLink = { tarnAccount: TarnAccount };

/**
 * An agreement's accounts are cached by themselves, and again in each list that several agreements
 * have together: screens read the lists.
 */
const holdsAccountsOf = ([category, content]: QueryKey, agreementCombinedKey: string) =>
  category === tarnAccountsQueryCategory &&
  (Array.isArray(content)
    ? content.some(
        (holder: TarnAccountHolder) => holder.selfServiceAgreement === agreementCombinedKey,
      )
    : content === agreementCombinedKey);

/**
 * Read anew together with the balances: below a new balance, older bookings would not come to it, and a
 * reservation that has been booked meanwhile would stand there twice.
 */
const activityCategories = [
  accountDetailsQueryCategory,
  infiniteListTarnTransactionsQueryCategory,
  listTransactionReservationsQueryCategory,
  listFuturePaymentsQueryCategory,
  getLoanAccountDetailsQueryCategory,
];

/**
 * Reads accounts and agreements anew, all of them or only those of one account's agreement, and what has
 * happened on accounts. Of the latter, the screen that shows it tells a failure.
 */
export const refreshAccounts = async (link?: AccountLink): Promise<void> => {
  const agreementCombinedKey = link?.tarnAccount.agreementCombinedKey;
  const accounts = agreementCombinedKey
    ? {
        predicate: ({ queryKey }: { queryKey: QueryKey }) =>
          holdsAccountsOf(queryKey, agreementCombinedKey),
      }
    : { queryKey: [tarnAccountsQueryCategory] };
  const filters = [
    { queryKey: [selfServiceAgreementsQueryCategory] },
    { queryKey: [accountHoldersQueryCategory] },
    accounts,
  ];
  await Promise.all([
    ...filters.map((filter) => queryClient.invalidateQueries(filter, { throwOnError: true })),
    ...activityCategories.map((category) =>
      queryClient.invalidateQueries({ queryKey: [category] }),
    ),
  ]);
};
