import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { AreaChartPlain } from '~/ui/components/charts/AreaChartPlain';
import { AreaChartView } from '~/ui/components/charts/AreaChartView';
import { AreaChartCurveInterpolation } from '~/ui/components/charts/curves';
import { LiveText, type LiveTextHandle } from '~/ui/components/charts/LiveText';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AreaChartScrubbableView } from '~/ui/scenes/investment/shared/charts/AreaChartScrubbableView';
import { getColorConfig } from '~/ui-catalog/kit/chartColors';
import { graphTestData } from '~/ui-catalog/kit/graphTestData';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';

type Sample = { readonly value: number };

const toSamples = (...values: number[]): Sample[] => values.map((value) => ({ value }));

const [tenValues, fiveValues] = graphTestData;

const samples: readonly { title: string; data?: readonly Sample[] }[] = [
  { title: '0) und' },
  { title: '1) [x]', data: toSamples(123) },
  { title: '2) [x, x]', data: toSamples(123, 123) },
  { title: '3) [a,a,a...]', data: toSamples(...tenValues, ...tenValues) },
  { title: '4) [b,b,b...]', data: toSamples(...fiveValues) },
  { title: '5) []', data: [] },
];

const formatPoint = ({ value }: Sample) => String(value);

const formats = {
  yValue: ({ value }: Sample) => value,
  xAxisFormat: formatPoint,
  xAxisFormatToolTip: formatPoint,
  yAxisFormat: String,
  yAxisFormatToolTip: String,
};

export const UICatalogGraphs = () => {
  const [index, setIndex] = useState(4);
  const yValueRef = useRef<LiveTextHandle>(null);
  const width = useSafeAreaFrame().width - 40;
  const { commonColors, mutedColors, actionColors, staticColors } = colorScheme;
  const colorConfig = getColorConfig();
  const action = actionColors.action.bg.color;
  const prime = commonColors.prime;
  const secondary = commonColors.secondary.bg.color;
  const data = samples[index]?.data;
  const plainProps = { data, width, height: 200, y: formats.yValue, showYAxisGrid: true };
  const primeColors = {
    lineColor: prime.fg.shade5,
    areaBackgroundColor: prime.bg.color,
    areaGradientPatternColor: secondary,
  };
  return (
    <SceneBackground navHeaderTop>
      <View style={styles.buttons}>
        {samples.map(({ title }, position) => (
          <ButtonShy
            key={title}
            title={title}
            type={position === index ? 'action' : 'normal'}
            onPress={() => setIndex(position)}
          />
        ))}
      </View>
      <ScrollView>
        <LiveText liveRef={yValueRef} style={styles.value} />
        <View style={{ backgroundColor: staticColors.white.color }}>
          <AreaChartScrubbableView
            {...formats}
            data={data}
            height={200}
            xAxisGridInterval={0}
            xAxisGridLabelInterval={0}
            colorConfig={{ ...colorConfig, background: staticColors.white.color }}
            curveInterpolation={AreaChartCurveInterpolation.CURVED}
            yValueRef={yValueRef}
            timeSpanSelected={TimeSpan.DAY}
            onTimeSpanChange={doNothing}
            openDetailedAreaChart={doNothing}
            dataIsFetching={false}
            labelNoHistoryData="Ingen data. Vælg venligst andet tidsinterval."
          />
        </View>
        <View style={[styles.block, { backgroundColor: colorConfig.background }]}>
          <AreaChartView
            {...formats}
            data={data}
            width={width}
            frameWidth={width - 50}
            height={200}
            xAxisGridInterval={2}
            xAxisGridLabelInterval={4}
            ticks={5}
            colorConfig={colorConfig}
            scrollBarWidth={width - 20}
            curveInterpolation={AreaChartCurveInterpolation.CURVED}
            minTouchDist={50}
          />
        </View>
        <View style={[styles.block, { backgroundColor: prime.bg.color }]}>
          <AreaChartPlain
            {...plainProps}
            {...primeColors}
            domainMinPaddingRatio={0.4}
            domainMaxPaddingRatio={0.2}
          />
        </View>
        <View style={[styles.block, { backgroundColor: mutedColors.mute2.bg.color }]}>
          <AreaChartPlain
            {...plainProps}
            lineColor={prime.fg.shade5}
            areaBackgroundColor={action}
            areaGradientPatternColor={action}
            backgroundColor={mutedColors.mute2.bg.color}
          />
        </View>
        <View style={[styles.block, { backgroundColor: prime.bg.color }]}>
          <AreaChartPlain
            {...plainProps}
            {...primeColors}
            backgroundColor={prime.bg.color}
            gridColor={prime.fg.shade5}
            labelColor={prime.fg.color}
          />
        </View>
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  value: { textAlign: 'center', height: 24 },
  block: { margin: 20 },
});
