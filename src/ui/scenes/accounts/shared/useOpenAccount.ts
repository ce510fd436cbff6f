import { isTinkAccount } from '~/api/guards/accountGuards';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { infiniteListTarnTransactionsQueryOptions } from '~/api/queries/transactions/useInfiniteListTarnTransactions';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { createBookingsRequest } from './createBookingsRequest';

/** The bank looks the bookings up while the account's screen is being drawn. */
export const useOpenAccount = (colorPairBrandVariation: ColorPairBrandVariation) => {
  const api = useApi();
  const { navigateRequest } = useAppNavigation();
  return (account: TarnAccount | TinkAccount) => {
    const { accountCombinedKey } = account;
    if (!isTinkAccount(account)) {
      void queryClient.prefetchInfiniteQuery(
        infiniteListTarnTransactionsQueryOptions(api, createBookingsRequest(accountCombinedKey)),
      );
    }
    const scene = SceneProcedures.accountScene({ accountCombinedKey, colorPairBrandVariation });
    // Drawn at once, the screen would hold the request back.
    setTimeout(() => navigateRequest(scene));
  };
};
