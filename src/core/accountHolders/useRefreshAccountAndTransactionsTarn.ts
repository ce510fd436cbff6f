import { queryClient } from '~/api/provider/queryClient';
import { listFuturePaymentsQueryCategory } from '~/api/queries/futurePayments/useListFuturePayments';
import { infiniteListTarnTransactionsQueryCategory } from '~/api/queries/transactions/useInfiniteListTarnTransactions';
import { listTransactionReservationsQueryCategory } from '~/api/queries/transactions/useListTransactionReservations';
import type { TarnAccount } from '~/api/types/accounts';
import { useRefreshAccounts } from './useRefreshAccounts';

/** Together: a reservation that has been booked meanwhile would stand there twice. */
const categories = [
  infiniteListTarnTransactionsQueryCategory,
  listTransactionReservationsQueryCategory,
  listFuturePaymentsQueryCategory,
];

/** For a pull on an account's screen: its balance, bookings, reservations and future payments. */
export const useRefreshAccountAndTransactionsTarn = () => {
  const refreshAccounts = useRefreshAccounts();
  return async (tarnAccount: TarnAccount) => {
    await Promise.all([
      refreshAccounts({ tarnAccount }),
      ...categories.map((category) => queryClient.invalidateQueries({ queryKey: [category] })),
    ]);
  };
};
