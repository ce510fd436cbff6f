import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import type { PaymentCard } from '~/api/types/cards';
import { CardDeck, type CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { getDeckItemPlace } from '~/ui/components/carousel/deckMotion';
import { PAYMENT_CARD_HEIGHT } from './PaymentCardItem';
import { PaymentCardItemWrapper } from './PaymentCardItemWrapper';
import type { PaymentCardStatusLabels } from './paymentCardTexts';

type ItemProps = {
  children: ReactNode;
  index: number;
  width: number;
  /** Of the deck, counted in cards. */
  position: SharedValue<number>;
  backgroundColor: string;
};

const ItemContainer = ({ children, index, width, position, backgroundColor }: ItemProps) => {
  const place = useAnimatedStyle(() => {
    const { translateX, scale } = getDeckItemPlace(position.get(), index, width);
    return { transform: [{ translateX }, { scale }] };
  });
  const veil = useAnimatedStyle(() => ({
    opacity: getDeckItemPlace(position.get(), index, width).veil,
  }));
  return (
    <Animated.View
      shouldRasterizeIOS
      renderToHardwareTextureAndroid
      style={[styles.item, { width }, place]}
    >
      {children}
      <Animated.View style={[styles.veil, { backgroundColor }, veil]} />
    </Animated.View>
  );
};

type Props = {
  ref?: Ref<CardDeckHandle>;
  paymentCards: readonly PaymentCard[];
  statusLabels: PaymentCardStatusLabels;
  expiresLabel: string;
  viewerWidth: number;
  /** Receives the horizontal offset. */
  scrollValue: SharedValue<number>;
  /** Of the surface behind the deck. */
  backgroundColor: string;
  /** Called with the card in front when a scroll has come to rest. */
  onScrollToIndex?: (index: number) => void;
  onCardPress?: (paymentCard: PaymentCard) => void;
  disabled?: boolean;
};

/** The customer's cards, one in front and the next ones behind it. */
export const PaymentCardCarousel = ({
  paymentCards,
  statusLabels,
  expiresLabel,
  backgroundColor,
  onCardPress,
  ref,
  ...deckProps
}: Props) => {
  const { viewerWidth, scrollValue } = deckProps;
  const position = useDerivedValue(() => scrollValue.get() / viewerWidth);
  return (
    <CardDeck {...deckProps} ref={ref}>
      {paymentCards.map((card, index) => {
        const drawing = (
          <PaymentCardItemWrapper
            paymentCard={card}
            statusLabels={statusLabels}
            expiresLabel={expiresLabel}
          />
        );
        return (
          <ItemContainer
            key={card.cardCombinedKey}
            index={index}
            width={viewerWidth}
            position={position}
            backgroundColor={backgroundColor}
          >
            {onCardPress ? (
              <Pressable accessibilityRole="button" onPress={() => onCardPress(card)}>
                {drawing}
              </Pressable>
            ) : (
              drawing
            )}
          </ItemContainer>
        );
      })}
    </CardDeck>
  );
};

const styles = StyleSheet.create({
  item: {
    height: PAYMENT_CARD_HEIGHT + 13,
    paddingTop: 3,
    paddingBottom: 10,
    alignItems: 'center',
  },
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
