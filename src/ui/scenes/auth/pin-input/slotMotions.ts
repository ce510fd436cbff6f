import { Animated, Easing } from 'react-native';
import { nativeDriver } from '~/ui/components/animation/runAnimation';
import { springConfig } from '~/ui/components/animation/springConfig';
import type { SlotMotion } from './charSlotRules';

/** Of a dot that holds a digit. */
const FULL_SCALE = 0.64;

/** A new dot can't be seen until its first motion. */
export const createSlotValues = () => ({
  scale: new Animated.Value(0),
  opacity: new Animated.Value(0),
  colorDefaultOpacity: new Animated.Value(1),
  colorActiveValue: new Animated.Value(0),
  colorReadyOpacity: new Animated.Value(0),
  circleOpacity: new Animated.Value(0),
});
export type SlotValues = ReturnType<typeof createSlotValues>;

const time = (
  value: Animated.Value,
  toValue: number,
  duration = 200,
  easing?: (t: number) => number,
) => Animated.timing(value, { toValue, duration, easing, ...nativeDriver });

const spring = (
  value: Animated.Value,
  toValue: number,
  stated?: { stiffness: number; damping: number },
) =>
  Animated.spring(value, {
    toValue,
    ...(stated && springConfig(stated)),
    // The login waits for the end. A dot of 40 points no longer seems to move by then.
    restDisplacementThreshold: 0.02,
    restSpeedThreshold: 0.2,
    ...nativeDriver,
  });

type Look = { empty: number; active: number; full: number; ring: number };

const changeLook = (values: SlotValues, { empty, active, full, ring }: Look) => [
  time(values.colorDefaultOpacity, empty),
  time(values.colorActiveValue, active),
  time(values.colorReadyOpacity, full),
  time(values.circleOpacity, ring),
];

const appearAs = (look: Look) => (values: SlotValues) =>
  Animated.parallel([
    spring(values.scale, 1),
    time(values.opacity, 1, 160),
    ...changeLook(values, look),
  ]);

export const slotMotions: Record<SlotMotion, (values: SlotValues) => Animated.CompositeAnimation> =
  {
    animateToDefault: appearAs({ empty: 1, active: 0, full: 0, ring: 0 }),
    animateToActive: appearAs({ empty: 0, active: 1, full: 0, ring: 1 }),
    animateToActiveNoRing: appearAs({ empty: 0, active: 1, full: 0, ring: 0 }),
    animateToFull: (values) =>
      Animated.parallel([
        spring(values.scale, FULL_SCALE, { stiffness: 200, damping: 20 }),
        // The dot may still be on its way in, and this motion ends that one.
        time(values.opacity, 1, 160),
        ...changeLook(values, { empty: 0, active: 0, full: 1, ring: 0 }),
      ]),
    animateToStandby: ({ scale, opacity }) => Animated.parallel([time(scale, 0), time(opacity, 0)]),
    animateSuccess: ({ scale, opacity }) =>
      Animated.parallel([
        // A short dip, a pop, and back.
        Animated.sequence([
          time(scale, 0.55, 40),
          time(scale, 1.1, 100),
          spring(scale, FULL_SCALE),
        ]),
        Animated.sequence([
          Animated.delay(60),
          time(opacity, 0.6, 100, Easing.out(Easing.sin)),
          time(opacity, 1, 100, Easing.in(Easing.sin)),
        ]),
      ]),
  };
