import { useSelector } from 'react-redux';
import { companySelectorSelector } from '~/app/accountHolders/companySelectorReducer';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';

/**
 * The way to the order of the accounts: over the list of agreements, if there are several. Nothing
 * when the customer has no agreement with this bank selected.
 */
export const useOpenAccountOrder = () => {
  const { navigateOverlayRequest } = useAppNavigation();
  const [firstHolder, ...otherHolders] = useSelector(
    companySelectorSelector.selectedTarnAccountHolders,
  );
  if (!firstHolder) {
    return undefined;
  }
  const { selfServiceAgreement } = firstHolder;
  return () =>
    navigateOverlayRequest(
      otherHolders.length > 0
        ? SceneProcedures.financialOverviewSettingsScene()
        : SceneProcedures.accountOrderOverviewScene({ selfServiceAgreement }, true),
    );
};
