/*
 * Ties a header to the card transition of the stack through two nested views: the outer one
 * follows the arrival of its own screen, the inner one that of the screen put on top. Going back
 * runs the same progress in reverse. The values come from `useCardAnimation`, so they need React
 * Native's own `Animated` and not Reanimated.
 */
import { useCardAnimation } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SEARCH_HEADER_Z_INDEX } from './searchMeasures';

type Props = {
  height: number;
  /** In place of a line at the bottom. */
  withRoundedCorners?: boolean;
  /** Of the line. */
  color?: string;
  children?: ReactNode;
};

/**
 * Holds the styles at their end values should a progress overshoot 0 or 1.
 */
const clamped = { extrapolate: 'clamp' } as const;

/** Lets a header that belongs to a screen move as if it belonged to the navigator. */
export const SearchNavigationAnimation = ({
  height,
  withRoundedCorners = false,
  color = colorScheme.foregroundColors.dark.shade1,
  children,
}: Props) => {
  const { width } = useWindowDimensions();
  const { current, next } = useCardAnimation();
  // Cancels the movement of a card that slides in from the right: at 0.25 such a card is 0.75 of
  // the width too far right, and the header as much to the left within it.
  const appearing = {
    opacity: current.progress.interpolate({
      inputRange: [0, 0.5, 1],
      outputRange: [0, 0.1, 1],
      ...clamped,
    }),
    transform: [
      {
        translateX: current.progress.interpolate({
          inputRange: [0, 1],
          outputRange: [-width, 0],
          ...clamped,
        }),
      },
    ],
  };
  // `next` is undefined while no screen lies on top; the content then gets no extra style.
  const leaving = next && {
    opacity: next.progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0], ...clamped }),
    transform: [
      {
        translateX: next.progress.interpolate({
          inputRange: [0, 1],
          outputRange: [0, 0.3 * width],
          ...clamped,
        }),
      },
    ],
  };
  return (
    <Animated.View
      style={[
        styles.frame,
        { height },
        !withRoundedCorners && { borderBottomWidth: 1, borderColor: color },
        appearing,
      ]}
    >
      <Animated.View style={[styles.content, leaving]}>{children}</Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  frame: { zIndex: SEARCH_HEADER_Z_INDEX, pointerEvents: 'box-none' },
  content: { flex: 1, pointerEvents: 'box-none' },
});
