import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { useArrivingLayer } from '~/ui/components/layout/useArrivingLayer';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { swipeApproveState: SwipeApproveState; children?: ReactNode };

/** Covers a form while it is submitted, and brings up the receipt when that has succeeded. */
export const ReceiptAnimatedContainer = ({ swipeApproveState, children }: Props) => {
  const isShown =
    swipeApproveState !== SwipeApproveState.SWIPE_IDLE &&
    swipeApproveState !== SwipeApproveState.UNDETERMINED;
  const isSuccess = swipeApproveState === SwipeApproveState.SUCCESS;
  const backdrop = useSharedValue(0);
  const rise = useSharedValue(0);

  useEffect(() => {
    backdrop.set(withTiming(isShown ? 1 : 0, { duration: 500 }));
  }, [backdrop, isShown]);
  useEffect(() => {
    rise.set(withSpring(isSuccess ? 1 : 0, springConfig({ damping: 500 })));
  }, [rise, isSuccess]);

  const backdropStyle = useAnimatedStyle(() => ({ opacity: backdrop.get() }));
  const receiptStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: displayHeight * (1 - rise.get()) }],
  }));
  return (
    <Animated.View
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[
        styles.backdrop,
        { backgroundColor: colorScheme.mutedColors.mute1.bg.color },
        backdropStyle,
      ]}
    >
      <Animated.View {...useArrivingLayer(!isSuccess)} style={[styles.receipt, receiptStyle]}>
        {children}
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // A browser would scroll to a receipt that waits below the screen.
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  receipt: { flex: 1 },
});
