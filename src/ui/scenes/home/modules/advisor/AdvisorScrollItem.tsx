import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getDeckItemPlace } from '~/ui/components/carousel/deckMotion';
import { ADVISOR_CARD_HEIGHT_COLLAPSED } from './advisorCardMeasures';

type Props = {
  children: ReactNode;
  width: number;
  /** The deck's position, counted in cards. */
  scrollValue: SharedValue<number>;
  index: number;
  openheight: number;
  openAnimatedValue: SharedValue<number>;
  backgroundColor: string;
};

/** Places a card in the deck, and pales it while it waits behind others. */
export const AdvisorScrollItem = ({
  children,
  width,
  scrollValue,
  index,
  openheight,
  openAnimatedValue,
  backgroundColor,
}: Props) => {
  // From the middle of an open card to that of a closed one, both hanging from the same top.
  const rise = (ADVISOR_CARD_HEIGHT_COLLAPSED - openheight) / 2;
  const place = useAnimatedStyle(() => {
    const { translateX, scale } = getDeckItemPlace(scrollValue.get(), index, width);
    return { transform: [{ translateX }, { translateY: rise * (1 - scale) }, { scale }] };
  });
  const veil = useAnimatedStyle(() => {
    const openValue = openAnimatedValue.get();
    return {
      opacity: getDeckItemPlace(scrollValue.get(), index, width).veil,
      transform: [
        { translateY: rise * (1 - openValue) },
        { scaleY: interpolate(openValue, [0, 1], [ADVISOR_CARD_HEIGHT_COLLAPSED / openheight, 1]) },
      ],
    };
  });
  return (
    <Animated.View
      shouldRasterizeIOS
      renderToHardwareTextureAndroid
      style={[styles.item, { width, height: openheight + 13 }, place]}
    >
      {children}
      <Animated.View style={[styles.veil, { height: openheight, backgroundColor }, veil]} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  item: { paddingTop: 3, paddingBottom: 10, alignItems: 'center' },
  veil: { position: 'absolute', top: 3, left: 0, right: 0, pointerEvents: 'none' },
});
