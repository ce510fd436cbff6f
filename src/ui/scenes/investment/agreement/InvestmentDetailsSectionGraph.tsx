import { StyleSheet, View } from 'react-native';
import type { MarketValuePoint } from '~/api/types/investmentAgreements';
import { isIos } from '~/base/config/deviceInfo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import type { TimeSpan, TimeSpanChoice } from '~/ui/components/charts/TimeSpan';
import { TimeSpanSelect } from '~/ui/components/charts/TimeSpanSelect';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MarketValueChart } from './MarketValueChart';

const GRAPH_HEIGHT = 140;

type Props = {
  data?: readonly MarketValuePoint[];
  timeSpanList: readonly TimeSpanChoice[];
  timeSpanSelected: TimeSpan;
  isFetching: boolean;
  onTimeSpanChange: (timeSpan: TimeSpan) => void;
  openDetailedAreaChart: () => void;
  labelChartHeader: string;
  labelNoHistoryData: string;
};

/** How something has developed, below its heading. */
export const InvestmentDetailsSectionGraph = ({
  data,
  timeSpanList,
  timeSpanSelected,
  isFetching,
  onTimeSpanChange,
  openDetailedAreaChart,
  labelChartHeader,
  labelNoHistoryData,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { actionColors, mutedColors } = colorScheme;
  const actionColor = actionColors.action.bg.color;
  return (
    <View>
      <Txt.H3 text={labelChartHeader} style={styles.heading} />
      <View style={styles.controls}>
        <View style={styles.timeSpans}>
          <TimeSpanSelect
            timeSpanList={timeSpanList}
            value={timeSpanSelected}
            fetching={isFetching}
            color={mutedColors.mute1.fg.color}
            activeColor={actionColor}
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
      <View style={styles.graph}>
        {data?.length === 0 ? (
          <TextPlain text={labelNoHistoryData} fontSize={13} style={styles.noData} />
        ) : (
          <MarketValueChart
            points={data}
            height={GRAPH_HEIGHT}
            offsetTop={5}
            offsetBottom={30}
            lineColor={actionColor}
            areaGradientPatternColor={actionColor}
            areaBackgroundColor={mutedColors.mute1.bg.color}
            gridColor={mutedColors.mute2.fg.shade1}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 20 },
  controls: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  timeSpans: { flex: 1 },
  graph: { height: GRAPH_HEIGHT, justifyContent: 'center' },
  noData: { textAlign: 'center', paddingHorizontal: 30 },
});
