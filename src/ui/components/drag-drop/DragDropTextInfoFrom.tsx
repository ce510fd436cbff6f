/*
 * Places a label over the picked-up row with three nested views, each with one task: the outer one
 * covers the row, the next slides towards the target's side, the inner one fades in. The label's
 * layout event is handed up to the overlay, which needs the width.
 */
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withDelay, withSpring } from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { softSpring } from './dragDropStyles';
import { TextContainer } from './TextContainer';
import type { DragDropState } from './useDragDropState';

/** From the row's edge to the label's middle, once the finger has left the row. */
const LABEL_INSET = 26;

type Props = {
  drag: DragDropState;
  labelFrom: string;
  onLabelLayout: (event: LayoutChangeEvent) => void;
};

/** The label on the row that was picked up. */
export const DragDropTextInfoFrom = ({ drag, labelFrom, onLabelLayout }: Props) => {
  const { fromPosition, fromHeight, scrollValue, isActive, targetDirection } = drag;
  // Positions count from the top of the list's content, so the scroll offset is taken off to get
  // the place on screen.
  const row = useAnimatedStyle(() => ({
    height: fromHeight.get(),
    transform: [{ translateY: fromPosition.get() - scrollValue.get() }],
  }));
  // In a row 80 high the label's middle moves 14 from the centre (40 - 26), down for direction 1
  // and up for -1. When the drag is no longer active it jumps back without a spring.
  const slide = useAnimatedStyle(() => {
    const offset = targetDirection.get() * (fromHeight.get() / 2 - LABEL_INSET);
    return { transform: [{ translateY: isActive.get() ? withSpring(offset, softSpring) : 0 }] };
  });
  const fade = useAnimatedStyle(() => ({
    opacity: isActive.get() ? withDelay(300, withSpring(1, springConfig())) : 0,
  }));
  return (
    <Animated.View style={[styles.row, row]}>
      <Animated.View style={[styles.fill, slide]}>
        <Animated.View style={[styles.fill, styles.label, fade]}>
          <TextContainer title={labelFrom} onLabelLayout={onLabelLayout} />
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { position: 'absolute', width: '100%' },
  fill: { flex: 1 },
  label: { alignItems: 'center', justifyContent: 'center' },
});
