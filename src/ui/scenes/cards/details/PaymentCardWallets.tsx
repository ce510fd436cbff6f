import { StyleSheet, View } from 'react-native';
import type { PaymentCard, PaymentCardToken } from '~/api/types/cards';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentCardAddToWalletButton } from '../shared/PaymentCardAddToWalletButton';
import { useApplePayAvailable, useGooglePayAvailable } from '../shared/walletAvailability';
import { WalletTokenItem } from './WalletTokenItem';

type Props = { paymentCard: PaymentCard; onRemove: (token: PaymentCardToken) => unknown };

/** In which wallets the card is, and the way into this phone's. */
export const PaymentCardWallets = ({ paymentCard, onRemove }: Props) => {
  const { labels } = useLabelProvider<'walletsTitle'>();
  const hasApplePay = useApplePayAvailable();
  const hasGooglePay = useGooglePayAvailable();
  if (!hasApplePay && !hasGooglePay) {
    return null;
  }
  const { enrollments, tokens, userIsCardOwner } = paymentCard;
  return (
    <View style={[styles.section, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
      {enrollments.length > 0 && (
        <>
          <TextPlain text={labels.walletsTitle} fontSize={13} uppercase style={styles.title} />
          {tokens.map((token) => (
            <WalletTokenItem
              key={token.tokenId}
              token={token}
              onRemove={userIsCardOwner ? () => onRemove(token) : undefined}
            />
          ))}
        </>
      )}
      <PaymentCardAddToWalletButton paymentCard={paymentCard} style={styles.add} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { borderTopWidth: 1, paddingTop: 20 },
  title: { marginBottom: 10, textAlign: 'center' },
  add: { marginTop: 20 },
});
