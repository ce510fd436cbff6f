import { StyleSheet } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getCounter } from '../text-input/TextInputEntityCounter';
import { TextLabel } from '../text-input/TextLabel';
import type { FieldSwatch } from './TextInputPrimeLabel';

type Props = {
  maxLength?: number;
  value?: string;
  show?: boolean;
  colorSwatchForeground?: FieldSwatch;
};

export const TextInputPrimeCounter = ({ maxLength, value, show, colorSwatchForeground }: Props) => {
  if (!show || maxLength === undefined) {
    return null;
  }
  const { isExceeded, text } = getCounter(value, maxLength);
  const { spotColors, foregroundColors } = colorScheme;
  const { color } = colorSwatchForeground ?? (isExceeded ? spotColors.red : foregroundColors.dark);
  return <TextLabel text={text} color={color} style={styles.counter} />;
};

const styles = StyleSheet.create({ counter: { letterSpacing: 0.5 } });
