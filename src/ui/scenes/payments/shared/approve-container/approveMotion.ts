import { type SharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';

/** A response is fully transparent at this value, and there at 1. */
export const RECEIPT_PENDING_VALUE = 0;

export const ENTER_DELAY = 800;
const ENTER_DISTANCE = 40;
const LEAVE_DISTANCE = -40;

export const enterSpring = springConfig({ stiffness: 200, damping: 100, mass: 2 });
export const exchangeSpring = springConfig({ stiffness: 500, damping: 100, mass: 6 });
/** After this time a spring of these two can't be seen to move any more. */
export const SPRING_DURATION = 700;

/** The content begins below its place. */
export const contentEnterTranslateY = (value?: SharedValue<number>) => {
  'worklet';
  return value ? ENTER_DISTANCE * (1 - value.get()) : 0;
};

/** And leaves upwards. */
export const contentLeaveTranslateY = (value?: SharedValue<number>) => {
  'worklet';
  return value ? LEAVE_DISTANCE * (1 - value.get()) : 0;
};

export const swipeEnterAnimationConfig = (value: SharedValue<number>, target: number) =>
  value.set(withDelay(ENTER_DELAY, withSpring(target, enterSpring)));
