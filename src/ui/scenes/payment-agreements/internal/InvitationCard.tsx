import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '~/ui/components/buttons/Button';
import { Card } from '~/ui/components/scene/Card';
import { TextBody } from '~/ui/components/text/TextBody';

type Props = Pick<ButtonProps, 'icon'> & {
  title: string;
  text: string;
  buttonLabel: string;
  onPress: () => void;
};

/** Invites the customer to do something about their e-invoices. */
export const InvitationCard = ({ title, text, buttonLabel, icon, onPress }: Props) => (
  <Card title={title}>
    <TextBody text={text} style={styles.text} />
    <Button
      type="submit"
      size="small"
      title={buttonLabel}
      icon={icon}
      onPress={onPress}
      style={styles.button}
    />
  </Card>
);

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: 20 },
});
