import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { getLargeHeaderDistances } from './largeHeaderMotion';
import { useNavigationHeaderUISafeOffset } from './NavigationHeaderUI';

export const useLargeHeaderDistances = () =>
  getLargeHeaderDistances(useSafeAreaInsets().top, useNavigationHeaderUISafeOffset());

/** Connects a screen's list, which must be an animated one, with its large header. */
export const useLargeScrollHeaderHelper = () => {
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  return {
    scrollY: scrollValue,
    onScroll: onScrollAnimated,
    /** The first row starts right under the expanded header. */
    contentContainerPaddingTop: useLargeHeaderDistances().collapse,
  };
};
