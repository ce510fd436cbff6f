/*
 * Puts together the scrolling chart, its fixed value axis, the tooltip and the scroll bar. Scroll
 * state comes from one hook, the value scale and the ticks from another, and each is handed to all
 * the parts that need it, which keeps them aligned. The marks of the chosen point are shared
 * values and refs made here and given to both the chart and the tooltip. The tooltip lies beside
 * the scroll frame and not in it, so the frame does not cut off its bubbles.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { AreaChart, type SeriesFormats } from './AreaChart';
import type { AreaChartColorConfig } from './AreaChartColorConfig';
import { AreaChartFrameYAxis } from './AreaChartFrameYAxis';
import { AreaChartScrollView } from './AreaChartScrollView';
import { AreaChartToolTip } from './AreaChartToolTip';
import type { AreaChartCurveInterpolation } from './curves';
import type { LiveTextHandle } from './LiveText';
import { ScrollBar } from './ScrollBar';
import { useAreaChartProps } from './useAreaChartProps';
import { useScrollBarProps } from './useScrollBarProps';

const TOOLTIP_HEIGHT = 30;
const TIME_AXIS_HEIGHT = 32;

export type AreaChartHandle = {
  /** Hides the marks of the chosen point. */
  readonly blur: () => void;
};

export type AreaChartSeries<Item> = SeriesFormats<Item> & {
  data?: readonly Item[];
  yValue: (item: Item, index: number) => number;
  yAxisFormat: (value: number, index: number) => string;
  colorConfig: AreaChartColorConfig;
  curveInterpolation?: AreaChartCurveInterpolation;
};

type Props<Item> = AreaChartSeries<Item> & {
  width: number;
  /** Of it, what the axis leaves to the line. */
  frameWidth: number;
  height: number;
  xAxisGridInterval?: number;
  xAxisGridLabelInterval?: number;
  ticks?: number;
  scrollBarWidth?: number;
  /** Between two points, so that a finger can tell them apart. */
  minTouchDist?: number;
  componentRef?: Ref<AreaChartHandle>;
  /** Drawn by a quarter to the right, for a phone that is held sideways. */
  isTurned?: boolean;
};

/** A long series in a frame that scrolls sideways. */
export const AreaChartView = <Item,>({
  data = [],
  yValue,
  width,
  frameWidth,
  height,
  ticks: wantedTicks = 5,
  yAxisFormat,
  colorConfig,
  scrollBarWidth = 100,
  minTouchDist = 20,
  componentRef,
  isTurned,
  ...chartProps
}: Props<Item>) => {
  // Room for the value bubble and the time axis is taken off first: a height of 300 leaves 300 -
  // 30 - 32 = 238 for the graph.
  const graphHeight = height - TOOLTIP_HEIGHT - TIME_AXIS_HEIGHT;
  // The result is also spread into the scroll frame and the scroll bar. Their own width is written
  // after the spread, so that it wins.
  const scroll = useScrollBarProps({
    count: data.length,
    frameWidth,
    scrollWidth: scrollBarWidth,
    minTouchDist,
  });
  const { canvasPositionX, canvasWidth, frameWidthOutput, showScroll, stepDist } = scroll;
  const { yScale, ticks, tooltipVisibleValue } = useAreaChartProps({
    data,
    yValue,
    graphHeight,
    ticks: wantedTicks,
  });
  const dotValueX = useSharedValue(0);
  const dotValueY = useSharedValue(0);
  const yValueRef = useRef<LiveTextHandle>(null);
  const xValueRef = useRef<LiveTextHandle>(null);
  // One set for chart and tooltip: what a finger writes through the chart moves the tooltip at
  // once.
  const marks = { dotValueX, dotValueY, tooltipVisibleValue, yValueRef, xValueRef };
  // Only the visibility is changed. The place of the last point stays in the other values until
  // another one is picked.
  useImperativeHandle(componentRef, () => ({ blur: () => tooltipVisibleValue.set(0) }));

  /** How many frames have been scrolled past: only what lies around is drawn. */
  const [passedFrames, setPassedFrames] = useState(0);
  // Runs on the UI thread while the canvas moves, but sets state only when another whole frame has
  // been passed, so that scrolling does not render the chart at each step.
  useAnimatedReaction(
    () => Math.floor(-canvasPositionX.get() / frameWidth),
    (count, previous) => {
      if (count !== previous) {
        scheduleOnRN(setPassedFrames, count);
      }
    },
  );
  // One frame before the counted one and two after it are kept ready. With a frame of 300 and the
  // canvas at -750 the count is 2 and the section runs from 300 to 1500, while 750 to 1050 is
  // seen. This leaves time for the next render before an empty part could come into view. The
  // limits keep the section inside the canvas.
  const section = {
    start: Math.max(0, (passedFrames - 1) * frameWidth),
    end: Math.min(canvasWidth, (passedFrames + 3) * frameWidth),
  };
  const axisColor = colorConfig.grid;
  return (
    <View style={{ width, backgroundColor: colorConfig.background }}>
      <View style={styles.row}>
        <AreaChartScrollView {...scroll} width={frameWidthOutput} translateX={canvasPositionX}>
          <AreaChart
            {...chartProps}
            {...marks}
            isTurned={isTurned}
            data={data}
            x={(_item, index) => index * stepDist}
            y={yValue}
            width={frameWidthOutput}
            graphHeight={graphHeight}
            tickViewHeight={TIME_AXIS_HEIGHT}
            yScale={yScale}
            ticks={ticks}
            colorConfig={colorConfig}
            section={section}
          />
        </AreaChartScrollView>
        <AreaChartFrameYAxis
          width={width - frameWidthOutput}
          frameHeight={graphHeight}
          yScale={yScale}
          ticks={ticks}
          colorConfig={colorConfig}
          yAxisFormat={yAxisFormat}
        />
        <View style={[styles.bottomLine, { top: graphHeight - 2 }]}>
          <Svg width={frameWidth + 1} height={2}>
            <Line x1={0} x2={frameWidth + 1} y1={1} y2={1} stroke={axisColor} />
          </Svg>
        </View>
        <AreaChartToolTip
          {...marks}
          canvasPositionX={canvasPositionX}
          frameWidth={frameWidthOutput}
          frameHeight={graphHeight}
          colorConfig={colorConfig}
        />
      </View>
      <ScrollBar
        {...scroll}
        isTurned={isTurned}
        width={scrollBarWidth}
        height={40}
        colorConfig={colorConfig}
        disabled={!showScroll}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bottomLine: { position: 'absolute', left: 0, pointerEvents: 'none' },
});
