import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import type { ColorTheme } from '~/core/navigation/ColorTheme';
import { type TabIconName, TabIconOptions } from '~/core/navigation/routeNames';
import { VectorAnimation } from '~/platform/vectorAnimation/VectorAnimation';
import { TextComp } from '~/ui/components/text/TextComp';
import { getTabBarIconColor } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

const dotPositions: Readonly<Record<TabIconName, { top: number; right: number }>> = {
  [TabIconOptions.HOUSE]: { top: 11, right: 10 },
  [TabIconOptions.WALLET]: { top: 11, right: 10 },
  [TabIconOptions.BUBBLE]: { top: 8, right: 7 },
  [TabIconOptions.BELL]: { top: 12, right: 12 },
  [TabIconOptions.INVESTMENT]: { top: 12, right: 6 },
  [TabIconOptions.MENU]: { top: 10, right: 8 },
  [TabIconOptions.UNDETERMINED]: { top: 10, right: 8 },
};

type Props = {
  iconName: TabIconName;
  tabBarTheme: ColorTheme;
  focused: boolean;
  backgroundColor: string;
  color: string;
  notificationColor: string;
  showNotification?: boolean;
  label: string;
  tabNavigationLabelsEnabled: boolean;
  tabBarRowHeight: number;
  tabBarIconOffset: number;
  width: number;
};

export const TabBarIcon = ({
  iconName,
  tabBarTheme,
  focused,
  backgroundColor,
  color,
  notificationColor,
  showNotification = false,
  label,
  tabNavigationLabelsEnabled,
  tabBarRowHeight,
  tabBarIconOffset,
  width,
}: Props) => {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(focused ? withTiming(1, { duration: 600 }) : 0);
  }, [progress, focused]);

  return (
    <View
      style={[
        styles.tab,
        { width, height: tabBarRowHeight, transform: [{ translateY: tabBarIconOffset }] },
      ]}
    >
      <View style={styles.icon}>
        <VectorAnimation
          source={getTabBarIconColor(iconName, tabBarTheme)}
          progress={progress}
          style={styles.icon}
        />
        <TransitionFade show={showNotification} style={[styles.dot, dotPositions[iconName]]}>
          <View style={[styles.dotRing, { backgroundColor }]}>
            <View style={[styles.dotCore, { backgroundColor: notificationColor }]} />
          </View>
        </TransitionFade>
      </View>
      {tabNavigationLabelsEnabled && (
        <TextComp
          text={label}
          color={color}
          fontSize={10}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.label}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 44, height: 44 },
  dot: { position: 'absolute' },
  dotRing: {
    width: 10,
    height: 10,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dotCore: { width: 6, height: 6, borderRadius: 4 },
  label: { transform: [{ translateY: -5 }] },
});
