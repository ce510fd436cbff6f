import { StyleSheet, View } from 'react-native';
import { LARGE_HEADER_HEIGHT } from '~/ui/components/headers/largeHeaderMotion';
import { TextBrand } from '~/ui/components/text/TextBrand';

/** In place of a list that has nothing in it, under a large header. */
export const ListPlaceholder = ({ text }: { text: string }) => (
  <View style={styles.space}>
    <View style={styles.above} />
    <TextBrand text={text} fontSizeName="rabbit" style={styles.text} />
    <View style={styles.below} />
  </View>
);

const styles = StyleSheet.create({
  space: { flex: 1, paddingTop: LARGE_HEADER_HEIGHT, paddingHorizontal: '16%' },
  above: { flex: 3 },
  text: { textAlign: 'center' },
  below: { flex: 4 },
});
