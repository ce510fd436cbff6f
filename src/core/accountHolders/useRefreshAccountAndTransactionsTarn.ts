import { queryClient } from '~/api/provider/queryClient';
import { listFuturePaymentsQueryCategory } from '~/api/queries/futurePayments/useListFuturePayments';
import { infiniteListTarnTransactionsQueryCategory } from '~/api/queries/transactions/useInfiniteListTarnTransactions';
import type { TarnAccount } from '~/api/types/accounts';
import { useRefreshAccounts } from './useRefreshAccounts';

/** For a pull on an account's screen: its balance, bookings and future payments. */
export const useRefreshAccountAndTransactionsTarn = () => {
  const refreshAccounts = useRefreshAccounts();
  return async (tarnAccount: TarnAccount) => {
    await Promise.all([
      refreshAccounts({ tarnAccount }),
      queryClient.invalidateQueries({ queryKey: [infiniteListTarnTransactionsQueryCategory] }),
      queryClient.invalidateQueries({ queryKey: [listFuturePaymentsQueryCategory] }),
    ]);
  };
};
