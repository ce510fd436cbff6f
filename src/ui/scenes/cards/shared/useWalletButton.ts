import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AppWalletType, type PaymentCard } from '~/api/types/cards';
import { isAndroid, isIos } from '~/base/config/deviceInfo';
import { wallet } from '~/platform/wallet/wallet';
import { WalletSagaActions } from './WalletSagaActions';
import { useApplePayAvailable, useGooglePayAvailable } from './walletAvailability';
import { getAppleWalletIds } from './walletData';

const canAddToApplePay = async (card: PaymentCard) =>
  card.inAppWallets.some(({ type }) => type === AppWalletType.APPLE_PAY) &&
  wallet.canAddPaymentCard(getAppleWalletIds(card));

const canAddToGooglePay = async ({ tokens, inAppWallets }: PaymentCard) => {
  const walletIds = tokens
    .filter(({ type }) => type === AppWalletType.GOOGLE_PAY)
    .map(({ walletId }) => walletId);
  return (
    inAppWallets.some(({ type }) => type === AppWalletType.GOOGLE_PAY) &&
    (walletIds.length === 0 || wallet.canAddPaymentCard(walletIds))
  );
};

/** Whether the customer can add a card to the wallet of this phone. */
export const useWalletButton = (card: PaymentCard) => {
  const dispatch = useDispatch();
  const hasApplePay = useApplePayAvailable();
  const hasGooglePay = useGooglePayAvailable();
  const [decision, setDecision] = useState<{ card: PaymentCard; canAddToWallet: boolean }>();

  useEffect(() => {
    let isCurrent = true;
    const decide = async () => {
      if (card.userIsCardOwner && isIos() && hasApplePay) {
        return canAddToApplePay(card);
      }
      return card.userIsCardOwner && isAndroid() && hasGooglePay && canAddToGooglePay(card);
    };
    const finish = (canAddToWallet = false) => isCurrent && setDecision({ card, canAddToWallet });
    // A wallet that can't tell can't take the card either.
    decide().then(finish, () => finish());
    return () => {
      isCurrent = false;
    };
  }, [card, hasApplePay, hasGooglePay]);

  const isDecided = decision?.card === card;
  return {
    loading: !isDecided,
    canAddToWallet: isDecided && decision.canAddToWallet,
    addCardToWallet: () => {
      dispatch(WalletSagaActions.addCard(card));
    },
  };
};
