/*
 * Lays the modules out as a scrolling list of cards and draws the card that grows in a layer above
 * it. The scroll offset, the index of the growing card and how far it is open are shared values,
 * which the header, the list, the shade and the full card follow without a render. A tap comes to
 * openModule in one of two ways, from a module through OpenModuleContext or from useGlideTap while
 * the list glides. From there activate takes over, from useExpansion, which works on the same
 * shared values.
 */
import { type ComponentRef, createRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { PullRefreshSceneOverlay } from '~/ui/components/scroll/PullRefreshSceneOverlay';
import { usePullToRefreshProps } from '~/ui/components/scroll/usePullToRefreshProps';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { DashboardSharedElementFull } from '~/ui/scenes/home/expansion/DashboardSharedElementFull';
import { getDragFactor } from '~/ui/scenes/home/expansion/expansionMotion';
import { useExpansion } from '~/ui/scenes/home/expansion/useExpansion';
import type { DashboardModuleConfig, ModuleHandle } from '~/ui/scenes/home/modules/DashboardModule';
import {
  SCROLL_VISIBLE_BOUNDS_OFFSET,
  useDashboardModuleLayout,
} from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { OpenModuleContext } from '~/ui/scenes/home/modules/frame/OpenModuleContext';
import { DashboardHeader } from './DashboardHeader';
import { DashboardModuleContainer } from './DashboardModuleContainer';
import { DashboardModuleItem } from './DashboardModuleItem';
import { findModuleItem, getModuleItems, type ModuleItem } from './moduleItems';
import { getSnappingStyle, SnapPoints } from './SnapPoints';
import { useGlideTap } from './useGlideTap';

type Props = {
  modules: readonly DashboardModuleConfig[];
  refreshing: boolean;
  /** Called when the list is pulled down. */
  onRefresh: () => void;
  /** Where UI automation finds the currency converter. */
  moduleTestID?: string;
};

/** A list of cards, some of which grow over the whole dashboard when they are tapped. */
export const Dashboard = ({ modules, refreshing, onRefresh, moduleTestID }: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const layout = useDashboardModuleLayout();
  const { cardSizeUni, containerHeight, containerPaddingTop, containerQuadrant } = layout;
  const { scrollValue, onScrollAnimated } = useScrollEvent();

  // -1 stands for no card. DashboardModuleContainer empties the slot whose index this equals, and
  // even the first slot, with index 0, is fully visible at -1, since it fades only from -0.99 on.
  const sharedElementIndex = useSharedValue(-1);
  const sharedElementOpenValuePrestine = useSharedValue(0);
  const gestureValueY = useSharedValue(0);
  // The list, the shade and the full card follow this product, not the pristine value, so a drag
  // can draw an open card back while the value of the animation itself stays as it is.
  const sharedElementOpenValue = useDerivedValue(
    () => sharedElementOpenValuePrestine.get() * getDragFactor(gestureValueY.get()),
  );

  // Made once, so that each ref object stays the same from render to render. They are matched to
  // the modules by index.
  const [moduleRefs] = useState(() => modules.map(() => createRef<ModuleHandle>()));
  const moduleItems = getModuleItems(modules, layout, moduleRefs);
  // The modules alone, without the padding of the list. SnapPoints divides it by the size of a
  // card, so small modules that share a card also share a point.
  const listLength = moduleItems.reduce((length, { height }) => length + height, 0);
  const expansion = useExpansion({
    sharedElementIndex,
    sharedElementOpenValuePrestine,
    gestureValueY,
  });
  const { phase, activate } = expansion;
  const list = useRef<ComponentRef<typeof Animated.ScrollView>>(null);
  // Goes to useHiddenLayer for the list here and for the header in DashboardHeader, so that both
  // change in the same render.
  const isCovered = phase === 'open';
  const openModule = (item: ModuleItem | undefined) => {
    // The item is undefined when a tap lies below the last module. A module without a shared
    // element has nothing to grow into, so a tap on it does nothing here.
    if (item?.module.sharedElement) {
      activate(item);
    }
  };
  // The offset is read when the tap comes and not during render, since a shared value moves on
  // without one.
  const glideTap = useGlideTap((positionOnScreen) =>
    openModule(findModuleItem(moduleItems, scrollValue.get(), positionOnScreen)),
  );

  // The list begins this far above its parent's upper edge, so the spinner has to come down by as
  // much to be seen.
  const { refreshControl } = usePullToRefreshProps(onRefresh, refreshing, {
    progressViewOffset: SCROLL_VISIBLE_BOUNDS_OFFSET,
  });
  // A fully open card shrinks the list to 0.9 of its size. Dragged back to a value of 0.8, it
  // leaves the list at 1 - 0.1 * 0.8 = 0.92, and the shade at an opacity of 0.8.
  const recession = useAnimatedStyle(() => ({
    transform: [{ scale: 1 - 0.1 * sharedElementOpenValue.get() }],
  }));
  const shade = useAnimatedStyle(() => ({ opacity: sharedElementOpenValue.get() }));
  const { dashboardShadowColor } = colorScheme.generatedColors;

  return (
    <>
      <DashboardHeader
        scrollValue={scrollValue}
        isCovered={isCovered}
        onFocus={() => list.current?.scrollTo({ y: 0, animated: false })}
      />
      <View
        {...useHiddenLayer(isCovered)}
        style={isScreenReaderEnabled ? styles.readList : styles.list}
      >
        <Animated.View style={[styles.fill, recession]}>
          <Animated.ScrollView
            ref={list}
            {...glideTap}
            onScroll={onScrollAnimated}
            scrollEventThrottle={16}
            refreshControl={refreshControl}
            snapToInterval={cardSizeUni}
            decelerationRate="fast"
            showsVerticalScrollIndicator={false}
            scrollsToTop={false}
            style={getSnappingStyle()}
            contentContainerStyle={{
              paddingTop: SCROLL_VISIBLE_BOUNDS_OFFSET + containerPaddingTop,
              paddingBottom: 3 * containerQuadrant - 10,
            }}
          >
            <SnapPoints interval={cardSizeUni} length={listLength} />
            <OpenModuleContext value={(index) => openModule(moduleItems[index])}>
              {moduleItems.map(({ range: _range, ...item }) => (
                <DashboardModuleContainer
                  key={`dashboard-${item.module.type}-${item.index}`}
                  height={item.height}
                  index={item.index}
                  sharedElementIndex={sharedElementIndex}
                >
                  <DashboardModuleItem
                    {...item}
                    animatedValue={scrollValue}
                    testID={moduleTestID}
                  />
                </DashboardModuleContainer>
              ))}
            </OpenModuleContext>
          </Animated.ScrollView>
        </Animated.View>
      </View>
      <Animated.View style={[styles.shade, { backgroundColor: dashboardShadowColor }, shade]} />
      <View style={styles.top}>
        <PullRefreshSceneOverlay
          refreshing={refreshing}
          scrollValue={scrollValue}
          spinnerThemeType={colorScheme.commonColors.dashboard.fg.theme}
        />
        <DashboardSharedElementFull
          expansion={expansion}
          {...{ gestureValueY, containerHeight, cardSizeUni, moduleItems }}
          {...{ sharedElementIndex, sharedElementOpenValue }}
          scrollY={scrollValue}
        />
      </View>
    </>
  );
};

/**
 * The list starts above the screen by the same offset that its content gets back as padding, so
 * the first card keeps its place; change one only with the other. For a screen reader the list is
 * a plain block with margins instead. The top layer covers everything, but with box-none it lets
 * touches that miss its children through to the list.
 */
const styles = StyleSheet.create({
  list: { ...StyleSheet.absoluteFill, top: -SCROLL_VISIBLE_BOUNDS_OFFSET },
  readList: { flex: 1, marginVertical: 60 },
  fill: { flex: 1 },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  top: { ...StyleSheet.absoluteFill, zIndex: 2, pointerEvents: 'box-none' },
});
