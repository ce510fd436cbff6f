import { queryClient } from '~/api/provider/queryClient';
import { useApis } from '~/api/provider/VyxApiProvider';
import { tarnAccountsQueryOptions, useTarnAccounts } from '~/api/queries/accounts/useTarnAccounts';
import type { TarnAccount } from '~/api/types/accounts';
import { useSelector } from '~/base/appStoreHooks';
import { companySelectorSelector } from './companySelectorReducer';
import { useAccounts } from './useAccounts';

/** An account's combined key, or its numbers. */
export type AccountReference =
  string | { readonly accountNumber: string; readonly clearingNumber: string };

const findAccount = (accounts: readonly TarnAccount[] | undefined, reference: AccountReference) =>
  accounts?.find((account) =>
    typeof reference === 'string'
      ? account.accountCombinedKey === reference
      : account.accountNumber === reference.accountNumber &&
        account.accountClearingNumber === reference.clearingNumber,
  );

const useSelectedTarnAccounts = () =>
  useTarnAccounts(useSelector(companySelectorSelector.selectedTarnAccountHolders));

export const useTarnAccount = (reference: AccountReference) => {
  const { data, isLoading, error } = useSelectedTarnAccounts();
  return { account: findAccount(data, reference), isLoading, error };
};

/** Finds only what is loaded. */
export const useLookupTarnAccountSync = () => {
  const { data } = useSelectedTarnAccounts();
  return (reference: AccountReference) => findAccount(data, reference);
};

/** Loads the accounts first, if they are not there. A press doesn't wait until they are read anew. */
export const useLookupTarnAccount = () => {
  const { api } = useApis();
  const accountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  return async (reference: AccountReference) =>
    findAccount(
      await queryClient.ensureQueryData(tarnAccountsQueryOptions(api, queryClient, accountHolders)),
      reference,
    );
};

/** The key may be that of an account at another bank. */
export const useTarnOrTinkAccount = (accountCombinedKey: string) => {
  const { accounts, isLoading, error } = useAccounts();
  const account = accounts?.find((each) => each.accountCombinedKey === accountCombinedKey);
  return { account, isLoading, error };
};
