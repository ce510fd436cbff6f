import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptics } from '~/platform/haptics/haptics';
import { SWIPE_CONTAINER_HEIGHT, SWIPE_CONTAINER_MARGIN } from './swipeApproveMeasures';

type Props = {
  label: string;
  slideX: number;
  slideWidth: number;
  swipeDistance: number;
  dragX: SharedValue<number>;
  canSwipe: boolean;
  disabled: boolean;
  onSwipeComplete: () => unknown;
};

/** Phones draw a button in the bar's place while a screen reader is on. Browsers don't tell. */
const hasKeyboardButton = Platform.OS === 'web';

/** The track over the pill, on which the knob is dragged to its end. */
export const NSwipeApproveBar = ({
  label,
  slideX,
  slideWidth,
  swipeDistance,
  dragX,
  canSwipe,
  disabled,
  onSwipeComplete,
}: Props) => {
  const release = (travel: number) => {
    // The form has moved on meanwhile, and the knob with it.
    if (!canSwipe) {
      return;
    }
    if (disabled || travel < swipeDistance) {
      dragX.set(withTiming(0, { duration: 400 }));
      return;
    }
    haptics.trigger('impactHeavy');
    onSwipeComplete();
  };

  const pan = usePanGesture({
    enabled: canSwipe && !disabled,
    // The knob stays under the finger from its first point on.
    minDistance: 0,
    onUpdate: ({ translationX }) => {
      dragX.set(translationX);
    },
    onDeactivate: ({ translationX }) => {
      scheduleOnRN(release, translationX);
    },
  });

  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.min(Math.max(dragX.get(), 0), swipeDistance) }],
  }));

  return (
    <View
      style={[styles.track, { left: slideX, width: slideWidth }, !canSwipe && styles.untouchable]}
    >
      <GestureDetector gesture={pan}>
        <Animated.View testID="swipeToApproveHandle" style={[styles.handle, position]} />
      </GestureDetector>
      {hasKeyboardButton && canSwipe && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={label}
          disabled={disabled}
          onPress={onSwipeComplete}
          style={styles.keyboardButton}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { position: 'absolute', top: SWIPE_CONTAINER_MARGIN, height: SWIPE_CONTAINER_HEIGHT },
  untouchable: { pointerEvents: 'none' },
  // A finger has to swipe: its touches go to what lies beneath.
  keyboardButton: {
    ...StyleSheet.absoluteFill,
    borderRadius: SWIPE_CONTAINER_HEIGHT / 2,
    pointerEvents: 'none',
  },
  handle: { width: SWIPE_CONTAINER_HEIGHT, height: SWIPE_CONTAINER_HEIGHT },
});
