import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { DashboardAccountDescriptor } from '~/api/types/customerSettings';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import {
  describeDashboardAccount,
  findDashboardAccounts,
  getDefaultDashboardAccounts,
  getUnreachableAccounts,
  resolveDashboardAccounts,
} from './dashboardAccounts';
import { useStoreDashboardAccounts } from './useStoreDashboardAccounts';

const noChoice: readonly DashboardAccountDescriptor[] = [];

/**
 * The accounts that the customer chose for the home screen. Whoever names a number of slots has the
 * first accounts chosen for a customer who has no choice left.
 */
export const useDashboardAccounts = (numberOfSlots = 0) => {
  const { accounts, tarnAccounts, areTinkAccountsComplete, isLoading } = useAccounts();
  const { customerSettings } = useCustomerSettings();
  const { storeDashboardAccounts } = useStoreDashboardAccounts();
  const selectedAccountHolders = useSelector(companySelectorSelector.selectedAccountHolders);
  const isPsd2Enabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PSD2);

  const accountHolderIds = selectedAccountHolders.map(({ id }) => id);
  const choice =
    findDashboardAccounts(customerSettings.dashboardAccountsList, accountHolderIds) ?? noChoice;
  const dashboardAccounts = accounts && resolveDashboardAccounts(choice, accounts);

  // Other banks may be out of reach: what the customer chose there is not gone.
  const arePsd2AccountsMissing = isPsd2Enabled && !areTinkAccountsComplete;
  const isChoiceUnreachable =
    arePsd2AccountsMissing && getUnreachableAccounts(choice, accounts ?? []).length > 0;

  const defaultAccounts = getDefaultDashboardAccounts(tarnAccounts ?? [], numberOfSlots);
  const isChoiceGone = !isLoading && !dashboardAccounts?.length && !isChoiceUnreachable;
  // Other banks have no part in a first choice, so it doesn't wait for them.
  const isDefaultNeeded = defaultAccounts.length > 0 && (choice === noChoice || isChoiceGone);
  const storeDefault = useEffectEvent(() => {
    // Reported by the request; the next visit tries again.
    storeDashboardAccounts(defaultAccounts.map(describeDashboardAccount)).catch(() => {});
  });
  const holdersKey = accountHolderIds.join();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each set of account holders has a choice of its own
  useEffect(() => {
    if (isDefaultNeeded) {
      storeDefault();
    }
  }, [isDefaultNeeded, holdersKey]);

  return {
    choice,
    dashboardAccounts: choice === noChoice ? defaultAccounts : dashboardAccounts,
    arePsd2AccountsMissing,
    isLoading,
  };
};
