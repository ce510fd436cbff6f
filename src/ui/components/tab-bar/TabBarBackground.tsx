import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { springConfig } from '~/ui/components/animation/springConfig';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import { displayWidth } from '~/ui/components/layout/displaySize';
import shadowPicture from '../../../../assets/pictures/tab-bar/tabbar-dashboard-shadow.png';
import {
  TAB_BAR_PADDING_HORIZONTAL,
  type TabBarMeasures,
  WAVE_SLOT_HEIGHT,
} from './tabBarMeasures';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The bar's outline; its top edge has a slot of this depth in the middle. */
const getTabBarOutline = (slotDepth: number) => {
  'worklet';
  const center = displayWidth / 2;
  return [
    'M0 0',
    `L${center - 70} 0`,
    `C${center - 22} 0 ${center - 36} ${slotDepth} ${center} ${slotDepth}`,
    `C${center + 36} ${slotDepth} ${center + 22} 0 ${center + 70} 0`,
    `L${displayWidth} 0`,
    `L${displayWidth} 180`,
    'L0 180Z',
  ].join(' ');
};

const shadowWidth = 560;

type Props = {
  children?: ReactNode;
  /** On the dashboard the bar opens a slot for the quick-access button. */
  dashboardActive: boolean;
  color: string;
  dashboardTabBarProps: TabBarMeasures;
};

export const TabBarBackground = ({
  children,
  dashboardActive,
  color,
  dashboardTabBarProps: { tabBarOuterContainerHeight, tabBarSafeHeight, waveOffset },
}: Props) => {
  const slot = useSharedValue(dashboardActive ? 1 : 0);

  useEffect(() => {
    slot.set(withSpring(dashboardActive ? 1 : 0, springConfig({ damping: 500, stiffness: 200 })));
  }, [slot, dashboardActive]);

  const outline = useAnimatedProps(() => ({ d: getTabBarOutline(slot.get() * WAVE_SLOT_HEIGHT) }));
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(slot.get(), [0, 1], [WAVE_SLOT_HEIGHT, 0]) }],
  }));
  const shadow = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(slot.get(), [0, 1], [10, 0]) },
      { scaleY: interpolate(slot.get(), [0, 1], [0.001, 1]) },
    ],
  }));

  return (
    <View
      pointerEvents="box-none"
      style={[styles.bar, { height: tabBarSafeHeight + WAVE_SLOT_HEIGHT }]}
    >
      <Animated.View pointerEvents="none" style={[styles.shadow, { top: waveOffset - 10 }, shadow]}>
        <ImageInaccessible source={shadowPicture} style={styles.shadowPicture} />
      </Animated.View>
      <Animated.View
        pointerEvents="none"
        style={[styles.layer, { height: tabBarOuterContainerHeight, top: waveOffset }, rise]}
      >
        <Svg width={displayWidth} height={tabBarOuterContainerHeight}>
          <AnimatedPath animatedProps={outline} d={getTabBarOutline(0)} fill={color} />
        </Svg>
      </Animated.View>
      <View
        pointerEvents="box-none"
        style={[styles.layer, styles.tabs, { top: waveOffset + WAVE_SLOT_HEIGHT }]}
      >
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%' },
  layer: { position: 'absolute', left: 0, right: 0 },
  shadow: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  shadowPicture: { width: shadowWidth, height: 168, opacity: 0.4 },
  tabs: { paddingHorizontal: TAB_BAR_PADDING_HORIZONTAL },
});
