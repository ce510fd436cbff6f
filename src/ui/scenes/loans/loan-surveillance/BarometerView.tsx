/*
 * Places the barometer between its two labels and lets the three fade and grow in together. One
 * `progress` value, set going when the view mounts, is shared by the three cells and moved from 0
 * to 1 by a spring; each cell derives its opacity and scale from it.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Barometer } from './Barometer';

/**
 * Shorter than the pointer's delay in `Barometer`, so the bar begins to appear before the pointer
 * moves.
 */
const ENTRANCE_DELAY = 300;
const entranceSpring = springConfig({ damping: 200, stiffness: 280, mass: 3 });

type CellProps = { progress: SharedValue<number>; isWide?: boolean; children: ReactNode };

const Cell = ({ progress, isWide = false, children }: CellProps) => {
  // At progress 0 a cell is invisible and at 0.7 of its size; halfway it has half its opacity and
  // a scale of 0.85.
  const entrance = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.7 + 0.3 * progress.get() }],
  }));
  return (
    <Animated.View style={[isWide ? styles.wide : styles.narrow, entrance]}>
      {children}
    </Animated.View>
  );
};

type Props = {
  /** From 0, all that the left label says, to 4, all that the right one says. */
  value: number;
  labelNo: string;
  labelYes: string;
};

/** Tells how far something is from a no to a yes. */
export const BarometerView = ({ value, labelNo, labelYes }: Props) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(ENTRANCE_DELAY, withSpring(1, entranceSpring)));
  }, [progress]);

  return (
    <View style={styles.row}>
      <Cell progress={progress}>
        <TextPlain text={labelNo} fontSize={13} fontWeight="bold" style={styles.label} />
      </Cell>
      <Cell progress={progress} isWide>
        <Barometer value={value} />
      </Cell>
      <Cell progress={progress}>
        <TextPlain text={labelYes} fontSize={13} fontWeight="bold" style={styles.label} />
      </Cell>
    </View>
  );
};

/**
 * The labels take 40 each and the bar the rest: 220 in a row 300 wide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 20 },
  narrow: { width: 40, justifyContent: 'center' },
  wide: { flex: 1 },
  label: { textAlign: 'center' },
});
