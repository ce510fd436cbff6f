/*
 * Lays the tabs out in a strip that scrolls by itself and puts the capsule behind them. Each tab
 * reports its place on layout; once all places are known, the capsule fades in and follows
 * `targetScrollValue`. A press goes out through `onTabPress`, and the new `activeIndex` that comes
 * back makes the strip scroll until that tab is in full view.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { Capsule } from './Capsule';
import { CAPSULE_HEIGHT, getOffsetToShow, type TabCell } from './capsuleGeometry';
import { TabCapsule } from './TabCapsule';

/** The first of what `useCapsuleScrollProps` gives holds those that follow the pages. */
export type CapsuleScrollTabProps = {
  tabs: readonly string[];
  targetScrollValue: SharedValue<number>;
  /** The width of a page and of the strip. */
  contentWidth: number;
  color: string;
  /** Of the label on the capsule. */
  activeColor: string;
  /** Of the capsule. */
  tabBackgroundColor: string;
  onTabPress: (index: number) => void;
  activeIndex: number;
  /**
   * While true, the tabs take no touches, so a second press can't interrupt the move that the
   * first one began.
   */
  capsuleTabControlled: boolean;
  initialIndex?: number;
  paddingLeft?: number;
  paddingRight?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
};

/** Takes over where the tabs lie as soon as all of them are laid out. */
const useTabCells = (count: number) => {
  // Layout events come one by one and in no certain order, so they are gathered by index in a ref,
  // which causes no render.
  const measured = useRef<Record<number, TabCell>>({});
  const [cells, setCells] = useState<readonly TabCell[]>([]);
  const measureCell =
    (index: number) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      measured.current[index] = { x: layout.x, width: layout.width };
      const known = Array.from({ length: count }, (_, position) => measured.current[position]);
      const complete = known.filter((cell) => cell !== undefined);
      // With two of three tabs measured nothing is handed on, since a gap would shift the
      // positions that the capsule interpolates between. Later events find the set complete and
      // pass on each change at once.
      if (complete.length === count) {
        setCells(complete);
      }
    };
  // If tabs are removed, the cells left over at the end are cut off. If tabs are added, there are
  // fewer cells than tabs until the new ones are measured, and the capsule is hidden meanwhile.
  return { cells: cells.slice(0, count), measureCell };
};

/** A strip of tabs with a capsule behind the one whose page is shown. */
export const CapsuleScrollTabs = ({
  tabs,
  targetScrollValue,
  contentWidth,
  color,
  activeColor,
  tabBackgroundColor,
  onTabPress,
  activeIndex,
  capsuleTabControlled,
  paddingLeft = 20,
  paddingRight = 20,
  contentContainerStyle,
  scrollEnabled = true,
}: CapsuleScrollTabProps) => {
  const { cells, measureCell } = useTabCells(tabs.length);
  const strip = useAnimatedRef<Animated.ScrollView>();
  const stripOffset = useSharedValue(0);
  const followStrip = useAnimatedScrollHandler((event) => {
    stripOffset.set(event.contentOffset.x);
  });

  // An effect event reads the latest cells, paddings and width without making them dependencies,
  // so a mere change of layout doesn't scroll the strip away from where the user left it.
  const showTab = useEffectEvent((index: number) => {
    const cell = cells[index];
    const x =
      cell &&
      getOffsetToShow(cell, {
        offset: stripOffset.get(),
        width: contentWidth,
        paddingLeft,
        paddingRight,
      });
    // Compared with undefined because 0 is a real target: a first tab at 20 with a left padding of
    // 20 gives 0. Undefined means that the tab is in view already or not measured yet.
    if (x !== undefined) {
      strip.current?.scrollTo({ x, animated: true });
    }
  });
  // Holds the index already dealt with. It starts at the first one, so mounting doesn't scroll the
  // strip.
  const shownIndex = useRef(activeIndex);
  useEffect(() => {
    if (shownIndex.current !== activeIndex) {
      shownIndex.current = activeIndex;
      showTab(activeIndex);
    }
  }, [activeIndex]);

  // The capsule comes before the tabs so that their labels are drawn over it. It starts at the
  // left edge of the scrolled content, from which the cells' `x` is measured too, and so it moves
  // along with them.
  return (
    <View style={styles.strip}>
      <Animated.ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={16}
        onScroll={followStrip}
        contentContainerStyle={[contentContainerStyle, { paddingLeft, paddingRight }]}
      >
        <TransitionFade
          show={cells.length === tabs.length}
          durationIn={160}
          pointerEvents="none"
          style={styles.capsule}
        >
          <Capsule
            targetScrollValue={targetScrollValue}
            pageWidth={contentWidth}
            cells={cells}
            color={tabBackgroundColor}
          />
        </TransitionFade>
        {tabs.map((text, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its position, and labels may be equal
            key={index}
            onLayout={measureCell(index)}
            pointerEvents={capsuleTabControlled ? 'none' : 'auto'}
            style={styles.cell}
          >
            <TabCapsule
              text={text}
              index={index}
              isActive={index === activeIndex}
              targetScrollValue={targetScrollValue}
              pageWidth={contentWidth}
              color={color}
              activeColor={activeColor}
              onPress={onTabPress}
            />
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { height: CAPSULE_HEIGHT },
  capsule: { position: 'absolute', top: 0, left: 0 },
  cell: { height: CAPSULE_HEIGHT, paddingHorizontal: 20, justifyContent: 'center' },
});
