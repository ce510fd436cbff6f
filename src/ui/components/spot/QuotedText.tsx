import { StyleSheet, View } from 'react-native';
import { nilOrEmpty } from '~/base/helpers/values';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';

const QuotationMark = ({ text }: { text: string }) => (
  <View style={styles.mark}>
    <TextComp text={text} fontSize={24} fontWeight="black" />
  </View>
);

export const QuotedText = ({ text }: { text?: string }) =>
  nilOrEmpty(text) ? null : (
    <View style={styles.row}>
      <QuotationMark text={'\u201C'} />
      <TextPlain text={text} fontSize={14} fontWeight="bold" style={styles.text} />
      <QuotationMark text={'\u201D'} />
    </View>
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingBottom: 18,
  },
  mark: { width: 30, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, textAlign: 'center', paddingBottom: 3 },
});
