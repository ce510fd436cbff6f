import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BankIdCard } from '../BankIdCard';
import type { BankIdLabels } from '../bankIdLabels';

/** For customers whose BankID comes from elsewhere, or who have none. */
export const BankIdNorwayOrderView = () => {
  const { labels } = useLabelProvider<BankIdLabels>();
  const { navigateOverlayRequest } = useAppNavigation();
  const canOrder = useSitecoreFeatureFlag(SitecoreFeatureFlagName.BANK_ID_ADMINITRATION_ORDER);
  return canOrder ? (
    <BankIdCard
      title={labels.noBankIdInBankCardTitle}
      body={labels.noBankIdInBankCardBody}
      buttonText={labels.noBankIdInBankCardButtonText}
      onPress={() => navigateOverlayRequest(SceneProcedures.bankIdNorwayContactInformationScene())}
    />
  ) : (
    <BankIdCard
      title={labels.noBankIdInBankCardTitle}
      body={labels.noBankIdInBankCardOrderFeatureDisabledBody}
    />
  );
};
