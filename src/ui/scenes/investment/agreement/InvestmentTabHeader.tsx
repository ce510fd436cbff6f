import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MarketValuePoint } from '~/api/types/investmentAgreements';
import { TIME_SPAN_HEIGHT } from '~/ui/components/charts/TimeSpanSelect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { INVESTMENT_SCROLL_TABS_RADIUS } from '~/ui/scenes/investment/shared/InvestmentScrollTabs';
import { MarketValueChart } from './MarketValueChart';

const GRAPH_HEIGHT = 100;
const TIME_SPAN_ROW_HEIGHT = TIME_SPAN_HEIGHT + 20;

type Props = {
  graphData?: readonly MarketValuePoint[];
  /** In the place of the chart. */
  emptyText: string;
  isLoadingGraph: boolean;
  renderTimeSpan: () => ReactNode;
  children: ReactNode;
};

/** Begins a list in the colours of the header above it: a chart, and figures below. */
export const InvestmentTabHeader = ({
  graphData = [],
  emptyText,
  isLoadingGraph,
  renderTimeSpan,
  children,
}: Props) => {
  const { bg, fg } = colorScheme.commonColors.investment;
  return (
    <View style={[styles.header, { backgroundColor: bg.variation1 }]}>
      {/* Pulled down, the list goes on in the colour of its head. */}
      <View style={[styles.backdrop, { backgroundColor: bg.variation1 }]} />
      <View style={styles.graph}>
        <LoadView loading={isLoadingGraph} size="small" colorTheme={fg.theme}>
          {graphData.length > 0 ? (
            <>
              <View style={styles.timeSpan}>{renderTimeSpan()}</View>
              <MarketValueChart
                points={graphData}
                height={GRAPH_HEIGHT}
                domainMinPaddingRatio={0.1}
                lineColor={fg.shade5}
                areaGradientPatternColor={fg.shade5}
                areaBackgroundColor={bg.color}
                gridColor={fg.shade1}
                backgroundColor={colorScheme.mutedColors.mute2.bg.color}
              />
            </>
          ) : (
            <TextPlain text={emptyText} color={fg.color} style={styles.noData} />
          )}
        </LoadView>
      </View>
      <Ruler color={fg.shade1} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { paddingTop: INVESTMENT_SCROLL_TABS_RADIUS, marginBottom: 10 },
  backdrop: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: 1000 },
  graph: { height: GRAPH_HEIGHT + TIME_SPAN_ROW_HEIGHT },
  timeSpan: { height: TIME_SPAN_ROW_HEIGHT, justifyContent: 'center' },
  noData: { paddingVertical: 60, paddingHorizontal: 30, textAlign: 'center' },
});
