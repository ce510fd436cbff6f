import { StyleSheet, View } from 'react-native';
import { isIos } from '~/base/config/deviceInfo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import type { TimeSpan, TimeSpanChoice } from '~/ui/components/charts/TimeSpan';
import { TimeSpanSelect } from '~/ui/components/charts/TimeSpanSelect';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  timeSpanList: readonly TimeSpanChoice[];
  timeSpanSelected: TimeSpan;
  isFetching: boolean;
  onTimeSpanChange: (timeSpan: TimeSpan) => void;
  openDetailedAreaChart: () => void;
};

/** How far back a chart looks, beside the button that has it fill the screen. */
export const TimeSpanRow = ({
  timeSpanList,
  timeSpanSelected,
  isFetching,
  onTimeSpanChange,
  openDetailedAreaChart,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  return (
    <View style={styles.row}>
      <View style={styles.timeSpans}>
        <TimeSpanSelect
          timeSpanList={timeSpanList}
          value={timeSpanSelected}
          fetching={isFetching}
          color={colorScheme.mutedColors.mute1.fg.color}
          activeColor={colorScheme.actionColors.action.bg.color}
          onPress={onTimeSpanChange}
        />
      </View>
      {isIos() && (
        <IconN80Button
          name="expand"
          accessibilityLabel={generalLabels.accessibilityNavigationInvestmentOverview}
          onPress={openDetailedAreaChart}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  timeSpans: { flex: 1 },
});
