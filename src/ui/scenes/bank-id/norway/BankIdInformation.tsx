import { StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { text: string; showButton: boolean; buttonTitle: string; onPress: () => void };

export const BankIdInformation = ({ text, showButton, buttonTitle, onPress }: Props) => (
  <View style={styles.box}>
    <TextPlain text={text} fontSize={13} style={styles.text} />
    {showButton && <ButtonShy type="action" title={buttonTitle} onPress={onPress} />}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 30 },
  text: { marginBottom: 10, textAlign: 'center' },
});
