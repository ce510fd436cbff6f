/*
 * Lays out up to two places at the right end of the header: the screen's own button, and a square
 * that the search button and the filter button share. Opening the search fades the screen's button
 * by the shared animated value, while the square swaps its content by the `active` flag. No state
 * lives here; presses go straight to the handlers in the props.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { BADGE_SIZE_SMALL } from '~/ui/components/badges/badgeSizes';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { capsuleShadow } from './capsuleShadow';
import { useSearchHeaderHeight } from './searchMeasures';
import type { SearchProps } from './useSearchProps';

/**
 * The search button needs both `enabledSearchFeature` and `toggleSearchEnabled`, since a field
 * that is always on view needs no button to open it.
 */
export type SearchHeaderButtonsProps = Pick<
  SearchProps,
  | 'active'
  | 'activeSearchAnimatedValue'
  | 'enabledSearchFeature'
  | 'toggleSearchEnabled'
  | 'openSearch'
  | 'onSearchFilterPress'
> & {
  color?: string;
  /** Shows a button of the screen's own. */
  onAssociatedButtonPress?: () => void;
  /**
   * Without a name the button shows `infoCircle`. It has no effect unless
   * `onAssociatedButtonPress` is given.
   */
  associatedButtonIconName?: IconN80Name;
  /**
   * Names the button for screen readers, as it shows nothing but an icon.
   */
  associatedButtonLabel?: string;
  /** Of the screen's own button. */
  testID?: string;
  /** "row": the search button stands at the edge of the screen. */
  iconFlexDirection?: 'row' | 'row-reverse';
  /** Takes the search button's place while the search is open. */
  hasFilterButton?: boolean;
  /**
   * Serves as the accessible name of the search button, which has no text of its own.
   */
  searchInputPlaceholder?: string;
};

/**
 * Shared by both groups, so that one button fades out over the same time as the other fades in.
 */
const fadeProps = { durationIn: 200, durationOut: 200, keepChildStaged: true };

/** The icons at the right end of a search header. */
export const SearchHeaderButtons = ({
  active,
  activeSearchAnimatedValue,
  enabledSearchFeature,
  toggleSearchEnabled,
  openSearch,
  onSearchFilterPress,
  color,
  onAssociatedButtonPress,
  associatedButtonIconName = 'infoCircle',
  associatedButtonLabel,
  testID,
  iconFlexDirection = 'row',
  hasFilterButton = false,
  searchInputPlaceholder,
}: SearchHeaderButtonsProps) => {
  // `top` doesn't depend on the argument, so a fixed `false` will do even where the field lies
  // below the bar.
  const { top } = useSearchHeaderHeight(false);
  const associatedStyle = useAnimatedStyle(() => ({
    opacity: 1 - activeSearchAnimatedValue.get(),
  }));
  // Called up here and not beside the button, because a hook has to run on every render, whether
  // or not that button exists.
  const associatedLayer = useHiddenLayer(active);
  // In a reversed row the main axis starts at the right, so `flex-start` there means the same end
  // as `flex-end` in a plain row. The order of the buttons does change: with `row` the search
  // button is outermost, with `row-reverse` the screen's own one.
  const isReversed = iconFlexDirection === 'row-reverse';
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.buttons,
        {
          paddingTop: top,
          flexDirection: iconFlexDirection,
          justifyContent: isReversed ? 'flex-start' : 'flex-end',
        },
      ]}
    >
      {onAssociatedButtonPress && (
        <Animated.View {...associatedLayer} style={associatedStyle}>
          <NavigationHeaderUI style={styles.associated}>
            <IconN80Button
              name={associatedButtonIconName}
              color={color}
              accessibilityLabel={associatedButtonLabel}
              testID={testID}
              onPress={onAssociatedButtonPress}
            />
          </NavigationHeaderUI>
        </Animated.View>
      )}
      {enabledSearchFeature && toggleSearchEnabled && (
        <NavigationHeaderUI style={styles.search}>
          <FadeGroup {...fadeProps} show={!active}>
            <IconN80Button
              name="search"
              color={color}
              accessibilityLabel={searchInputPlaceholder}
              onPress={openSearch}
            />
          </FadeGroup>
          {hasFilterButton && (
            <FadeGroup {...fadeProps} show={active} style={styles.filterLayer}>
              <TouchableOpacity
                accessibilityRole="button"
                activeOpacity={0.5}
                onPress={onSearchFilterPress}
                style={styles.filter}
              >
                <Icon80 name="filter" />
              </TouchableOpacity>
            </FadeGroup>
          )}
        </NavigationHeaderUI>
      )}
    </Animated.View>
  );
};

/**
 * The `top` of the container is half of what a small badge leaves free of the bar's height; the
 * safe area comes on top as padding, which centres the icons in the bar proper. The search square
 * has a fixed size, so the screen's own button keeps its place when the search button fades.
 */
const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    top: (NAVIGATION_BAR_HEIGHT - BADGE_SIZE_SMALL) / 2,
    right: 16,
    bottom: 0,
  },
  associated: {
    width: 36,
    height: BADGE_SIZE_SMALL,
    alignItems: 'center',
    justifyContent: 'center',
  },
  search: {
    width: BADGE_SIZE_SMALL,
    height: BADGE_SIZE_SMALL,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filterLayer: { ...StyleSheet.absoluteFill },
  filter: {
    width: BADGE_SIZE_SMALL,
    height: BADGE_SIZE_SMALL,
    borderRadius: BADGE_SIZE_SMALL / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
    ...capsuleShadow,
  },
});
