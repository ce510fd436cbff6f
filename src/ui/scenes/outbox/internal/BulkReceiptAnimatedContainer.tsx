import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  /** How far the response is there, from `PaymentApproveContainer`. */
  containerAnimatedValue: SharedValue<number>;
  children?: ReactNode;
};

/** Rises with the receipt over what was approved. */
export const BulkReceiptAnimatedContainer = ({ containerAnimatedValue, children }: Props) => {
  const fade = useAnimatedStyle(() => ({ opacity: containerAnimatedValue.get() }));
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: displayHeight * (1 - containerAnimatedValue.get()) }],
  }));
  return (
    <Animated.View
      style={[styles.cover, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }, fade]}
    >
      <Animated.View style={[styles.content, rise]}>{children}</Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // A browser would scroll to a receipt that waits below the screen.
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  content: { flex: 1 },
});
