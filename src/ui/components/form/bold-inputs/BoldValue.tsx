import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { text?: string; color?: string };

export const BoldValue = ({ text, color }: Props) => (
  <View style={styles.box}>
    <TextPlain
      text={text}
      fontSize={20}
      fontWeight="black"
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
      accessibilityRole={undefined}
      style={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', paddingHorizontal: 10 },
  text: { textAlign: 'center' },
});
