import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MarketValuePoint } from '~/api/types/investmentAgreements';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TimeSpanRow } from '~/ui/scenes/investment/shared/charts/TimeSpanRow';
import { MarketValueChart } from './MarketValueChart';

const GRAPH_HEIGHT = 140;

type Props = ComponentProps<typeof TimeSpanRow> & {
  data?: readonly MarketValuePoint[];
  error: unknown;
  errorConfig?: ErrorConfig;
  labelChartHeader: string;
  labelNoHistoryData: string;
};

/** How something has developed, below its heading. */
export const InvestmentDetailsSectionGraph = ({
  data,
  error,
  errorConfig,
  labelChartHeader,
  labelNoHistoryData,
  ...timeSpanProps
}: Props) => {
  const { actionColors, mutedColors } = colorScheme;
  const actionColor = actionColors.action.bg.color;
  const renderGraph = () => {
    if (!data && error) {
      return <FailedListPlaceholder error={error} errorConfig={errorConfig} />;
    }
    if (data?.length === 0) {
      return <TextPlain text={labelNoHistoryData} fontSize={13} style={styles.noData} />;
    }
    return (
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
    );
  };
  return (
    <View>
      <Txt.H3 text={labelChartHeader} style={styles.heading} />
      <TimeSpanRow {...timeSpanProps} />
      <View style={styles.graph}>{renderGraph()}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 20 },
  graph: { height: GRAPH_HEIGHT, justifyContent: 'center' },
  noData: { textAlign: 'center', paddingHorizontal: 30 },
});
