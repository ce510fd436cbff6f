import type { SharedValue } from 'react-native-reanimated';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { AccountHeader } from './AccountHeader';

type LabelKey = 'accountScrollviewHeader' | 'contextMenuSortAccount' | 'contextMenuCreateAccount';

type Props = {
  tarnAccountHolders: readonly TarnAccountHolder[];
  scrollSharedValue: SharedValue<number>;
};

/** The way to the order of the accounts, and to a new one. */
export const OverviewAccountHeader = ({ tarnAccountHolders, scrollSharedValue }: Props) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { navigateOverlayRequest } = useAppNavigation();
  const [firstHolder, ...otherHolders] = tarnAccountHolders;

  const openAccountOrder = () => {
    if (otherHolders.length > 0) {
      navigateOverlayRequest(SceneProcedures.financialOverviewSettingsScene());
    } else if (firstHolder) {
      const { selfServiceAgreement } = firstHolder;
      navigateOverlayRequest(
        SceneProcedures.accountOrderOverviewScene({ selfServiceAgreement }, true),
      );
    }
  };
  return (
    <AccountHeader
      title={labels.accountScrollviewHeader}
      onSortPress={openAccountOrder}
      sortLabel={labels.contextMenuSortAccount}
      onCreateAccountPress={() => navigateOverlayRequest(SceneProcedures.createAccountScene())}
      createAccountLabel={labels.contextMenuCreateAccount}
      enabledCreateAccount={useSitecoreFeatureFlag(SitecoreFeatureFlagName.BANK_SHOP)}
      scrollSharedValue={scrollSharedValue}
    />
  );
};
