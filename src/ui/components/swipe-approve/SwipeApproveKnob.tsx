import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { swipeToApproveSuccessButtonId } from '~/core/functionalTestIds';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SwipeApproveIcons } from './SwipeApproveIcons';
import { SWIPE_BUTTON_HEIGHT, SWIPE_CONTAINER_HEIGHT } from './swipeApproveMeasures';
import { useClosePaymentLabel } from './useClosePaymentLabel';

type Props = {
  knobX: SharedValue<number>;
  dragX: SharedValue<number>;
  swipeDistance: number;
  centerAnimatedValue: SharedValue<number>;
  buttonAnimatedValue: SharedValue<number>;
  disabledAnimatedValue: SharedValue<number>;
  gestureAnimationVisible: SharedValue<number>;
  iconAnimation: SharedValue<number>;
  isSuccess: boolean;
  onSuccessPress?: () => unknown;
  onSuccessTouch: () => void;
};

/** What is dragged, what then tells how the submission goes, and what is pressed at its end. */
export const SwipeApproveKnob = ({
  knobX,
  dragX,
  swipeDistance,
  centerAnimatedValue,
  buttonAnimatedValue,
  disabledAnimatedValue,
  gestureAnimationVisible,
  iconAnimation,
  isSuccess,
  onSuccessPress,
  onSuccessTouch,
}: Props) => {
  const pressSuccess = useSinglePress(onSuccessPress && (() => onSuccessPress()));
  const closeLabel = useClosePaymentLabel();

  const knobStyle = useAnimatedStyle(() => ({
    opacity: 1 - buttonAnimatedValue.get(),
    transform: [{ translateX: knobX.get() }],
  }));
  const contentStyle = useAnimatedStyle(() => {
    const disabledValue = disabledAnimatedValue.get();
    return {
      opacity: interpolate(disabledValue, [0, 0.6, 1], [1, 0, 0]),
      transform: [
        { scale: interpolate(disabledValue, [0, 1], [1, 0.2]) },
        { translateX: interpolate(disabledValue, [0, 0.3, 1], [0, 0, -100]) },
      ],
    };
  });
  const discStyle = useAnimatedStyle(() => ({
    opacity: interpolate(centerAnimatedValue.get(), [0, 0.2, 1], [1, 0, 0], Extrapolation.CLAMP),
  }));

  return (
    <Animated.View style={[styles.knob, knobStyle]}>
      <Animated.View style={[StyleSheet.absoluteFill, contentStyle]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: colorScheme.staticColors.white.color },
            discStyle,
          ]}
        />
        <SwipeApproveIcons
          dragX={dragX}
          swipeDistance={swipeDistance}
          centerAnimatedValue={centerAnimatedValue}
          gestureAnimationVisible={gestureAnimationVisible}
          iconAnimation={iconAnimation}
        />
        {isSuccess ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={closeLabel}
            onPressIn={onSuccessTouch}
            onPress={pressSuccess}
            testID={swipeToApproveSuccessButtonId}
            style={StyleSheet.absoluteFill}
          >
            <View />
          </TouchableOpacity>
        ) : null}
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  knob: {
    position: 'absolute',
    top: (SWIPE_CONTAINER_HEIGHT - SWIPE_BUTTON_HEIGHT) / 2,
    left: (SWIPE_CONTAINER_HEIGHT - SWIPE_BUTTON_HEIGHT) / 2,
    width: SWIPE_BUTTON_HEIGHT,
    height: SWIPE_BUTTON_HEIGHT,
    borderRadius: SWIPE_BUTTON_HEIGHT / 2,
    overflow: 'hidden',
  },
});
