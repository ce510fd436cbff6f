import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { Icon480 } from '~/ui/components/icons/Icon480';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  icon: IconN480Name;
  title: string;
  body: string;
  buttonText: string;
  onButtonPress: () => void;
};

/** How far an order is, and what the customer can do now. */
export const SigningState = ({ icon, title, body, buttonText, onButtonPress }: Props) => (
  <View style={styles.state}>
    <View style={styles.texts}>
      <Icon480 name={icon} size="large" />
      <TextBrand text={title} fontSizeName="cat" accessibilityRole="header" style={styles.text} />
      <TextPlain text={body} style={styles.text} />
    </View>
    <ButtonPlain type="action" title={buttonText} onPress={onButtonPress} />
  </View>
);

const styles = StyleSheet.create({
  state: { flex: 1, justifyContent: 'space-between', padding: 20 },
  texts: { alignItems: 'center', paddingTop: '16%' },
  text: { textAlign: 'center', marginTop: 20 },
});
