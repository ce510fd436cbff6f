import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { getLargeHeaderDistances } from './largeHeaderMotion';
import { useNavigationHeaderUISafeOffset } from './NavigationHeaderUI';

export const useLargeHeaderDistances = () =>
  getLargeHeaderDistances(useSafeAreaInsets().top, useNavigationHeaderUISafeOffset());

/** Connects a screen's list, which must be an animated one, with its large header. */
export const useLargeScrollHeaderHelper = () => {
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  const [listRef] = useState(() => (list: unknown) => {
    if (!list) {
      scrollValue.set(0);
    }
  });
  return {
    scrollY: scrollValue,
    onScroll: onScrollAnimated,
    /** For a list that can go: what takes its place can't be scrolled, and the next list begins at its top. */
    listRef,
    /** The first row starts right under the expanded header. */
    contentContainerPaddingTop: useLargeHeaderDistances().collapse,
  };
};

/** For a list that may stand under such a header. */
export type LargeScrollListProps = Partial<
  Omit<ReturnType<typeof useLargeScrollHeaderHelper>, 'scrollY'>
>;
