import { StyleSheet, View } from 'react-native';
import type { Advisor } from '~/api/types/messages';
import { useAvailableAgreements } from '~/core/accountHolders/useAvailableAgreements';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { linking } from '~/platform/linking/linking';
import { BadgeButton } from '~/ui/components/badges/BadgeButton';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { getAdvisorSelectOptionValue } from '~/ui/scenes/communication/shared/getAdvisorSelectOptionValue';

type Props = { advisor: Advisor; messageAction: string; phoneCallAction: string };

/** The ways to reach an adviser. */
export const AdvisorActions = ({ advisor, messageAction, phoneCallAction }: Props) => {
  const { advisorKey, agreementCombinedKey, phone } = advisor;
  const hasMessages = useSitecoreFeatureFlag(SitecoreFeatureFlagName.COMMUNICATION);
  // One's own adviser may serve an agreement for which the customer isn't acting now.
  const canWrite = useAvailableAgreements().some(
    ({ selfServiceAgreement }) => selfServiceAgreement === agreementCombinedKey,
  );
  const { navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();

  const writeMessage = () =>
    navigateOverlayRequest(
      SceneProcedures.communicationCreateThreadFormScene({
        senderAgreementCombinedKey: agreementCombinedKey,
        initialAdvisorSelectOptionKey: getAdvisorSelectOptionValue(
          advisorKey,
          agreementCombinedKey,
        ),
      }),
    );
  const callAdvisor = () =>
    linking
      .openUrl(`tel:${phone}`)
      .catch((error: unknown) => dispatchError(error, NO_ACTION_ERROR_CONFIG));

  return (
    <View style={styles.row}>
      {hasMessages && canWrite && (
        <BadgeButton title={messageAction} onPress={writeMessage}>
          <BadgeIcon size="small" icon80Name="message" />
        </BadgeButton>
      )}
      {phone ? (
        <BadgeButton title={phoneCallAction} onPress={callAdvisor}>
          <BadgeIcon size="small" icon80Name="phone" />
        </BadgeButton>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
