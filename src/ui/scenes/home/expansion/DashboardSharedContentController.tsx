/*
 * Lays the contents of the growing cards side by side on a strip and moves the strip behind a
 * window of the display's width. A page lies at its index times that width, and the strip moves
 * back by sharedElementIndex times the same width, so both must count in the full list of modules.
 * The other props go on to the contents, which share one openValue.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { useArrivingLayer } from '~/ui/components/layout/useArrivingLayer';
import type { ModuleItem } from '~/ui/scenes/home/dashboard/moduleItems';
import type { ModuleSharedContentProps } from '~/ui/scenes/home/modules/DashboardModule';
import { MODULE_BORDER_RADIUS } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { DashboardSharedContentItem } from './DashboardSharedContentItem';
import { SharedModuleScale } from './SharedModuleScale';

/**
 * A single moduleRef can't serve all pages, so each takes the one of its own item.
 */
type Props = Omit<ModuleSharedContentProps, 'openValue' | 'ref' | 'moduleRef'> & {
  openValue: SharedValue<number>;
  moduleItems: readonly ModuleItem[];
  sharedElementIndex: SharedValue<number>;
  /** Of the card that is open. */
  openIndex?: number;
  scale: SharedValue<number>;
  onClose: () => void;
};

/**
 * A component of its own, since useArrivingLayer is a hook and can't be called inside the map
 * below, where some modules are skipped.
 */
const Page = ({
  index,
  isOpen,
  children,
}: {
  index: number;
  isOpen: boolean;
  children: ReactNode;
}) => (
  <View {...useArrivingLayer(!isOpen)} style={[styles.page, { left: displayWidth * index }]}>
    {children}
  </View>
);

/**
 * The contents of all cards that can grow, side by side: a card that opens has nothing to build, and
 * only brings its content into view.
 */
export const DashboardSharedContentController = ({
  moduleItems,
  sharedElementIndex,
  openIndex,
  scale,
  onClose,
  ...contentProps
}: Props) => {
  const { fullheight, openValue } = contentProps;
  // With a width of 390 and index 2 the strip moves by -780, to where the third page begins. At
  // -1, with no card growing, it moves by +390, and the first page lies just to the right of the
  // window.
  const page = useAnimatedStyle(() => ({
    transform: [{ translateX: -displayWidth * sharedElementIndex.get() }],
  }));
  return (
    <View style={[styles.window, { height: fullheight }]}>
      <Animated.View style={[styles.strip, { width: displayWidth * moduleItems.length }, page]}>
        {moduleItems.map(({ module, index, moduleRef }) =>
          module.sharedElement ? (
            <Page key={`${module.type}-${index}`} index={index} isOpen={index === openIndex}>
              <SharedModuleScale
                openValue={openValue}
                scale={scale}
                onClose={onClose}
                fullHeight={fullheight}
              >
                <DashboardSharedContentItem
                  type={module.type}
                  moduleRef={moduleRef}
                  {...contentProps}
                />
              </SharedModuleScale>
            </Page>
          ) : null,
        )}
      </Animated.View>
    </View>
  );
};

/**
 * Pages are placed absolutely, so a module without a shared element leaves a gap and the later
 * pages keep the places that their indexes give them.
 */
const styles = StyleSheet.create({
  window: { position: 'absolute', top: 2 * MODULE_BORDER_RADIUS, left: 0, width: displayWidth },
  strip: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width: displayWidth },
});
