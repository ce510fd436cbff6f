import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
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
