import { isTarnAccountHolder } from '~/api/guards/accountGuards';
import { groupByAccountHolder } from '~/api/queries/accounts/accountGroups';
import { useTarnAccounts } from '~/api/queries/accounts/useTarnAccounts';
import type { AccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import { useSelector } from '~/base/appStoreHooks';
import { companySelectorSelector } from './companySelectorReducer';

const usePermittedAccounts = (
  permission: 'debitAllowed' | 'creditAllowed',
  accountHolders: readonly AccountHolder[] | undefined,
) => {
  const selected = useSelector(companySelectorSelector.selectedAccountHolders);
  const { data, isLoading, error } = useTarnAccounts(
    (accountHolders ?? selected).filter(isTarnAccountHolder),
  );
  const accounts = (data ?? []).filter(
    ({ accountPermissions }) => accountPermissions?.[permission] === true,
  );
  return {
    accounts,
    isLoading,
    /** Only while nothing is known: an earlier answer still counts. */
    error: data ? null : error,
  };
};

/** Accounts that money may be taken from. */
export const useDebitAllowedAccounts = (accountHolders?: readonly AccountHolder[]) =>
  usePermittedAccounts('debitAllowed', accountHolders);

/** Accounts that money may be paid into. */
export const useCreditAllowedAccounts = (accountHolders?: readonly AccountHolder[]) =>
  usePermittedAccounts('creditAllowed', accountHolders);

/** Under the selected account holders, in the order given. */
export const useGroupAccounts = (accounts?: readonly TarnAccount[]) => {
  const accountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  return (
    accounts &&
    groupByAccountHolder(accountHolders, ({ selfServiceAgreement }) =>
      accounts.filter(({ agreementCombinedKey }) => agreementCombinedKey === selfServiceAgreement),
    )
  );
};
