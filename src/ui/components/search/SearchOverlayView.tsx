/*
 * Lays the results over the area below the header and lets them fade in and rise as the shared
 * value goes to 1. The children stay mounted while the search is closed; the negated `active`
 * marks the layer as hidden then.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { SEARCH_OVERLAY_VIEW_Z_INDEX, useSearchHeaderHeight } from './searchMeasures';
import type { SearchProps } from './useSearchProps';

type Props = Pick<
  SearchProps,
  'active' | 'activeSearchAnimatedValue' | 'inputPositionBelowHeader'
> & { children?: ReactNode };

/** Holds the results of a search, over the screen's normal content. */
export const SearchOverlayView = ({
  active,
  activeSearchAnimatedValue,
  inputPositionBelowHeader,
  children,
}: Props) => {
  // Includes the strip of a field below the bar, so the results start under that field and not
  // behind it.
  const { fullHeaderHeight } = useSearchHeaderHeight(inputPositionBelowHeader);
  // At 0.5 the results are half opaque and 15 points low.
  const layerStyle = useAnimatedStyle(() => ({
    opacity: activeSearchAnimatedValue.get(),
    transform: [{ translateY: 30 * (1 - activeSearchAnimatedValue.get()) }],
  }));
  return (
    <Animated.View
      {...useHiddenLayer(!active)}
      style={[styles.layer, { top: fullHeaderHeight }, layerStyle]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: SEARCH_OVERLAY_VIEW_Z_INDEX,
  },
});
