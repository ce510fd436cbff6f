import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';

/** Why there is nothing to choose. */
export const ErrorMessage = ({ text }: { text: string }) => (
  <View style={styles.block}>
    <TextPlain text={text} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  block: { height: 200, paddingHorizontal: 42, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
