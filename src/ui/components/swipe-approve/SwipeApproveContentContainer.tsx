/*
 * Shows the form and slides a sheet in the scene's own colour over it while the state is pending
 * or a success. Any other state takes the sheet away again, so a form that returns to idle
 * reappears with its children still mounted.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { receiptSpring } from './receiptSpring';
import { SwipeApproveState } from './SwipeApproveState';

type Props = {
  children?: ReactNode;
  swipeApproveState: SwipeApproveState;
  /** The background of the surrounding scene. */
  backgroundColor: string;
};

/** The form of a scene, covered while it is submitted and when it has been. */
export const SwipeApproveContentContainer = ({
  children,
  swipeApproveState,
  backgroundColor,
}: Props) => {
  const isCovered =
    swipeApproveState === SwipeApproveState.PENDING ||
    swipeApproveState === SwipeApproveState.SUCCESS;
  // Starts uncovered, so even a form mounted as pending sees the sheet come in.
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withSpring(isCovered ? 1 : 0, receiptSpring));
  }, [progress, isCovered]);

  // Halfway the sheet is half opaque and 50 above its place; at 1 it covers the form exactly.
  const coverStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: -100 * (1 - progress.get()) }],
  }));

  return (
    <View {...useHiddenLayer(isCovered)} style={[styles.container, { backgroundColor }]}>
      {children}
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { backgroundColor }, coverStyle]}
      />
    </View>
  );
};

/**
 * Clips the sheet while it stands above the form.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
});
