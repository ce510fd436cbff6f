import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { SEARCH_HEADER_SLOT_WIDTH, useSearchHeaderHeight } from './searchMeasures';
import type { SearchProps } from './useSearchProps';

type Props = Pick<SearchProps, 'active' | 'activeSearchAnimatedValue' | 'closeSearch'> & {
  color?: string;
  /** There it has no back button to take the place of, and comes in from the side. */
  rootScene: boolean;
};

/** Closes the search. */
export const SearchBackButton = ({
  active,
  activeSearchAnimatedValue,
  closeSearch,
  color,
  rootScene,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { top } = useSearchHeaderHeight(false);
  const slotStyle = useAnimatedStyle(() => ({
    opacity: activeSearchAnimatedValue.get(),
    transform: [{ translateX: rootScene ? -14 * (1 - activeSearchAnimatedValue.get()) : 0 }],
  }));
  return (
    <Animated.View {...useHiddenLayer(!active)} style={[styles.slot, slotStyle]}>
      <NavigationHeaderUI style={[styles.content, { paddingTop: top }]}>
        <TouchableOpacity
          accessible
          accessibilityRole="button"
          accessibilityLabel={generalLabels.accessibilityNavigationBackButton}
          activeOpacity={ACTIVE_OPACITY}
          disabled={!active}
          onPress={closeSearch}
          style={styles.button}
        >
          <Icon80 name="chevronLeft" color={color} />
        </TouchableOpacity>
      </NavigationHeaderUI>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  slot: { width: SEARCH_HEADER_SLOT_WIDTH },
  content: { flex: 1 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
