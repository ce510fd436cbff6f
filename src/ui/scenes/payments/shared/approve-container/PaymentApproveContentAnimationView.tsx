import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { contentEnterTranslateY, contentLeaveTranslateY } from './approveMotion';

type Props = {
  sceneEnteringAnimation: SharedValue<number>;
  contentAnimation: SharedValue<number>;
  children?: ReactNode;
};

/** What is approved: it rises into its place, and out of view for the response. */
export const PaymentApproveContentAnimationView = ({
  sceneEnteringAnimation,
  contentAnimation,
  children,
}: Props) => {
  const entering = useAnimatedStyle(() => ({
    opacity: sceneEnteringAnimation.get(),
    transform: [{ translateY: contentEnterTranslateY(sceneEnteringAnimation) }],
  }));
  const leaving = useAnimatedStyle(() => ({
    opacity: contentAnimation.get(),
    transform: [{ translateY: contentLeaveTranslateY(contentAnimation) }],
  }));
  return (
    <Animated.View style={[styles.fill, entering]}>
      <Animated.View style={[styles.fill, leaving]}>{children}</Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
