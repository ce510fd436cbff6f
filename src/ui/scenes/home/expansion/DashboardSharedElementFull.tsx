import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { displayWidth } from '~/ui/components/layout/displaySize';
import type { ModuleItem } from '~/ui/scenes/home/dashboard/moduleItems';
import { MODULE_MARGIN_VERTICAL } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { getLayerOffset } from './expansionMotion';
import { ModuleSharedCard } from './ModuleSharedCard';
import type { Expansion } from './useExpansion';

const releaseSpring = { damping: 60, stiffness: 600, mass: 2.6 };

type Props = {
  expansion: Expansion;
  /** The list's vertical offset. */
  scrollY: SharedValue<number>;
  /** How far the open card is dragged down. */
  gestureValueY: SharedValue<number>;
  containerHeight: number;
  cardSizeUni: number;
  /** The position of the open module, or -1. */
  sharedElementIndex: SharedValue<number>;
  /** From 0 to 1, less what the drag takes of it. */
  sharedElementOpenValue: SharedValue<number>;
  moduleItems: readonly ModuleItem[];
};

/** Lets the card of a module grow from its slot in the list over the whole dashboard. */
export const DashboardSharedElementFull = ({
  expansion: { phase, openIndex, startOffset, close },
  scrollY,
  gestureValueY,
  containerHeight,
  cardSizeUni,
  sharedElementIndex,
  sharedElementOpenValue,
  moduleItems,
}: Props) => {
  const pan = usePanGesture({
    // Cards with pages are swiped sideways, by browsers too. Said here, it survives a change of the
    // gesture's settings.
    // @ts-expect-error Only the detector's types know it.
    touchAction: 'pan-x',
    activeOffsetY: [-10, 10],
    failOffsetX: [-10, 10],
    onUpdate: ({ translationY }) => {
      gestureValueY.set(translationY);
    },
    onDeactivate: () => {
      gestureValueY.set(withSpring(0, releaseSpring));
    },
  });

  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: sharedElementIndex.get() < 0 ? displayWidth : 0 },
      {
        translateY: getLayerOffset(sharedElementOpenValue.get(), startOffset.get(), scrollY.get()),
      },
    ],
  }));
  const isClosed = phase === 'closed';
  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        accessibilityViewIsModal={!isClosed}
        accessibilityElementsHidden={isClosed}
        importantForAccessibility={isClosed ? 'no-hide-descendants' : 'auto'}
        aria-hidden={isClosed}
        style={[
          styles.layer,
          { height: containerHeight + MODULE_MARGIN_VERTICAL / 2 },
          isClosed && outOfReach,
          place,
        ]}
      >
        <ModuleSharedCard
          {...{ cardSizeUni, containerHeight, moduleItems, sharedElementIndex, openIndex }}
          openValue={sharedElementOpenValue}
          onCloseElement={close}
        />
        {phase === 'closing' && <View style={StyleSheet.absoluteFill} />}
      </Animated.View>
    </GestureDetector>
  );
};

/** In browsers, the keyboard would find the buttons beside the screen. */
const outOfReach: object = { visibility: 'hidden' };

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, width: displayWidth },
});
