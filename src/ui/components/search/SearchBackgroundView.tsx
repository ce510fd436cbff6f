/*
 * Moves a screen's content out of the way as a search opens. Fade and shift follow one shared
 * animated value, while the separate `active` flag switches the hidden state of the layer at once.
 * The outer frame stays in place and clips what the moving layer pushes past its edge.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { SEARCH_BACKGROUND_VIEW_Z_INDEX } from './searchMeasures';
import type { SearchProps } from './useSearchProps';

type Props = Pick<SearchProps, 'active' | 'activeSearchAnimatedValue'> & {
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The screen's normal content, which makes way for the results of a search. */
export const SearchBackgroundView = ({
  active,
  activeSearchAnimatedValue,
  style,
  containerStyle,
  children,
}: Props) => {
  // At 0.25 the content has an opacity of 0.75 and lies 15 points lower; at 1 it is invisible and
  // 60 points down.
  const layerStyle = useAnimatedStyle(() => ({
    opacity: 1 - activeSearchAnimatedValue.get(),
    transform: [{ translateY: 60 * activeSearchAnimatedValue.get() }],
  }));
  return (
    <View style={[styles.frame, style]}>
      <Animated.View {...useHiddenLayer(active)} style={[styles.layer, layerStyle, containerStyle]}>
        {children}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  layer: { flex: 1, zIndex: SEARCH_BACKGROUND_VIEW_Z_INDEX },
});
