import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useCustodyAccountsWithAgreements } from '~/ui/scenes/investment/shared/useCustodyAccountsWithAgreements';

/** Leaves a form that lies over the tabs, for the orders of a custody account. */
export const useOpenCustodyOrders = () => {
  const { navigateCloseOverlay, navigatePushRequest } = useAppNavigation();
  const { data: custodyAccounts = [] } = useCustodyAccountsWithAgreements();
  return (custodyAccountCombinedKey: string) => {
    const custodyAccount = custodyAccounts.find(
      (account) => account.custodyAccountCombinedKey === custodyAccountCombinedKey,
    );
    navigateCloseOverlay();
    if (custodyAccount) {
      // The account may lie beneath already, with another of its tabs open.
      navigatePushRequest(SceneProcedures.custodyScene({ custodyAccount, showsOrders: true }));
    }
  };
};
