import { useSelector } from 'react-redux';
import type { DashboardAccountDescriptor } from '~/api/types/customerSettings';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';
import {
  type DashboardAccount,
  describeDashboardAccount,
  replaceDashboardAccounts,
} from './dashboardAccounts';

/** Stores which accounts the home screen shows for those whom the customer acts for. */
export const useStoreDashboardAccounts = () => {
  const { customerSettings, storeCustomerSettings, storing } = useCustomerSettings();
  const selectedAccountHolders = useSelector(companySelectorSelector.selectedAccountHolders);

  /** `unreachable` are chosen accounts that can't be read at the moment. */
  const storeDashboardAccounts = (
    accounts: readonly DashboardAccount[],
    unreachable: readonly DashboardAccountDescriptor[] = [],
  ) =>
    storeCustomerSettings({
      dashboardAccountsList: replaceDashboardAccounts(
        customerSettings.dashboardAccountsList,
        selectedAccountHolders.map(({ id }) => id),
        [...accounts.map(describeDashboardAccount), ...unreachable],
      ),
      selectedAccountHolders,
    });

  return { storeDashboardAccounts, storing };
};
