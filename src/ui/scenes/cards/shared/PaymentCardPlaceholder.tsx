import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { PAYMENT_CARD_WIDTH } from './PaymentCardItem';

/** Stands where the cards would be. */
export const PaymentCardPlaceholder = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <TextPlain text={text} fontSize={13} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: PAYMENT_CARD_WIDTH,
    height: PAYMENT_CARD_WIDTH,
    paddingHorizontal: 20,
    paddingBottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
});
