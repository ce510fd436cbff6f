import { queryClient } from '~/api/provider/queryClient';
import { accountHoldersQueryCategory } from '~/api/queries/accountHolders/accountHoldersQueryCategory';
import { selfServiceAgreementsQueryCategory } from '~/api/queries/accountHolders/useSelfServiceAgreements';
import { getTarnAccountsQueryKey } from '~/api/queries/accounts/tarnAccountsQueryKeys';
import type { TarnAccount } from '~/api/types/accounts';

/** Reads accounts and agreements anew: all of them, or only those of one account's agreement. */
export const refreshAccounts = async (link?: { tarnAccount: TarnAccount }): Promise<void> => {
  const categories = [
    [selfServiceAgreementsQueryCategory],
    [accountHoldersQueryCategory],
    getTarnAccountsQueryKey(link?.tarnAccount.agreementCombinedKey),
  ];
  await Promise.all(
    categories.map((queryKey) =>
      queryClient.invalidateQueries({ queryKey }, { throwOnError: true }),
    ),
  );
};
