import { useState } from 'react';
import type { TarnAccount } from '~/api/types/accounts';
import { useAllAccountHolders } from '~/core/accountHolders/useAllAccountHolders';
import { useRefreshAccountAndTransactionsTarn } from '~/core/accountHolders/useRefreshAccountAndTransactionsTarn';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';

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
