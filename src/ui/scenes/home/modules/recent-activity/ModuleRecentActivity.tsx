/*
 * Shows a header over a row of payment shortcuts, with placeholder tiles while the data is being
 * fetched. A hook supplies the list and the fetching flag, and the flag decides which of two
 * stacked layers is shown. The card's height is handed to both layers, so that they size their
 * tiles alike.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import type { DashboardModuleProps } from '~/ui/scenes/home/modules/DashboardModule';
import {
  MODULE_MARGIN_HORIZONTAL,
  MODULE_MARGIN_VERTICAL,
  MODULE_PADDING_HORIZONTAL,
} from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { ModuleStandardAnimation } from '~/ui/scenes/home/modules/frame/ModuleStandardAnimation';
import { FetchingContainer } from './FetchingContainer';
import { RecentActivityList } from './RecentActivityList';
import { useRecentActivities } from './useRecentActivities';

/**
 * The hooks live in this inner component, so they run only where the screen reader condition below
 * renders its children. Moved up into the exported component, they would run regardless.
 */
const ShortcutRow = (props: DashboardModuleProps) => {
  const { height, animatedValue } = props;
  const { labels } = useLabelProvider<'dashboardModuleLatestActivityHeader'>(SceneType.HOME);
  const { recentActivities, isFetching } = useRecentActivities();
  // Fades the header from full at 0 to gone at 100, so a value of 25 gives 0.75. Clamping holds
  // the opacity at 1 below that range and at 0 above it.
  const headerVisibility = useAnimatedStyle(() => ({
    opacity: interpolate(animatedValue.get(), [0, 100], [1, 0], Extrapolation.CLAMP),
  }));
  return (
    <ModuleStandardAnimation {...props}>
      <View style={{ height }}>
        <Animated.View style={[styles.header, headerVisibility]}>
          <Txt.H2
            text={labels.dashboardModuleLatestActivityHeader}
            color={colorScheme.commonColors.dashboard.fg.color}
            accessibilityRole="header"
          />
        </Animated.View>
        <View style={styles.row}>
          <FadeGroup show={isFetching} style={StyleSheet.absoluteFill}>
            <FetchingContainer moduleHeight={height} />
          </FadeGroup>
          <FadeGroup show={!isFetching} style={StyleSheet.absoluteFill}>
            <RecentActivityList recentActivities={recentActivities} moduleHeight={height} />
          </FadeGroup>
        </View>
      </View>
    </ModuleStandardAnimation>
  );
};

/** Shortcuts into payments. Screen readers have the menu, which says the same in order. */
export const ModuleRecentActivity = (props: DashboardModuleProps) => (
  <ScreenReaderConditional.Off>
    <ShortcutRow {...props} />
  </ScreenReaderConditional.Off>
);

/**
 * The row takes the height that the header leaves. Its layers are given an absolute fill and so
 * add no height of their own, which is why it needs the flex.
 */
const styles = StyleSheet.create({
  header: {
    marginLeft: MODULE_MARGIN_HORIZONTAL + MODULE_PADDING_HORIZONTAL,
    marginBottom: 8,
  },
  row: { flex: 1, marginBottom: MODULE_MARGIN_VERTICAL / 2 },
});
