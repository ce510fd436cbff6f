import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { type PaymentCard, PaymentCardStatus } from '~/api/types/cards';
import { getDeckCaptionPlace } from '~/ui/components/carousel/deckMotion';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { PAYMENT_CARD_WIDTH } from './PaymentCardItem';
import { getPaymentCardStatusLabel, type PaymentCardStatusLabels } from './paymentCardTexts';

type ItemProps = { text: string; index: number; width: number; position: SharedValue<number> };

const StatusContainer = ({ text, index, width, position }: ItemProps) => {
  const visibility = useAnimatedStyle(() => ({
    opacity: getDeckCaptionPlace(position.get(), index, width).opacity,
  }));
  return (
    <Animated.View
      shouldRasterizeIOS
      style={[
        StyleSheet.absoluteFill,
        styles.item,
        { paddingLeft: (width - PAYMENT_CARD_WIDTH) / 2 + 20 },
        visibility,
      ]}
    >
      <TextPlain text={text} fontSize={13} />
    </Animated.View>
  );
};

type Props = {
  paymentCards: readonly PaymentCard[];
  viewerWidth: number;
  /** The deck's horizontal offset. */
  scrollValue: SharedValue<number>;
  statusLabels: PaymentCardStatusLabels;
};

/** Says what is the matter with the card in front, if it can't be used. */
export const PaymentCardStatusCarousel = ({
  paymentCards,
  viewerWidth,
  scrollValue,
  statusLabels,
}: Props) => {
  const position = useDerivedValue(() => scrollValue.get() / viewerWidth);
  return (
    <View style={[styles.strip, { width: viewerWidth }]}>
      {paymentCards.map(({ cardCombinedKey, status }, index) =>
        status === PaymentCardStatus.GIVEN ? null : (
          <StatusContainer
            key={cardCombinedKey}
            text={getPaymentCardStatusLabel(status, statusLabels)}
            index={index}
            width={viewerWidth}
            position={position}
          />
        ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: -10, left: 0, height: 40, pointerEvents: 'none' },
  item: { justifyContent: 'center' },
});
