/*
 * Composes the bar of a searchable screen from a back button, a middle part with title and field,
 * and the buttons on the right, inside a wrapper that follows the navigator's card transition. The
 * search state arrives in the props and is passed on whole to the children; the one value kept
 * here is the progress of the background colour. `inputPositionBelowHeader` and
 * `toggleSearchEnabled` choose the form of the field: in a strip under the bar, always present in
 * the bar, or growing inside it when the search opens.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSceneBackKey } from '~/core/navigation/useSceneBackKey';
import { BADGE_SIZE_SMALL } from '~/ui/components/badges/badgeSizes';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { roundedNavBorderStyle } from '~/ui/components/headers/RoundeNavigationHeader';
import { SearchBackButton } from './SearchBackButton';
import { SearchHeaderButtons, type SearchHeaderButtonsProps } from './SearchHeaderButtons';
import { SearchHeaderInput } from './SearchHeaderInput';
import { SearchHeaderInputStatic } from './SearchHeaderInputStatic';
import { SearchNavigationAnimation } from './SearchNavigationAnimation';
import {
  SEARCH_FIELD_HEIGHT,
  SEARCH_HEADER_SLOT_WIDTH,
  useSearchHeaderHeight,
} from './searchMeasures';
import { useNavigatorBackButton } from './useNavigatorBackButton';
import type { SearchProps } from './useSearchProps';

type Props = SearchProps &
  SearchHeaderButtonsProps & {
    title?: string;
    /** The first screen of its stack has no back button. */
    rootScene?: boolean;
    backgroundColor?: string;
    /**
     * The end of the blend that `backgroundActive` leads to.
     */
    backgroundActiveColor?: string;
    /** For instance while entries of a list are being selected. */
    backgroundActive?: boolean;
    /**
     * Rounds the body and drops the line under the bar.
     */
    withRoundedCorners?: boolean;
  };

/**
 * Half of what the field leaves free of the bar's height. Added to the safe area, it centres the
 * field in the bar proper.
 */
const fieldMargin = (NAVIGATION_BAR_HEIGHT - SEARCH_FIELD_HEIGHT) / 2;

/** The navigation bar of a screen that can search its content. */
export const SearchHeader = ({
  title,
  rootScene = false,
  backgroundColor = 'transparent',
  backgroundActiveColor = 'transparent',
  backgroundActive = false,
  withRoundedCorners = false,
  ...props
}: Props) => {
  // Taken from `props` and not in the signature, so that `props` still holds them when it is
  // spread into the children.
  const {
    active,
    activeSearchAnimatedValue,
    color,
    enabledSearchFeature,
    iconFlexDirection,
    inputPositionBelowHeader,
    toggleSearchEnabled,
  } = props;
  const { width } = useWindowDimensions();
  const { top, headerHeight, extendedHeight, fullHeaderHeight } =
    useSearchHeaderHeight(inputPositionBelowHeader);
  useNavigatorBackButton({ active, activeSearchAnimatedValue, color, rootScene });
  useSceneBackKey(active, props.closeSearch);

  // Starts at the value that fits the first `backgroundActive`, so a header mounted in its active
  // state shows no colour change; the effect below then animates from 1 to 1.
  const background = useSharedValue(Number(backgroundActive));
  useEffect(() => {
    background.set(withTiming(backgroundActive ? 1 : 0, { duration: 200 }));
  }, [background, backgroundActive]);
  const backgroundStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      background.get(),
      [0, 1],
      [backgroundColor, backgroundActiveColor],
    ),
  }));
  // In the bar the title has to be gone before the field covers its place: at 0.15 its opacity is
  // 0.5, and from 0.3 on it is 0. A field below the bar leaves the title alone.
  const titleStyle = useAnimatedStyle(() => ({
    opacity: inputPositionBelowHeader
      ? 1
      : interpolate(activeSearchAnimatedValue.get(), [0, 0.3, 1], [1, 0, 0]),
  }));

  // The slot is taken off twice, although the buttons on the right lie over the row and take no
  // room in it; otherwise the title would be off centre. A window of 390 leaves 390 - 128 = 262.
  const middleWidth = width - 2 * SEARCH_HEADER_SLOT_WIDTH;
  const hasFieldInBar = enabledSearchFeature && !inputPositionBelowHeader;
  // The static field can be focused while the search is closed, so its focus has to open the
  // search too. The toggled field gets the plain `onInputFocus`, as the search button opens that
  // one.
  const focusStaticInput = () => {
    props.openSearch();
    props.onInputFocus();
  };
  return (
    <SearchNavigationAnimation
      height={enabledSearchFeature ? fullHeaderHeight : headerHeight}
      withRoundedCorners={withRoundedCorners}
    >
      <Animated.View
        pointerEvents="box-none"
        style={[styles.body, withRoundedCorners && roundedNavBorderStyle, backgroundStyle]}
      >
        <View style={[styles.row, { height: headerHeight }]}>
          <SearchBackButton {...props} rootScene={rootScene} />
          <View
            // Browsers don't know this value in a style.
            pointerEvents={active || !toggleSearchEnabled ? 'box-none' : 'none'}
            style={[styles.middle, { width: middleWidth, paddingTop: top }]}
          >
            <Animated.View style={[styles.title, titleStyle]}>
              <HeaderTitle title={title} color={color} />
            </Animated.View>
            {hasFieldInBar && toggleSearchEnabled && (
              <SearchHeaderInput
                {...props}
                width={middleWidth}
                height={BADGE_SIZE_SMALL}
                startOffset={iconFlexDirection === 'row-reverse' ? 14 : 48}
              />
            )}
            {hasFieldInBar && !toggleSearchEnabled && (
              <NavigationHeaderUI style={[styles.fieldInBar, { top: top + fieldMargin }]}>
                <SearchHeaderInputStatic {...props} onInputFocus={focusStaticInput} />
              </NavigationHeaderUI>
            )}
          </View>
          <SearchHeaderButtons {...props} />
        </View>
        {inputPositionBelowHeader && enabledSearchFeature && (
          <View style={[styles.fieldStrip, { height: extendedHeight }]}>
            <SearchHeaderInputStatic {...props} onInputFocus={focusStaticInput} />
          </View>
        )}
      </Animated.View>
    </SearchNavigationAnimation>
  );
};

/**
 * The -15 on both sides of `fieldInBar` cancels the horizontal padding in the frame of the static
 * field, so that the field itself is as wide as the middle part. The two numbers belong together.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  row: { flexDirection: 'row', pointerEvents: 'box-none' },
  middle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  fieldInBar: { position: 'absolute', left: -15, right: -15 },
  fieldStrip: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
});
