import { ScrollView, StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { PaymentCardListItem } from '../shared/PaymentCardListItem';
import { usePaymentCardStatusLabels } from '../shared/paymentCardTexts';
import { usePaymentCardsForAgreements } from '../shared/usePaymentCardsForAgreements';
import { NoPaymentCards } from './NoPaymentCards';

const PaymentCardsOverview = () => {
  const { labels } = useLabelProvider<'expiresLabel'>(SceneType.PAYMENT_CARD_DETAILS);
  const statusLabels = usePaymentCardStatusLabels();
  const { paymentCards, isLoading, error } = usePaymentCardsForAgreements();
  const { navigateRequest } = useAppNavigation();
  const placeholder = error ? <FailedSceneView error={error} /> : <NoPaymentCards />;
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading}>
        {paymentCards.length > 0 ? (
          <ScrollView contentContainerStyle={styles.cards}>
            {paymentCards.map((card) => (
              <PaymentCardListItem
                key={card.cardCombinedKey}
                paymentCard={card}
                paymentCardStatusLabels={statusLabels}
                expiresLabel={labels.expiresLabel}
                onPress={() =>
                  navigateRequest(
                    MutedSceneProcedures.paymentCardDetailsScene({
                      cardCombinedKey: card.cardCombinedKey,
                    }),
                  )
                }
              />
            ))}
          </ScrollView>
        ) : (
          placeholder
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** All cards of whom the customer acts for. */
export const PaymentCardsOverviewScene = sceneConnect(PaymentCardsOverview, {
  sceneType: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
});

const styles = StyleSheet.create({
  // The last row scrolls clear of the quick-access button.
  cards: { paddingBottom: 90 },
});
