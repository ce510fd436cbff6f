import type { ReactNode } from 'react';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { cancelPress } from '~/platform/press/cancelPress';
import { springConfig } from '~/ui/components/animation/springConfig';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { fliesOut } from './fliesOut';

const spring = springConfig({ damping: 400, stiffness: 500, mass: 3 });
const bouncingSpring = springConfig({ damping: 30, stiffness: 500, mass: 3 });
/** In degrees, when the card has moved by the width of the screen. */
const TILT = platformSelect({ ios: 20, android: 2, web: 2 });

type Props = {
  enabled: boolean;
  /** Called as soon as the card is let go. */
  onDismiss: () => void;
  /** Called when it has left the screen. */
  allowRemove: () => void;
  /** Draws the card, which can follow its horizontal way. */
  children: (translateX: Readonly<SharedValue<number>>) => ReactNode;
};

/** A card that is removed by swiping it to the left. */
export const NotificationSwipeItem = ({ enabled, onDismiss, allowRemove, children }: Props) => {
  const touchX = useSharedValue(0);
  const touchY = useSharedValue(0);

  const gesture = usePanGesture({
    // @ts-expect-error Only the detector's types know it.
    touchAction: 'pan-y',
    enabled,
    activeOffsetX: [-40, 40],
    onUpdate: ({ translationX, translationY }) => {
      touchX.set(translationX);
      touchY.set(translationY);
    },
    onDeactivate: ({ translationX, velocityX, canceled }) => {
      scheduleOnRN(cancelPress);
      if (!canceled && fliesOut(translationX, velocityX, displayWidth)) {
        scheduleOnRN(onDismiss);
        touchX.set(
          withSpring(-(displayWidth + 100), { ...spring, velocity: velocityX }, () => {
            scheduleOnRN(allowRemove);
          }),
        );
      } else {
        touchX.set(withSpring(0, spring));
        touchY.set(withSpring(0, bouncingSpring));
      }
    },
  });

  const translateX = useDerivedValue(() => interpolate(touchX.get(), [-1, 0, 1], [-1, 0, 0.2]));
  const move = useAnimatedStyle(() => ({
    transform: [
      { translateX: translateX.get() },
      { translateY: touchY.get() / 10 },
      {
        rotate: `${interpolate(touchX.get(), [-displayWidth, 0, displayWidth], [-TILT, 0, 2])}deg`,
      },
    ],
  }));
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={move}>{children(translateX)}</Animated.View>
    </GestureDetector>
  );
};
