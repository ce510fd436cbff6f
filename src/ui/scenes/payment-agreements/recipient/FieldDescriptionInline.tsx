import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  labelText: string;
  inputDetailText: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** A value with its name before it. */
export const FieldDescriptionInline = ({ labelText, inputDetailText, color, style }: Props) => (
  <View style={[styles.row, style]}>
    <TextPlain text={labelText} fontSize={13} color={color} style={styles.label} />
    <TextPlain
      text={inputDetailText}
      fontSize={18}
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={styles.value}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  label: { marginRight: 6 },
  value: { flexShrink: 1 },
});
