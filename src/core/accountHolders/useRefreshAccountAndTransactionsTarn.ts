import type { TarnAccount } from '~/api/types/accounts';
import { useRefreshAccounts } from './useRefreshAccounts';

/** For a pull on an account's screen. */
export const useRefreshAccountAndTransactionsTarn = () => {
  const refreshAccounts = useRefreshAccounts();
  return (tarnAccount: TarnAccount) => refreshAccounts({ tarnAccount });
};
