import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AppWalletType, PaymentCardStatus, PaymentCardType } from '~/api/types/cards';
import { CardPlastTypeMock } from '~/mocks/stubs/cards/CardPlastTypeMock';
import { paymentCardStub } from '~/mocks/stubs/cards/paymentCards';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentCardCarousel } from '~/ui/scenes/cards/shared/PaymentCardCarousel';
import { PaymentCardItem } from '~/ui/scenes/cards/shared/PaymentCardItem';
import { PaymentCardListItem } from '~/ui/scenes/cards/shared/PaymentCardListItem';
import { PaymentCardWalletCarousel } from '~/ui/scenes/cards/shared/PaymentCardWalletCarousel';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';

const { APPLE_PAY, GOOGLE_PAY } = AppWalletType;
const { DEBIT, CREDIT } = PaymentCardType;

const statusLabels = {
  cardIsActive: 'Active',
  cardIsBlocked: 'Blocked',
  cardIsCancelled: 'Cancelled',
  cardIsDeleted: 'Deleted',
  cardIsOrdered: 'Ordered',
  cardIsReceived: 'Received',
  cardIsProduced: 'Produced',
};
const texts = { statusLabels, expiresLabel: 'Expires end' };

const paymentCards = [
  {
    type: DEBIT,
    enrollments: [APPLE_PAY],
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_DARK,
  },
  {
    type: DEBIT,
    enrollments: [APPLE_PAY, GOOGLE_PAY],
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT,
  },
  { type: CREDIT, enrollments: [], cardPlastType: CardPlastTypeMock.MOCK_REF_MASTER },
  {
    type: CREDIT,
    enrollments: [],
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT_NO_CHIP,
    status: PaymentCardStatus.BLOCKED,
  },
  {
    type: CREDIT,
    enrollments: [],
    cardPlastType: 'unknown',
    status: PaymentCardStatus.CANCELLED,
  },
  {
    type: CREDIT,
    enrollments: [],
    cardPlastType: 'unknown',
    status: PaymentCardStatus.PRODUCED,
  },
].map((card, index) => paymentCardStub({ ...card, cardCombinedKey: `${index}` }));

export const UICatalogPaymentCards = () => {
  const scrollValue = useSharedValue(0);
  const deck = { paymentCards: paymentCards.slice(0, 5), viewerWidth: displayWidth, scrollValue };
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        <PaymentCardCarousel
          {...deck}
          {...texts}
          backgroundColor={colorScheme.mutedColors.mute1.bg.color}
          onCardPress={doNothing}
        />
        <PaymentCardWalletCarousel {...deck} />
        {paymentCards.map((card) => (
          <PaymentCardListItem
            key={card.cardCombinedKey}
            paymentCard={card}
            paymentCardStatusLabels={statusLabels}
            expiresLabel={texts.expiresLabel}
            onPress={doNothing}
          />
        ))}
        <View style={styles.cards}>
          {paymentCards.map((card) => (
            <PaymentCardItem key={card.cardCombinedKey} paymentCard={card} {...texts} />
          ))}
        </View>
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({ cards: { alignItems: 'center', gap: 20, paddingVertical: 20 } });
