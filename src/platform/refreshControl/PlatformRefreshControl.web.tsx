import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { observePull } from './observePull';
import type { PlatformRefreshControlProps } from './types';

/** How far a list stays pulled while it is refreshed, and must be pulled for that. */
const refreshDistance = 60;

type Size = { width: number; height: number };

type ScrollEvent = {
  nativeEvent: {
    contentOffset: { x: number; y: number };
    contentSize: Size;
    layoutMeasurement: Size;
  };
  timeStamp: number;
};

type Props = PlatformRefreshControlProps & {
  /** Given by the list, like the style: the list's own scroll view. */
  children?: ReactElement<{ onScroll?: (event: ScrollEvent) => void }>;
  style?: StyleProp<ViewStyle>;
};

/** Lists go by the sizes in their scroll events, too. */
const createScrollEvent = (list: Element, y: number): ScrollEvent => ({
  nativeEvent: {
    contentOffset: { x: 0, y },
    contentSize: { width: list.scrollWidth, height: list.scrollHeight },
    layoutMeasurement: { width: list.clientWidth, height: list.clientHeight },
  },
  timeStamp: Date.now(),
});

/** Browsers don't let lists be pulled, so this moves the list and tells it the offsets of a phone. */
export const PlatformRefreshControl = ({
  refreshing,
  onRefresh,
  enabled = true,
  style,
  children,
}: Props) => {
  const box = useRef<unknown>(null);
  const pull = useSharedValue(0);

  const reportPull = (distance: number) => {
    const list = box.current instanceof Element && box.current.firstElementChild?.firstElementChild;
    if (list) {
      children?.props.onScroll?.(createScrollEvent(list, list.scrollTop - distance));
    }
  };
  useAnimatedReaction(
    () => pull.get(),
    (distance, previous) => {
      if (previous !== null && distance !== previous) {
        reportPull(distance);
      }
    },
  );

  const movePull = useEffectEvent((distance: number) => {
    if (enabled && !refreshing) {
      pull.set(distance);
    }
  });
  const releasePull = useEffectEvent((distance: number) => {
    if (!enabled || refreshing) {
      return;
    }
    pull.set(withTiming(0));
    if (distance >= refreshDistance) {
      onRefresh?.();
    }
  });

  useEffect(() => {
    pull.set(withTiming(refreshing ? refreshDistance : 0));
  }, [pull, refreshing]);

  useEffect(() => {
    const { current } = box;
    return current instanceof HTMLElement
      ? observePull(current, { onPull: movePull, onRelease: releasePull })
      : undefined;
  }, []);

  const pulled = useAnimatedStyle(() => ({ transform: [{ translateY: pull.get() }] }));
  return (
    <View
      ref={(element) => {
        box.current = element;
      }}
      style={[style, styles.clipped]}
    >
      <Animated.View style={[styles.list, pulled]}>{children}</Animated.View>
    </View>
  );
};

// The list's style, which the box has too, lets it scroll.
const clipped: object = { overflowX: 'hidden', overflowY: 'hidden' };

const styles = StyleSheet.create({ clipped, list: { flex: 1 } });
