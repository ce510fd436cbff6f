/*
 * Holds a draft of the accounts chosen for the dashboard, which begins with the stored choice and
 * is stored only by a call of store. The draft consists of descriptions, not accounts: each render
 * resolves it against the loaded accounts, and a change describes the new accounts and joins the
 * unreachable ones to them.
 */
import { useState } from 'react';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import {
  type DashboardAccount,
  describeDashboardAccount,
  getUnreachableAccounts,
  keepUnreachableAccounts,
  resolveDashboardAccounts,
} from '~/ui/scenes/home/modules/accounts/dashboardAccounts';
import { useDashboardAccounts } from '~/ui/scenes/home/modules/accounts/useDashboardAccounts';
import { useStoreDashboardAccounts } from '~/ui/scenes/home/modules/accounts/useStoreDashboardAccounts';

/**
 * The choice that the customer works on. What was chosen at other banks stays in it while these can't
 * be reached.
 */
export const useAccountSelection = () => {
  const { accounts, isLoading, error, tinkError } = useAccounts();
  const { choice, arePsd2AccountsMissing } = useDashboardAccounts();
  const { storeDashboardAccounts } = useStoreDashboardAccounts();
  // The choice is taken on the first render only; a later change of it doesn't touch the draft.
  const [selection, setSelection] = useState(choice);

  const selectedAccounts = resolveDashboardAccounts(selection, accounts ?? []);
  // Counts only while accounts are missing, and is returned only if other accounts have loaded;
  // otherwise the general error is.
  const psd2Error = arePsd2AccountsMissing ? tinkError : null;
  const unreachable = arePsd2AccountsMissing
    ? getUnreachableAccounts(selection, accounts ?? [])
    : [];
  const changeTo = (newAccounts: readonly DashboardAccount[]) =>
    keepUnreachableAccounts(selection, unreachable, newAccounts.map(describeDashboardAccount));
  return {
    accounts,
    isLoading: !accounts && isLoading,
    error: accounts ? psd2Error : error,
    selectedAccounts,
    isEmpty: selectedAccounts.length + unreachable.length === 0,
    // Takes the full new list in its order, not just the account that changed.
    select: (newAccounts: readonly DashboardAccount[]) => setSelection(changeTo(newAccounts)),
    // Without the accounts that have gone for good.
    store: () => storeDashboardAccounts(changeTo(selectedAccounts)),
  };
};
