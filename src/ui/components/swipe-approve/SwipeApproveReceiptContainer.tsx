import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { useArrivingLayer } from '~/ui/components/layout/useArrivingLayer';
import { receiptSpring } from './receiptSpring';
import { SwipeApproveState } from './SwipeApproveState';

type Props = { children?: ReactNode; swipeApproveState: SwipeApproveState };

/** The receipt of a scene; it comes down when the submission has succeeded. */
export const SwipeApproveReceiptContainer = ({ children, swipeApproveState }: Props) => {
  const isShown = swipeApproveState === SwipeApproveState.SUCCESS;
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withSpring(isShown ? 1 : 0, receiptSpring));
  }, [progress, isShown]);

  const receiptStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: -displayHeight * (1 - progress.get()) }],
  }));

  return (
    <View {...useArrivingLayer(!isShown)} style={styles.container}>
      <Animated.View style={[StyleSheet.absoluteFill, receiptStyle]}>{children}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
