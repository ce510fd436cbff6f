import { StyleSheet, View } from 'react-native';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { textTitle: string; textBody: string };

export const EmptyListPlaceholderSubtle = ({ textTitle, textBody }: Props) => (
  <View style={styles.box}>
    <TextBrand text={textTitle} fontSizeName="cat" style={styles.title} />
    <TextPlain text={textBody} style={styles.body} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 20 },
  title: { marginBottom: 10, textAlign: 'center' },
  body: { textAlign: 'center' },
});
