import { useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Browsers report offsets but not the end of a scroll. */
const restAfter = 120;

/** Calls back with the offset at which a horizontal scroll has come to rest. */
export const useScrollRest = (onRest: (offset: number) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const report = (event: ScrollEvent) => onRest(event.nativeEvent.contentOffset.x);
  return Platform.OS === 'web'
    ? {
        onScroll: ({ nativeEvent }: ScrollEvent) => {
          const { x } = nativeEvent.contentOffset;
          clearTimeout(timer.current);
          timer.current = setTimeout(() => onRest(x), restAfter);
        },
      }
    : { onMomentumScrollEnd: report };
};
