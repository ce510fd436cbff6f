import { TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';
import { customerSettingsSelector } from '~/app/customerSettings/customerSettingsReducer';
import { haptics } from '~/app/platform/haptics/haptics';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { SceneType } from '~/ui/navigation5/SceneType';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { AccountHolderBadge } from './AccountHolderBadge';

/** Shows whom the customer acts for, and opens the choice. */
export const CompanySelectorBadgeButton = () => {
  const { navigateOverlayRequest } = useAppNavigation();
  const { selectedAccountHolders } = useSelector(customerSettingsSelector.customerSettings);
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.COMPANY_SELECTOR);
  const openCompanySelector = useSinglePress(() => {
    haptics.trigger('impactLight');
    navigateOverlayRequest(SceneProcedures.companySelectorScene());
  });
  const [holder] = selectedAccountHolders;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={labels.sceneTitle}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      onPress={openCompanySelector}
    >
      {holder && <AccountHolderBadge holder={holder} size="tiny" />}
    </TouchableOpacity>
  );
};
