import type { SharedValue } from 'react-native-reanimated';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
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
