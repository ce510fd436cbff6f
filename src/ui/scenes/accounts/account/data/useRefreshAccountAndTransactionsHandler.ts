import { useState } from 'react';
import { useAllAccountHolders } from '~/api/queries/accountHolders/useAllAccountHolders';
import { useRefreshAccountAndTransactionsTarn } from '~/api/queries/transactions/useRefreshAccountAndTransactionsTarn';
import type { TarnAccount } from '~/api/types/accounts';
import { NO_ACTION_ERROR_CONFIG } from '~/app/errors/errorConfigs';
import { useDispatchError } from '~/app/errors/useDispatchError';

/** For a pull on the account's list. */
export const useRefreshAccountAndTransactionsHandler = (account: TarnAccount) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { data: accountHolders } = useAllAccountHolders();
  const refresh = useRefreshAccountAndTransactionsTarn();
  const dispatchError = useDispatchError();

  const onRefreshHandler = async () => {
    if (!accountHolders) {
      return;
    }
    setIsRefreshing(true);
    try {
      await refresh(account);
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
    setIsRefreshing(false);
  };
  return { onRefreshHandler, isRefreshing };
};
