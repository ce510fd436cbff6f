import { useDispatch } from 'react-redux';
import { isTarnAccountHolder } from '~/api/guards/accountGuards';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { tarnAccountsQueryOptions } from '~/api/queries/accounts/useTarnAccounts';
import type { AccountHolder } from '~/api/types/accountHolders';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';

export const useSetSelectedAccountHolders = () => {
  const dispatch = useDispatch();
  const api = useApi();
  const { storeCustomerSettings } = useCustomerSettings();
  return async (accountHolders: readonly AccountHolder[], prefetchAccounts = false) => {
    if (prefetchAccounts) {
      const tarnAccountHolders = accountHolders.filter(isTarnAccountHolder);
      await queryClient.fetchQuery(tarnAccountsQueryOptions(api, queryClient, tarnAccountHolders));
    }
    // Nobody needs to wait for the device, and a failure has been reported.
    storeCustomerSettings({ selectedAccountHolders: accountHolders }).catch(() => {});
    dispatch(CompanySelectorReducerActions.setSelectedAccountHolder(accountHolders));
  };
};
