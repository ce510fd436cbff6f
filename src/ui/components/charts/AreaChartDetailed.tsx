/*
 * Lays a chart with its title, time span choice and close button across a screen that itself stays
 * upright, by turning a panel a quarter to the right. The orientation prop opens and closes it;
 * the outer component keeps the panel drawn until its way out has ended, which the panel reports
 * back. Two shared values run the motion: one turns the panel, the other brings it down from above
 * the screen. On Android nothing is drawn.
 */
import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { isAndroid } from '~/base/config/deviceInfo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { type AreaChartHandle, type AreaChartSeries, AreaChartView } from './AreaChartView';
import { GraphOrientation } from './GraphOrientation';
import type { TimeSpan, TimeSpanChoice } from './TimeSpan';
import { TimeSpanSelect } from './TimeSpanSelect';

const HEADER_HEIGHT = 80;

/**
 * Turning and sliding share it while opening, so they stay in step. Critical damping would be 2 ×
 * √(2800 × 6) ≈ 259; with 1000 the panel settles without swinging past its place.
 */
const openingSpring = { damping: 1000, stiffness: 2800, mass: 6 };

type Props<Item> = AreaChartSeries<Item> & {
  timeSpanList: readonly TimeSpanChoice[];
  timeSpanSelected: TimeSpan;
  fetching: boolean;
  onTimeSpanChange: (timeSpan: TimeSpan) => void;
  onClose: () => void;
  renderTitle: () => ReactNode;
  orientation?: GraphOrientation;
};

/** A chart across the whole screen, for a phone that is held sideways. */
export const AreaChartDetailed = <Item,>(props: Props<Item>) => {
  const isOpen = props.orientation === GraphOrientation.LANDSCAPE;
  // Outlives isOpen: during the way out isOpen is already false, but the panel must stay mounted
  // to be seen sliding away.
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) {
    setIsDrawn(true);
  }
  return isDrawn && !isAndroid() ? (
    <LandscapePanel {...props} isOpen={isOpen} onClosed={() => setIsDrawn(false)} />
  ) : null;
};

const LandscapePanel = <Item,>({
  timeSpanList,
  timeSpanSelected,
  fetching,
  onTimeSpanChange,
  onClose,
  renderTitle,
  isOpen,
  onClosed,
  ...series
}: Props<Item> & { isOpen: boolean; onClosed: () => void }) => {
  const { generalLabels } = useLabelProvider();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useSafeAreaFrame();
  const rightGap = bottom > 0 ? 10 : 20;
  // The phone's height becomes the chart's width: 800 with insets of 50 and 30 leaves 800 - 50 -
  // 30 - 20 - 10 = 690.
  const chartWidth = height - top - bottom - 20 - rightGap;
  // Puts the panel's middle, around which it turns, on the middle of the screen. For 400 × 800 the
  // offset is 200: the panel is 800 × 400 at left -200 and top 200, and a quarter turn makes it
  // cover the screen exactly.
  const offset = (height - width) / 2;
  const chart = useRef<AreaChartHandle>(null);

  const turn = useSharedValue(0);
  const slide = useSharedValue(0);
  // Reaches the latest onClosed, a new function at each render of the parent, without making it a
  // dependency that would restart the springs.
  const reportClosed = useEffectEvent(onClosed);
  useLayoutEffect(() => {
    turn.set(
      withSpring(
        isOpen ? -1 : 0,
        isOpen ? openingSpring : { damping: 600, stiffness: 1800, mass: 4 },
      ),
    );
    const finish = () => reportClosed();
    // Reopening during the way out replaces the closing spring. Its callback then gets false, so
    // the panel is not unmounted while it comes back.
    slide.set(
      isOpen
        ? withSpring(1, openingSpring)
        : withSpring(0, { damping: 600, stiffness: 1500, mass: 4 }, (isFinished) => {
            if (isFinished) {
              scheduleOnRN(finish);
            }
          }),
    );
  }, [isOpen, turn, slide]);

  // At slide 0, a width of 400 and an offset of 200 move the panel up by 600, which puts its lower
  // edge at the top of the screen.
  const layerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: (slide.get() - 1) * (width + offset) }],
  }));
  const panelStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${-90 * turn.get()}deg` }],
  }));
  const contentStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(turn.get(), [-1, 1], [0, -20]) }],
  }));
  // After the turn the panel's left side lies at the top of the phone, so the top inset is needed
  // on the left and the bottom one on the right.
  const sideSpaces = { paddingLeft: top + 20, paddingRight: bottom + rightGap };
  const { background, textColor, graphLineColor } = series.colorConfig;
  return (
    <View style={styles.frame}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.openLayer, layerStyle]}>
        <Animated.View
          style={[
            styles.panel,
            { top: offset, left: -offset, width: height, height: width },
            { backgroundColor: background },
            panelStyle,
          ]}
        >
          <Animated.View style={contentStyle}>
            <View style={[styles.header, sideSpaces]}>
              <View style={styles.title}>{renderTitle()}</View>
              <View style={styles.timeSpans}>
                <TimeSpanSelect
                  timeSpanList={timeSpanList}
                  value={timeSpanSelected}
                  fetching={fetching}
                  color={textColor}
                  activeColor={graphLineColor}
                  onPress={(timeSpan) => {
                    // The marks stand at a point of the old time span, so they are hidden before
                    // another one is asked for.
                    chart.current?.blur();
                    onTimeSpanChange(timeSpan);
                  }}
                />
              </View>
              <View style={styles.closer}>
                <IconN80Button
                  name="compress"
                  color={textColor}
                  accessibilityLabel={generalLabels.accessibilityNavigationCloseButton}
                  onPress={onClose}
                />
              </View>
            </View>
            {series.data && (
              <View style={{ marginLeft: top + 20, height: width - 60 }}>
                <AreaChartView
                  {...series}
                  isTurned
                  width={chartWidth}
                  frameWidth={chartWidth - 80}
                  height={width - HEADER_HEIGHT - 30}
                  scrollBarWidth={chartWidth - 80}
                  componentRef={chart}
                />
              </View>
            )}
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  // Waiting above the screen, the panel would make a browser's page higher.
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  openLayer: { pointerEvents: 'box-none' },
  panel: { position: 'absolute' },
  header: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  timeSpans: { width: 300, marginRight: -20 },
  closer: { width: 80, alignItems: 'flex-end', marginRight: -12 },
});
