import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PaymentCard } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { usePaymentCardsForAgreements } from '~/ui/scenes/cards/shared/usePaymentCardsForAgreements';
import { CardsView } from './CardsView';
import { SuccessView } from './SuccessView';
import { isEligibleCard } from './shared/isEligibleCard';
import { useAddCardToApplePay } from './useAddCardToApplePay';

const ApplePaySplashScreen = () => {
  const { paymentCards, isLoading, error } = usePaymentCardsForAgreements();
  const { addCardToApplePay, loading } = useAddCardToApplePay();
  const [hasSucceeded, setHasSucceeded] = useState(false);
  useErrorHandler(error);

  const addCard = async (card: PaymentCard) => {
    if (await addCardToApplePay(card)) {
      setHasSucceeded(true);
    }
  };

  return (
    <SceneBackground headerBorder={false}>
      <LoadView loading={isLoading || loading}>
        <View style={styles.fill}>
          <FadeGroup show={hasSucceeded} style={styles.layer}>
            <SuccessView onClose={() => setHasSucceeded(false)} />
          </FadeGroup>
          <FadeGroup show={!hasSucceeded} style={styles.layer}>
            <CardsView cards={paymentCards.filter(isEligibleCard)} onAddToWallet={addCard} />
          </FadeGroup>
        </View>
      </LoadView>
    </SceneBackground>
  );
};

/** Invites the customer to pay by phone. */
export const ApplePaySplashScreenScene = sceneConnect(ApplePaySplashScreen, {
  sceneType: SceneType.APPLE_PAY_SPLASH_SCREEN,
});

const styles = StyleSheet.create({ fill: { flex: 1 }, layer: StyleSheet.absoluteFill });
