/*
 * Stacks four vector animations on the knob and drives them by shared values instead of letting
 * them play by themselves. The arrow's progress is the drag; the other three share
 * `iconAnimation`, each taking one unit of it in turn. `gestureAnimationVisible` fades between the
 * arrow and that group.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { VectorAnimation } from '~/platform/vectorAnimation/VectorAnimation';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  dragX: SharedValue<number>;
  swipeDistance: number;
  centerAnimatedValue: SharedValue<number>;
  gestureAnimationVisible: SharedValue<number>;
  /**
   * 0 to 1 runs the passage from swipe to pending, 1 to 2 the pending sign, 2 to 3 the success.
   */
  iconAnimation: SharedValue<number>;
};

/** The knob's arrow follows the drag; the other signs follow one another by `iconAnimation`. */
export const SwipeApproveIcons = ({
  dragX,
  swipeDistance,
  centerAnimatedValue,
  gestureAnimationVisible,
  iconAnimation,
}: Props) => {
  const { transferSwipeDark, transferSwipePending, transferPending, transferSuccess } =
    colorScheme.animations.paymentButton;

  // The arrow stops at 0.9 of its animation: half of the swipe gives 0.45, and dragging past the
  // end adds nothing.
  const arrowProgress = useDerivedValue(() =>
    interpolate(dragX.get(), [0, swipeDistance], [0, 0.9], Extrapolation.CLAMP),
  );
  // At exactly 0 this shows its last frame; from 0.01 on it runs from its first frame to its last,
  // and it stays there beyond 1.
  const swipePendingProgress = useDerivedValue(() =>
    interpolate(iconAnimation.get(), [0, 0.01, 1], [1, 0, 1], Extrapolation.CLAMP),
  );
  // At an `iconAnimation` of 1.5 the pending sign is at 0.5, while the success below is still at
  // -0.5, before its start.
  const pendingProgress = useDerivedValue(() => iconAnimation.get() - 1);
  const successProgress = useDerivedValue(() => iconAnimation.get() - 2);

  // Centred, the signs shrink to 0.9 of their size.
  const scaleStyle = useAnimatedStyle(() => ({
    transform: [{ scale: 1 - 0.1 * centerAnimatedValue.get() }],
  }));
  // The two opacities add up to 1, so the arrow gives way exactly as the group appears.
  const arrowStyle = useAnimatedStyle(() => ({ opacity: gestureAnimationVisible.get() }));
  const phasesStyle = useAnimatedStyle(() => ({ opacity: 1 - gestureAnimationVisible.get() }));

  return (
    <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, scaleStyle]}>
      <Animated.View style={[StyleSheet.absoluteFill, arrowStyle]}>
        <VectorAnimation
          source={transferSwipeDark}
          progress={arrowProgress}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, phasesStyle]}>
        <VectorAnimation
          source={transferSwipePending}
          progress={swipePendingProgress}
          style={StyleSheet.absoluteFill}
        />
        <VectorAnimation
          source={transferPending}
          progress={pendingProgress}
          style={StyleSheet.absoluteFill}
        />
        <VectorAnimation
          source={transferSuccess}
          progress={successProgress}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Animated.View>
  );
};
