/*
 * Lays the shortcuts out in a row that scrolls sideways, or shows one wide tile when there are
 * none. The list keeps no state: it draws the entries in the order given and passes the module
 * height on to each tile, which measures itself.
 */
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  MODULE_BORDER_RADIUS,
  MODULE_MARGIN_HORIZONTAL,
  MODULE_PADDING_HORIZONTAL,
} from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { ModuleRecentActivityItem } from './ModuleRecentActivityItem';
import { ROW_INSET } from './tileMeasures';
import type { RecentActivity } from './useRecentActivities';

type EmptyLabels = 'noShortcutsLabel' | 'noShortcutsAlertTitle' | 'noShortcutsAlertMessage';

const NoShortcuts = () => {
  const { labels } = useLabelProvider<EmptyLabels>(SceneType.HOME);
  const { bg, fg } = colorScheme.commonColors.dashboard;
  // There is no shortcut to open from this tile, so a press only shows an alert, with texts from
  // the same labels as the tile.
  const explain = useSinglePress(() =>
    Dialog.showAlert({
      title: labels.noShortcutsAlertTitle,
      message: labels.noShortcutsAlertMessage,
    }),
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      onPress={explain}
      style={[styles.noShortcuts, { backgroundColor: bg.variation1 }]}
    >
      <TextPlain text={labels.noShortcutsLabel} color={fg.color} accessibilityRole={undefined} />
    </TouchableOpacity>
  );
};

type Props = { recentActivities: readonly RecentActivity[]; moduleHeight: number };

/**
 * Scrolling is locked when the list is empty. Keys join type and quick link, as in
 * recent-activity-QuickLink-ScanPay, so a list must not hold the same pair twice.
 */
export const RecentActivityList = ({ recentActivities, moduleHeight }: Props) => (
  <ScrollView
    horizontal
    scrollEnabled={recentActivities.length > 0}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {recentActivities.map(({ type, quickLink }) => (
      <ModuleRecentActivityItem
        key={`recent-activity-${type}-${quickLink}`}
        quickLink={quickLink}
        moduleHeight={moduleHeight}
      />
    ))}
    {recentActivities.length === 0 && <NoShortcuts />}
  </ScrollView>
);

/**
 * The content of a horizontal scroll view has no fixed width to fill, so the empty tile takes its
 * own from the display. With a display of 390 and, say, a margin of 16 and a padding of 12, it is
 * 362 wide.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: ROW_INSET },
  noShortcuts: {
    width: displayWidth - MODULE_MARGIN_HORIZONTAL - MODULE_PADDING_HORIZONTAL,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MODULE_BORDER_RADIUS,
  },
});
