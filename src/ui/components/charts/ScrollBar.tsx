/*
 * Draws a track with a thumb that follows a finger. The gesture writes the wished position into
 * `scrollDragX`, while the thumb is placed by `scrollPositionX`, which the owner supplies. Nothing
 * is clamped here, so limits have to be applied on the way from one value to the other.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  type DerivedValue,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import type { AreaChartColorConfig } from './AreaChartColorConfig';

type Props = {
  width: number;
  height: number;
  thumbLength: number;
  scrollDragX: SharedValue<number>;
  scrollPositionX: DerivedValue<number>;
  colorConfig: AreaChartColorConfig;
  disabled: boolean;
  /**
   * Movement down the screen then counts as movement along the bar.
   */
  isTurned?: boolean;
};

export const ScrollBar = ({
  width,
  height,
  thumbLength,
  scrollDragX,
  scrollPositionX,
  colorConfig,
  disabled,
  isTurned = false,
}: Props) => {
  const start = useSharedValue(0);
  const gesture = usePanGesture({
    enabled: !disabled,
    // Translations count from where the gesture began, so the position at that moment has to be
    // remembered and added.
    onActivate: () => start.set(scrollPositionX.get()),
    // Told as seen on the screen, however the bar is turned.
    onUpdate: ({ translationX, translationY }) =>
      scrollDragX.set(start.get() + (isTurned ? translationY : translationX)),
    // Drops what was dragged beyond the end. With a range of 80 and a drag to 130 the thumb stays
    // at 80; were 130 kept, the thumb would jump on as soon as a longer series widened the range.
    onDeactivate: () => scrollDragX.set(scrollPositionX.get()),
  });
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: scrollPositionX.get() }],
  }));
  return (
    <View style={[styles.bar, { width, height }, disabled && styles.disabled]}>
      <View style={[styles.track, { backgroundColor: colorConfig.scrollBarBackground }]} />
      {!disabled && (
        <GestureDetector gesture={gesture}>
          <Animated.View style={[styles.grip, { width: thumbLength }, position]}>
            <View style={styles.thumb}>
              <View style={[styles.thumbBar, { backgroundColor: colorConfig.scrollBarThumb }]} />
            </View>
          </Animated.View>
        </GestureDetector>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingTop: 10 },
  disabled: { pointerEvents: 'none' },
  track: { height: 18, borderRadius: 9 },
  // A finger needs more room than the thumb has.
  grip: { position: 'absolute', top: 0, bottom: 0, left: 0, paddingTop: 10 },
  thumb: { height: 18, padding: 3 },
  thumbBar: { flex: 1, borderRadius: 9 },
});
