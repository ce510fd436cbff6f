/*
 * Draws the white card and its shadow in two pieces, so that the card can seem to grow while
 * nothing in it is laid out again. The upper piece stands still. The lower piece is laid out at
 * the full height and only moves: the shared value slides it up when the card is closed, and a
 * clipping view cuts off what passes the seam between the two.
 */
import { Image, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import shadowBottom from '../../../../../../assets/pictures/adviser-card/card-shadow-bottom.png';
import shadowCenter from '../../../../../../assets/pictures/adviser-card/card-shadow-center.png';
import shadowTop from '../../../../../../assets/pictures/adviser-card/card-shadow-top.png';
import {
  ADVISOR_CARD_HEIGHT_COLLAPSED,
  ADVISOR_CARD_RADIUS,
  ADVISOR_CARD_WIDTH,
} from './advisorCardMeasures';

/**
 * The upper shadow picture starts 20 above the card, so 44 brings it to 24, just where the lower
 * piece begins.
 */
const SHADOW_HEIGHT = 44;
const TOP_HEIGHT = 24;

/** The upper end of the white card, which stays in its place, in front of the rest. */
export const CapsuleTop = () => (
  <View style={styles.top}>
    <Image source={shadowTop} style={[styles.shadowEnd, styles.shadowTop]} />
    <View style={[styles.card, styles.cardTop]} />
  </View>
);

type Props = { height: number; animatedValue: SharedValue<number> };

/** The rest of the white card. It is drawn in full and pulled up behind the upper end. */
export const CapsuleBottom = ({ height, animatedValue }: Props) => {
  // With a height of 400, the layer is shifted by 164 - 400 = -236 at value 0, by -118 at 0.5 and
  // by 0 at 1. The card's lower edge thus travels from 164 to 400.
  const movement = useAnimatedStyle(() => ({
    transform: [
      { translateY: (ADVISOR_CARD_HEIGHT_COLLAPSED - height) * (1 - animatedValue.get()) },
    ],
  }));
  // The clipping view starts at 24 and ends 40 below the full card height, which leaves room for
  // the shadow under the card.
  return (
    <View style={[styles.bottom, { height: height - TOP_HEIGHT + 40 }]}>
      <Animated.View style={[styles.bottomLayer, movement]}>
        <View style={styles.shadowCenter}>
          <Image source={shadowCenter} resizeMode="stretch" style={styles.stretched} />
        </View>
        <Image source={shadowBottom} style={[styles.shadowEnd, styles.shadowBottom]} />
        <View style={[styles.card, styles.cardBottom]} />
      </Animated.View>
    </View>
  );
};

/**
 * The lower layer ends 20 below the card's full height and its white part stops 20 before that,
 * exactly at the card's edge. The white part also reaches 100 above its layer, so no gap opens at
 * the seam.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, width: ADVISOR_CARD_WIDTH, height: SHADOW_HEIGHT },
  shadowEnd: { position: 'absolute', left: 0, width: ADVISOR_CARD_WIDTH, height: SHADOW_HEIGHT },
  shadowTop: { top: -20 },
  shadowBottom: { bottom: 0 },
  shadowCenter: {
    position: 'absolute',
    top: 0,
    bottom: SHADOW_HEIGHT,
    left: 0,
    width: ADVISOR_CARD_WIDTH,
  },
  stretched: { width: '100%', height: '100%' },
  card: {
    position: 'absolute',
    left: 20,
    right: 20,
    backgroundColor: colorScheme.staticColors.white.color,
  },
  cardTop: {
    top: 0,
    // A little more than its own part, or a line shows where the two meet.
    height: TOP_HEIGHT + 2,
    borderTopLeftRadius: ADVISOR_CARD_RADIUS,
    borderTopRightRadius: ADVISOR_CARD_RADIUS,
  },
  cardBottom: {
    top: -100,
    bottom: 20,
    borderBottomLeftRadius: ADVISOR_CARD_RADIUS,
    borderBottomRightRadius: ADVISOR_CARD_RADIUS,
  },
  bottom: {
    position: 'absolute',
    top: TOP_HEIGHT,
    left: 0,
    width: ADVISOR_CARD_WIDTH,
    overflow: 'hidden',
  },
  bottomLayer: { position: 'absolute', top: -20, bottom: 20, left: 0, right: 0 },
});
