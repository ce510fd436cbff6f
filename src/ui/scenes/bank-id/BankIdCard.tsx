import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { Card } from '~/ui/components/scene/Card';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  title: string;
  body: string;
  /** Without it the card only tells something. */
  buttonText?: string;
  icon?: IconN80Name;
  onPress?: () => unknown;
};

export const BankIdCard = ({ title, body, buttonText, icon, onPress }: Props) => (
  <Card title={title} containerStyle={styles.card}>
    <TextPlain text={body} fontSize={13} style={styles.body} />
    {buttonText ? (
      <View style={styles.button}>
        <ButtonPlain type="action" title={buttonText} icon={icon} onPress={onPress} />
      </View>
    ) : null}
  </Card>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, marginBottom: 10 },
  body: { textAlign: 'center' },
  button: { alignItems: 'center', marginTop: 20 },
});
