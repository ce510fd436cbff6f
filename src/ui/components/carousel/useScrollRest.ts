import { useEffect, useEffectEvent } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** Browsers report offsets but not the end of a scroll. */
const restAfter = 120;

let lastListener = 0;
/** Outside the hook: React's compiler takes a copy of a module's variable for the variable itself. */
const createListener = () => {
  lastListener += 1;
  return lastListener;
};

/** Calls back with the offset at which a horizontal scroll, followed by `scrollValue`, has come to rest. */
export const useScrollRest = (
  scrollValue: SharedValue<number>,
  onRest: (offset: number) => void,
) => {
  const reportRest = useEffectEvent(onRest);

  useEffect(() => {
    if (Platform.OS !== 'web') {
      return;
    }
    const listener = createListener();
    let timer: ReturnType<typeof setTimeout> | undefined;
    scrollValue.addListener(listener, (offset) => {
      clearTimeout(timer);
      timer = setTimeout(() => reportRest(offset), restAfter);
    });
    return () => {
      clearTimeout(timer);
      scrollValue.removeListener(listener);
    };
  }, [scrollValue]);

  return Platform.OS === 'web'
    ? {}
    : {
        onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          onRest(nativeEvent.contentOffset.x),
      };
};
