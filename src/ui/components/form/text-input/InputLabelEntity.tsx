import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';
import { TextLabel } from './TextLabel';

type Props = {
  label?: string;
  required?: boolean;
  colorSwatchForeground?: ColorSwatchForeground;
};

/** Screen readers skip it: the input itself bears the name. */
export const InputLabelEntity = ({
  label,
  required = false,
  colorSwatchForeground = colorScheme.mutedColors.mute1.fg,
}: Props) => {
  const { color, theme } = colorSwatchForeground;
  return (
    <View aria-hidden style={styles.row}>
      <TextLabel text={label} color={color} style={styles.label} />
      {required && (
        <TextPlain
          text="*"
          fontSize={18}
          color={theme === 'light' ? color : colorScheme.actionColors.action.bg.color}
          style={styles.asterisk}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 18, paddingBottom: 4 },
  label: { flexShrink: 1 },
  asterisk: { height: 14, marginLeft: 3, transform: [{ translateY: -2 }] },
});
