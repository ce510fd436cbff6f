import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMarketHistoryResponseStub } from '~/mocks/stubs/investment/markets';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { AreaChartDetailed } from '~/ui/components/charts/AreaChartDetailed';
import { AreaChartDetailedHeader } from '~/ui/components/charts/AreaChartDetailedHeader';
import { GraphOrientation } from '~/ui/components/charts/GraphOrientation';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useHistoryPeriod } from '~/ui/scenes/investment/shared/charts/timeSpans';
import { useTimeStampList } from '~/ui/scenes/investment/shared/charts/timeStampLists';
import { usePriceSeries } from '~/ui/scenes/investment/shared/charts/usePriceSeries';
import { getColorConfig, getInvestmentColors } from '~/ui-catalog/kit/chartColors';

const colorings = { 'color 1': getInvestmentColors, 'color 2': getColorConfig };

export const UICatalogGraphAreaChartDetailed = () => {
  // Each drawing has new points; the compiler would keep the first ones.
  'use no memo';
  const [timeSpan, setTimeSpan] = useState<TimeSpan>(TimeSpan.YEAR);
  const [coloring, setColoring] = useState<keyof typeof colorings>('color 1');
  const [orientation, setOrientation] = useState<GraphOrientation>();
  const [closeCount, setCloseCount] = useState(0);
  const period = useHistoryPeriod(timeSpan);
  const { data, unit } = getMarketHistoryResponseStub({ ...period, marketCombinedKey: 'aaa' });
  const series = usePriceSeries(data ?? [], unit);
  const timeSpanList = useTimeStampList();
  const colorConfig = colorings[coloring]();
  const { background, textColor } = colorConfig;
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: background }]}>
      <AreaChartDetailed
        {...series}
        timeSpanList={timeSpanList}
        timeSpanSelected={timeSpan}
        fetching={false}
        colorConfig={colorConfig}
        orientation={orientation}
        renderTitle={() => <AreaChartDetailedHeader title="Test" color={textColor} />}
        onTimeSpanChange={setTimeSpan}
        onClose={() => {
          setCloseCount((count) => count + 1);
          setOrientation(GraphOrientation.PORTRAIT);
        }}
      />
      <View style={styles.controls}>
        <View style={styles.row}>
          {(['color 1', 'color 2'] as const).map((name) => (
            <ButtonShy
              key={name}
              title={name}
              color={textColor}
              onPress={() => setColoring(name)}
            />
          ))}
          <TextPlain text={`render: ${closeCount}`} fontSize={13} color={textColor} />
        </View>
        <View style={styles.row}>
          <ButtonShy
            title="PORTRAIT"
            color={textColor}
            onPress={() => setOrientation(GraphOrientation.PORTRAIT)}
          />
          <ButtonShy
            title="LANDSCAPE-LEFT"
            color={textColor}
            onPress={() => setOrientation(GraphOrientation.LANDSCAPE)}
          />
        </View>
        <TextPlain text={`Orientation: ${orientation ?? ''}`} fontSize={13} color={textColor} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  controls: { position: 'absolute', top: 0, left: 0, opacity: 0.5, padding: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
