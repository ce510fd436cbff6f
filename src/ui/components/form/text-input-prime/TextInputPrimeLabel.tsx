import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';
import { TextLabel } from '../text-input/TextLabel';
import { useSpringProgress } from './useSpringProgress';

const FLOATING_SCALE = 11 / 14;

/** What a field on a coloured background takes from the colours there. */
export type FieldSwatch = Pick<ColorSwatchForeground, 'color' | 'shade2' | 'theme'>;

type Props = {
  text?: string;
  /** Floats above the value instead of resting in its place. */
  active: boolean;
  width: number;
  required?: boolean;
  colorSwatchForeground?: FieldSwatch;
};

export const TextInputPrimeLabel = ({
  text,
  active,
  width,
  required = false,
  colorSwatchForeground: swatch,
}: Props) => {
  const progress = useSpringProgress(active);
  const motion = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(progress.get(), [0, 1], [0, -22]) },
      { scale: interpolate(progress.get(), [0, 1], [1, FLOATING_SCALE]) },
    ],
  }));
  return (
    <Animated.View
      aria-hidden
      style={[styles.row, { width: active ? width / FLOATING_SCALE : width }, motion]}
    >
      <TextLabel text={text} color={swatch?.color} numberOfLines={1} />
      {required && (
        <TextPlain
          text="*"
          fontSize={18}
          color={
            swatch?.theme === 'light' ? swatch.color : colorScheme.actionColors.action.bg.color
          }
          style={styles.asterisk}
        />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', transformOrigin: 'left center' },
  asterisk: { marginLeft: 3, transform: [{ translateY: -2 }] },
});
