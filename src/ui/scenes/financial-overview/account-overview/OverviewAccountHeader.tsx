import type { SharedValue } from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useOpenAccountOrder } from '../shared/useOpenAccountOrder';
import { AccountHeader } from './AccountHeader';

type LabelKey = 'accountScrollviewHeader' | 'contextMenuSortAccount' | 'contextMenuCreateAccount';

type Props = { scrollSharedValue: SharedValue<number> };

/** The way to the order of the accounts, and to a new one. */
export const OverviewAccountHeader = ({ scrollSharedValue }: Props) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { navigateOverlayRequest } = useAppNavigation();
  return (
    <AccountHeader
      title={labels.accountScrollviewHeader}
      onSortPress={useOpenAccountOrder()}
      sortLabel={labels.contextMenuSortAccount}
      onCreateAccountPress={() => navigateOverlayRequest(SceneProcedures.createAccountScene())}
      createAccountLabel={labels.contextMenuCreateAccount}
      enabledCreateAccount={useSitecoreFeatureFlag(SitecoreFeatureFlagName.BANK_SHOP)}
      scrollSharedValue={scrollSharedValue}
    />
  );
};
