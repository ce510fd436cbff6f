import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { springConfig } from '~/ui/components/animation/springConfig';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { N5TabBarContainerDashboard } from './N5TabBarContainerDashboard';

/** Slides the tab bar away while the app asks for the whole screen. */
export const TabBarView = (props: BottomTabBarProps) => {
  const { tabBarOuterContainerHeight } = useDashboardTabBarProps();
  const showTabs = useSelector(appStatusSelector.showTabs);
  const shown = useSharedValue(showTabs ? 1 : 0);

  useEffect(() => {
    shown.set(withSpring(showTabs ? 1 : 0, springConfig()));
  }, [shown, showTabs]);

  const slide = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(shown.get(), [0, 1], [tabBarOuterContainerHeight + 50, 0]) },
    ],
  }));

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.bar, { height: tabBarOuterContainerHeight }, slide]}
    >
      <N5TabBarContainerDashboard {...props} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
