/*
 * Shows a row of tabs above a horizontal pager and keeps the two in step through one shared scroll
 * offset. A press scrolls the pager; the pager's offset then drives the tabs' colours and the
 * underline directly. `currentIndex` is state of its own, set when `useScrollRest` calls back with
 * an offset, so pages aren't rendered anew for each scroll event. Nothing can be scrolled to until
 * the pager has reported the width of its content.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useScrollRest } from '~/ui/components/carousel/useScrollRest';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type ScrollableTabItem, ScTab } from './ScTab';

type Props<Item extends ScrollableTabItem> = {
  options: readonly Item[];
  width?: number;
  style?: StyleProp<ViewStyle>;
  tabContainerStyle?: StyleProp<ViewStyle>;
  pageContainerStyle?: StyleProp<ViewStyle>;
  /**
   * False stops both the presses on tabs and the swiping of pages, whatever `enabledScroll` says.
   */
  enabled?: boolean;
  /** The pages can be swiped too. */
  enabledScroll?: boolean;
  initialIndex?: number;
  /**
   * Called at the press, before the pages have moved, and also for the tab that is already open.
   * Swipes don't call it.
   */
  onTabPress?: (index: number) => void;
  /**
   * Runs for every option at each render, not just for the open one. `fullWidth` is 0 in the first
   * render, so a page that divides by it must allow for that.
   */
  renderPage: (
    item: Item,
    index: number,
    scrollValue: SharedValue<number>,
    fullWidth: number,
    currentIndex: number,
  ) => ReactNode;
};

/** A bar of equal tabs over their pages; a line under the tabs follows the pages. */
export const ScrollableTabs = <Item extends ScrollableTabItem>({
  options,
  width = displayWidth,
  style,
  tabContainerStyle,
  pageContainerStyle,
  enabled = true,
  enabledScroll = false,
  initialIndex = 0,
  onTabPress,
  renderPage,
}: Props<Item>) => {
  const count = options.length;
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  /** Of all pages, 0 until it is known. */
  const [fullWidth, setFullWidth] = useState(0);
  const pager = useAnimatedRef<Animated.ScrollView>();
  const scrollValue = useSharedValue(0);
  const followPages = useAnimatedScrollHandler((event) => {
    scrollValue.set(event.contentOffset.x);
  });
  // A page is `width` wide, so an offset of 750 with a width of 375 is index 2. Rounding absorbs
  // offsets that stop a fraction beside the page's edge.
  const scrollRestProps = useScrollRest(scrollValue, (offset) =>
    setCurrentIndex(Math.round(offset / width)),
  );

  // Only the first width triggers the jump to the initial page: index 2 of 3 with a content of
  // 1125 goes to 750, without animation. Later changes just store the new width, as another jump
  // would take the user away from the page reached since.
  const takeFullWidth = (contentWidth: number) => {
    if (fullWidth === 0) {
      pager.current?.scrollTo({ x: (initialIndex / count) * contentWidth, animated: false });
    }
    setFullWidth(contentWidth);
  };
  const showPage = (index: number) => {
    // Before the width is known each target would come out as 0, so the press is ignored and the
    // caller isn't told of it.
    if (fullWidth > 0) {
      pager.current?.scrollTo({ x: (index / count) * fullWidth, animated: true });
      onTabPress?.(index);
    }
  };

  // One page of scrolling moves the line by one tab: with three tabs and a width of 375, an offset
  // of 375 becomes 125, which is also the line's width.
  const underline = useAnimatedStyle(() => ({
    transform: [{ translateX: scrollValue.get() / count }],
  }));
  return (
    <View style={[styles.column, { width }, style]}>
      <View
        style={[
          styles.bar,
          {
            borderColor: colorScheme.foregroundColors.dark.shade2,
            backgroundColor: colorScheme.foregroundColors.light.color,
          },
          tabContainerStyle,
        ]}
      >
        {options.map((item, index) => (
          <ScTab
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its position, and titles may be equal
            key={index}
            item={item}
            index={index}
            scrollValue={scrollValue}
            pageWidth={width}
            enabled={enabled}
            onPress={showPage}
          />
        ))}
        <View style={styles.underlineBand}>
          <Animated.View
            style={[
              styles.underline,
              { width: width / count, backgroundColor: colorScheme.actionColors.action.bg.color },
              underline,
            ]}
          />
        </View>
      </View>
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={enabled && enabledScroll}
        scrollEventThrottle={16}
        onScroll={followPages}
        onContentSizeChange={takeFullWidth}
        {...scrollRestProps}
      >
        {options.map((item, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its position
            key={index}
            style={[styles.page, { width }, pageContainerStyle]}
          >
            {renderPage(item, index, scrollValue, fullWidth, currentIndex)}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
};

/**
 * The band with the line lies over the lowest 10 points of the tabs, outside the row's layout so
 * that it takes no share of the width. It must let touches through, or that part of each tab
 * couldn't be pressed.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  bar: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  underlineBand: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 10,
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  underline: { height: 2 },
  page: { overflow: 'hidden' },
});
