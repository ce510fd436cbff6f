import { StyleSheet, View } from 'react-native';
import type { PaymentCard } from '~/api/types/cards';
import { useIntl } from '~/content/formatting/useIntl';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { formatPaymentCardAccount } from './paymentCardTexts';

export const PAYMENT_CARD_HEADER_HEIGHT = 40;

/** The account behind a card. */
export const PaymentCardHeader = ({ paymentCard }: { paymentCard: PaymentCard }) => (
  <View style={styles.header}>
    <TextPlain text={paymentCard.accountName} fontSize={14} fontWeight="bold" style={styles.name} />
    <TextPlain text={formatPaymentCardAccount(useIntl(), paymentCard)} fontSize={13} />
  </View>
);

const styles = StyleSheet.create({
  header: { height: PAYMENT_CARD_HEADER_HEIGHT, alignItems: 'center' },
  name: { marginBottom: 4 },
});
