import { StyleSheet, View } from 'react-native';
import type { FontWeight } from '~/ui/components/text/fonts';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { name?: string; value?: string; fontWeight?: FontWeight };

/** One line of a receipt with a text at each end, if the bank tells one of them. */
export const ReceiptRow = ({ name, value, fontWeight = 'normal' }: Props) => {
  if (!name && !value) {
    return null;
  }
  const textProps = { fontSize: 13, fontWeight, numberOfLines: 1 };
  return (
    <View style={styles.row}>
      <TextPlain {...textProps} text={name} style={styles.name} />
      <TextPlain {...textProps} text={value} style={styles.value} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  value: { flex: 1, textAlign: 'right', paddingLeft: 40 },
});
