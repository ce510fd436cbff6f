import { StyleSheet, View } from 'react-native';
import { type PaymentCard, PaymentCardStatus } from '~/api/types/cards';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BadgeButton } from '~/ui/components/badges/BadgeButton';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { userCanViewPin } from '../pin/userCanViewPin';
import { useBlockPaymentCard } from './useBlockPaymentCard';

/** What the customer can do with a card. */
export const PaymentCardButtons = ({ paymentCard }: { paymentCard: PaymentCard }) => {
  const { labels } = useLabelProvider<'blockCardLabel' | 'seePinLabel' | 'reorderCardLabel'>();
  const hasPins = useSitecoreFeatureFlag(SitecoreFeatureFlagName.RETRIEVE_CARD_PIN);
  const hasReorders = useSitecoreFeatureFlag(SitecoreFeatureFlagName.REORDER_CARD);
  const blockCard = useBlockPaymentCard();
  const { navigateRequest } = useAppNavigation();
  const { cardCombinedKey, status, cardPermissions, canReOrderCard } = paymentCard;
  const canViewPin = userCanViewPin(paymentCard);
  return (
    <View style={styles.buttons}>
      <BadgeButton
        title={labels.blockCardLabel}
        disabled={status !== PaymentCardStatus.GIVEN || !cardPermissions.blockAllowed}
        onPress={() => blockCard({ cardCombinedKey })}
      >
        <BadgeIcon size="small" icon80Name="stop" color={colorScheme.spotColors.red.color} />
      </BadgeButton>
      {hasPins && (
        <BadgeButton
          title={labels.seePinLabel}
          disabled={!canViewPin}
          onPress={() =>
            navigateRequest(MutedSceneProcedures.getPaymentCardPinScene({ cardCombinedKey }))
          }
        >
          <BadgeIcon size="small" icon80Name="keyboard" />
        </BadgeButton>
      )}
      {hasReorders && (
        <BadgeButton
          title={labels.reorderCardLabel}
          disabled={!canReOrderCard || !canViewPin}
          onPress={() =>
            navigateRequest(MutedSceneProcedures.reorderCardScene({ cardCombinedKey }))
          }
        >
          <BadgeIcon size="small" icon80Name="circleArrowCard" />
        </BadgeButton>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', marginVertical: 24 },
});
