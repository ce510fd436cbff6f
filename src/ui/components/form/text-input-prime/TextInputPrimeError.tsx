import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextPlainProps } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TextLabel } from '../text-input/TextLabel';
import { LayoutSlideAnimation } from './LayoutSlideAnimation';
import type { FieldSwatch } from './TextInputPrimeLabel';

type Props = { error?: string; textProps?: TextPlainProps; colorSwatchForeground?: FieldSwatch };

export const TextInputPrimeError = ({ error, textProps, colorSwatchForeground: swatch }: Props) => {
  // Stays readable while the line closes.
  const [shownError, setShownError] = useState(error);
  if (error && error !== shownError) {
    setShownError(error);
  }
  const { color } = swatch?.theme === 'light' ? swatch : colorScheme.spotColors.red;
  return (
    <LayoutSlideAnimation show={Boolean(error)} onCloseComplete={() => setShownError(undefined)}>
      {shownError && (
        <View style={styles.error}>
          <TextLabel text={shownError} color={color} {...textProps} />
        </View>
      )}
    </LayoutSlideAnimation>
  );
};

const styles = StyleSheet.create({ error: { paddingBottom: 10 } });
