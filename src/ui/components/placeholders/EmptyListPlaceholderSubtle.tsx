import { StyleSheet, View } from 'react-native';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { textTitle: string; textBody: string; color?: string };

export const EmptyListPlaceholderSubtle = ({ textTitle, textBody, color }: Props) => (
  <View style={styles.box}>
    <TextBrand text={textTitle} fontSizeName="cat" color={color} style={styles.title} />
    <TextPlain text={textBody} color={color} style={styles.body} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 20 },
  title: { marginBottom: 10, textAlign: 'center' },
  body: { textAlign: 'center' },
});
