import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';

type Props = {
  labelText: string;
  inputDetailText?: string;
  colorSwatchForeground: ColorSwatchForeground;
  required?: boolean;
  hideRequiredAsterisk?: boolean;
};

/** One field of a box that opens a screen to type in: its name, and what was typed. */
export const PanelButtonField = ({
  labelText,
  inputDetailText,
  colorSwatchForeground: { color, theme },
  required = false,
  hideRequiredAsterisk = false,
}: Props) => (
  <View style={styles.field}>
    <View style={styles.label}>
      <TextPlain text={labelText} fontSize={13} color={color} />
      {required && !hideRequiredAsterisk && (
        <TextPlain
          text="*"
          fontSize={14}
          color={theme === 'light' ? color : colorScheme.actionColors.action.bg.color}
          style={styles.asterisk}
        />
      )}
    </View>
    {inputDetailText ? (
      <TextPlain
        text={inputDetailText}
        fontSize={14}
        fontWeight="black"
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  field: { flexShrink: 1 },
  label: { flexDirection: 'row' },
  asterisk: { marginLeft: 3 },
});
