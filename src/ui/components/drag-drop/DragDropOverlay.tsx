/*
 * Lays the pivots, the dotted line and both labels over the list, all fed by the same shared drag
 * state. Two nested views place them sideways: the outer one follows the finger and hides
 * everything while it is out of bounds, the inner one moves it all to one side of the finger. That
 * shift depends on the width of the "from" label, which the label reports back once it is laid
 * out.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { isAndroid } from '~/base/config/deviceInfo';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { DragDropTextInfoFrom } from './DragDropTextInfoFrom';
import { DragDropTextInfoTarget } from './DragDropTextInfoTarget';
import { DragLineIndicator } from './DragLineIndicator';
import type { DragDropColorConfig, DragDropSegment } from './dragDropSegments';
import { PivotFromContainer } from './PivotFromContainer';
import { TargetPivots } from './TargetPivots';
import type { DragDropState } from './useDragDropState';
import { FINGER_GAP } from './useDragGesture';

type Props = {
  drag: DragDropState;
  segments: readonly DragDropSegment[];
  /** Of the row that was picked up last. */
  fromColors: DragDropColorConfig | undefined;
  labelFrom: string;
  labelTo: string;
};

/** Everything that is drawn over the list during a drag; it keeps beside the finger. */
export const DragDropOverlay = ({ drag, segments, fromColors, labelFrom, labelTo }: Props) => {
  const { dragX, dragXTouchSide, fromLabelWidth, outOfBounds } = drag;
  // The layer is as wide as the list, so its middle has to come under the finger: at x = 100 on a
  // display of 375 it moves by -87.5.
  const horizontalDrag = useAnimatedStyle(() => ({
    opacity: outOfBounds.get() ? 0 : 1,
    transform: [{ translateX: dragX.get() - displayWidth / 2 }],
  }));
  // With a label 80 wide, the shift is 40 plus the gap, times the touch side.
  const touchSideOffset = useAnimatedStyle(() => ({
    transform: [{ translateX: dragXTouchSide.get() * (fromLabelWidth.get() / 2 + FINGER_GAP) }],
  }));
  return (
    <Animated.View aria-hidden style={[styles.overlay, horizontalDrag]}>
      <Animated.View style={[StyleSheet.absoluteFill, touchSideOffset]}>
        {isAndroid() ? null : <TargetPivots drag={drag} segments={segments} />}
        {fromColors ? <PivotFromContainer drag={drag} colors={fromColors} /> : null}
        <DragLineIndicator drag={drag} />
        <DragDropTextInfoTarget drag={drag} labelTo={labelTo} />
        <DragDropTextInfoFrom
          drag={drag}
          labelFrom={labelFrom}
          onLabelLayout={({ nativeEvent }) => fromLabelWidth.set(nativeEvent.layout.width)}
        />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
