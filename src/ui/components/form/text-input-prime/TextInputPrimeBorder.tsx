import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { FieldSwatch } from './TextInputPrimeLabel';

type Props = { active: boolean; colorSwatchForeground?: FieldSwatch };

export const TextInputPrimeBorder = ({ active, colorSwatchForeground: swatch }: Props) => {
  const progress = useSharedValue(active ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(active ? 1 : 0, { duration: 300 }));
  }, [progress, active]);

  const colors =
    swatch?.theme === 'light'
      ? [swatch.shade2, swatch.color]
      : [colorScheme.foregroundColors.dark.shade2, colorScheme.actionColors.action.bg.color];
  const color = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], colors),
  }));
  return <Animated.View style={[styles.line, color]} />;
};

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, bottom: 6, height: 1 },
});
