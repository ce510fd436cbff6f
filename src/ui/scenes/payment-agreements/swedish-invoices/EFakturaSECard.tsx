import { StyleSheet } from 'react-native';
import { Button } from '~/ui/components/buttons/Button';
import { Card } from '~/ui/components/scene/Card';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { title: string; text: string; buttonLabel: string; onPress: () => void };

/** Invites the customer to do something about their e-invoices. */
export const EFakturaSECard = ({ title, text, buttonLabel, onPress }: Props) => (
  <Card title={title}>
    <TextPlain text={text} style={styles.text} />
    <Button type="submit" title={buttonLabel} onPress={onPress} />
  </Card>
);

const styles = StyleSheet.create({ text: { textAlign: 'center', marginBottom: 20 } });
