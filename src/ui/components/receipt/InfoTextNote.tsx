import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { text?: string; color?: string; style?: StyleProp<ViewStyle> };

/** A remark under what it explains. */
export const InfoTextNote = ({ text, color, style }: Props) => (
  <View style={[styles.note, style]}>
    <Icon80 name="infoCircle" color={color} />
    <View style={styles.text}>
      <TextPlain text={text} fontSize={13} color={color} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row', paddingBottom: 20, paddingHorizontal: 30 },
  text: { flex: 1, paddingLeft: 10 },
});
