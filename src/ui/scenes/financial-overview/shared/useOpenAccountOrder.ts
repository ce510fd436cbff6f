import { useSelector } from 'react-redux';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';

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
