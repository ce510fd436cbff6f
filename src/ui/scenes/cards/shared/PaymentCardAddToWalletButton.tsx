import { StyleSheet, View, type ViewProps } from 'react-native';
import type { PaymentCard } from '~/api/types/cards';
import { Spinner } from '~/ui/components/loading/Spinner';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { AddToWalletButton } from './AddToWalletButton';
import { useWalletButton } from './useWalletButton';
import { useApplePayAvailable, useGooglePayAvailable } from './walletAvailability';

type Props = ViewProps & { paymentCard: PaymentCard };

const OfferedButton = ({ paymentCard, style, ...viewProps }: Props) => {
  const { loading, canAddToWallet, addCardToWallet } = useWalletButton(paymentCard);
  return (
    <View {...viewProps} style={[styles.column, !canAddToWallet && styles.fill, style]}>
      {loading && <Spinner />}
      <FadeGroup show={canAddToWallet} durationIn={250} durationOut={250} softMount>
        <AddToWalletButton onPress={addCardToWallet} />
      </FadeGroup>
    </View>
  );
};

/** Offers to add a card to the phone's wallet, where the bank and the phone allow it. */
export const PaymentCardAddToWalletButton = (props: Props) => {
  const hasApplePay = useApplePayAvailable();
  const hasGooglePay = useGooglePayAvailable();
  return hasApplePay || hasGooglePay ? <OfferedButton {...props} /> : null;
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
});
