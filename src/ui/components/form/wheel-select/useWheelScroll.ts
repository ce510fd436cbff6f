import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptics } from '~/platform/haptics/haptics';
import { useScrollRest } from '~/ui/components/carousel/useScrollRest';

type Options = {
  itemWidth: number;
  count: number;
  /** Of the caller's value; -1 for one that is no option. */
  valueIndex: number;
  onRest: (index: number) => void;
};

const SLOTS_OF_OPENING_SPIN = 3;
/** At most, in milliseconds. */
const OPENING_LASTS = 3000;

const tick = () => haptics.trigger('impactLight');

/** Scrolls the wheel, and tells on which option it comes to rest. */
export const useWheelScroll = ({ itemWidth, count, valueIndex, onRest }: Options) => {
  const wheel = useAnimatedRef<Animated.ScrollView>();
  const scrollValue = useSharedValue(0);
  const lastTick = useSharedValue(0);
  const targetIndex = Math.max(valueIndex, 0);
  const shownIndex = useRef(targetIndex);
  /** Until the wheel first stands at the value, or the customer touches it. */
  const isOpening = useRef(true);
  const endOpening = () => {
    isOpening.current = false;
  };

  const scrollToIndex = (index: number, animated = true) =>
    wheel.current?.scrollTo({ x: index * itemWidth, animated });

  const onScroll = useAnimatedScrollHandler((event) => {
    const offset = event.contentOffset.x;
    scrollValue.set(offset);
    // Offsets at rest may lie a fraction beyond their slot.
    const index = Math.ceil((offset - 1) / itemWidth);
    if (index !== lastTick.get()) {
      lastTick.set(index);
      scheduleOnRN(tick);
    }
  });

  const scrollRestProps = useScrollRest(scrollValue, (offset) => {
    const index = Math.min(Math.max(Math.round(offset / itemWidth), 0), count - 1);
    if (isOpening.current && index !== targetIndex) {
      // A busy phone pauses on the way: that is no choice of the customer's.
      scrollToIndex(targetIndex);
      return;
    }
    endOpening();
    if (Platform.OS === 'web' && Math.abs(offset - index * itemWidth) > 1) {
      // Browsers know no snapping to an interval.
      scrollToIndex(index);
    } else {
      onRest(index);
    }
  });

  const spinIn = useEffectEvent(() => {
    const direction = valueIndex < Math.floor(count / 2) ? 1 : -1;
    let frame = requestAnimationFrame(() => {
      scrollToIndex(targetIndex + SLOTS_OF_OPENING_SPIN * direction, false);
      frame = requestAnimationFrame(() => scrollToIndex(targetIndex));
    });
    const timer = setTimeout(endOpening, OPENING_LASTS);
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  });
  useEffect(() => spinIn(), []);

  const follow = useEffectEvent((index: number) => scrollToIndex(index));
  useEffect(() => {
    if (shownIndex.current !== targetIndex) {
      shownIndex.current = targetIndex;
      follow(targetIndex);
    }
  }, [targetIndex]);

  return {
    scrollValue,
    chooseIndex(index: number) {
      endOpening();
      scrollToIndex(index);
    },
    scrollProps: { ...scrollRestProps, ref: wheel, onScroll, onTouchStart: endOpening },
  };
};
