import { TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { haptics } from '~/platform/haptics/haptics';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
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
