import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import type { PaymentCard } from '~/api/types/cards';
import { getDeckCaptionPlace } from '~/ui/components/carousel/deckMotion';

type ItemProps = {
  children: ReactNode;
  index: number;
  width: number;
  /** Of the deck, counted in cards. */
  position: SharedValue<number>;
};

const SlideContainer = ({ children, index, width, position }: ItemProps) => {
  const place = useAnimatedStyle(() => {
    const { translateX, scale, opacity } = getDeckCaptionPlace(position.get(), index, width);
    return { opacity, transform: [{ translateX }, { scale }] };
  });
  return (
    <Animated.View shouldRasterizeIOS style={[StyleSheet.absoluteFill, styles.item, place]}>
      {children}
    </Animated.View>
  );
};

type Props = {
  paymentCards: readonly PaymentCard[];
  viewerWidth: number;
  /** The deck's horizontal offset. */
  scrollValue: SharedValue<number>;
  height: number;
  renderItem: (paymentCard: PaymentCard, index: number) => ReactNode;
};

/** Shows something of the card in front, and changes it while the deck moves. */
export const PaymentCardSlider = ({
  paymentCards,
  viewerWidth,
  scrollValue,
  height,
  renderItem,
}: Props) => {
  const position = useDerivedValue(() => scrollValue.get() / viewerWidth);
  return (
    <View style={[styles.strip, { width: viewerWidth, height }]}>
      {paymentCards.map((card, index) => (
        <SlideContainer
          key={card.cardCombinedKey}
          index={index}
          width={viewerWidth}
          position={position}
        >
          {renderItem(card, index)}
        </SlideContainer>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { pointerEvents: 'none' },
  item: { alignItems: 'center', justifyContent: 'center' },
});
