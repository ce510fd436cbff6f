import { useSelector } from 'react-redux';
import type { DashboardAccountDescriptor } from '~/api/types/customerSettings';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';
import { replaceDashboardAccounts } from './dashboardAccounts';

/** Stores which accounts the home screen shows for those whom the customer acts for. */
export const useStoreDashboardAccounts = () => {
  const { customerSettings, storeCustomerSettings, storing } = useCustomerSettings();
  const selectedAccountHolders = useSelector(companySelectorSelector.selectedAccountHolders);

  const storeDashboardAccounts = (choice: readonly DashboardAccountDescriptor[]) =>
    storeCustomerSettings({
      dashboardAccountsList: replaceDashboardAccounts(
        customerSettings.dashboardAccountsList,
        selectedAccountHolders.map(({ id }) => id),
        choice,
      ),
      selectedAccountHolders,
    });

  return { storeDashboardAccounts, storing };
};
