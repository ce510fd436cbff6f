/*
 * Draws a bar at the bottom of its container and moves it up along with the keyboard. The shared
 * value that runs from 0 to 1 becomes an upward shift, from the resting height to the keyboard's
 * height. The bar is made taller and placed lower by that same resting height, so its colour also
 * fills the strip under the buttons.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BUTTON_HEIGHT_LARGE } from '~/ui/components/buttons/Button';
import { useRoomBelow } from '~/ui/components/scene/roomBelow';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { KeyboardAnimationProps } from './KeyboardAnimation';

const HEIGHT = 68;
const SPACE_BELOW_BUTTON = (HEIGHT - BUTTON_HEIGHT_LARGE) / 2;

type Props = {
  children?: ReactNode;
  keyboardAnimationProps: KeyboardAnimationProps;
  colorPairBrandVariation?: ColorPair;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A bar for a submit button. It rides on the keyboard. */
export const KeyboardAccessoryView = ({
  children,
  keyboardAnimationProps: { keyboardAnimation, keyboardEndHeight },
  colorPairBrandVariation = colorScheme.mutedColors.mute2,
  backgroundColor = colorPairBrandVariation.bg.color,
  style,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const roomBelow = useRoomBelow();
  // The space below the button already covers part of the safe area, so only the rest is added.
  const restingHeight = bottom > 0 ? bottom - SPACE_BELOW_BUTTON : 0;
  // With a resting height of 24 the bar is 92 high and starts 24 too low; at 0 it is lifted by 24,
  // and at 1 with a keyboard of 300 by 300, which leaves 24 behind the keyboard.
  const position = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: -interpolate(
          keyboardAnimation.get(),
          [0, 1],
          [restingHeight, keyboardEndHeight],
        ),
      },
    ],
  }));
  // Its colour goes on below the buttons, down to the edge.
  const place = { height: HEIGHT + restingHeight, bottom: -restingHeight - roomBelow };
  // `position` comes last, so a transform in the caller's `style` cannot replace the movement.
  return (
    <Animated.View style={[styles.bar, place, { backgroundColor }, style, position]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, paddingTop: 11 },
});
