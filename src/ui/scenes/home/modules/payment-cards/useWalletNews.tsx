/*
 * Watches the wallet state of the payment cards and reacts to it without drawing anything in the
 * module. For Apple Pay it can show a dialog about a pending card and request the promotion
 * overlay; for Google Pay it subscribes to the wallet and invalidates the card queries on its
 * events. Each part waits until its wallet is available.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { paymentCardsQueryCategory } from '~/api/queries/cards/usePaymentCards';
import { AppWalletType, type PaymentCard } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { subscribeToGoogleWallet } from '~/platform/wallet/wallet';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { usePaymentCardsForAgreements } from '~/ui/scenes/cards/shared/usePaymentCardsForAgreements';
import { WalletIcon } from '~/ui/scenes/cards/shared/WalletIcon';
import {
  useApplePayAvailable,
  useGooglePayAvailable,
} from '~/ui/scenes/cards/shared/walletAvailability';
import { isPendingOnDevice } from '~/ui/scenes/cards/shared/walletData';
import {
  MarketingOverlayActions,
  MarketingOverlayType,
} from '~/ui/scenes/home/shared/MarketingOverlayActions';

const { APPLE_PAY } = AppWalletType;

/** Tells the customer, once, that a card waits in Apple Pay to be confirmed. */
const useShowApplePayErrorHandler = (paymentCards: readonly PaymentCard[], isLoading: boolean) => {
  const isApplePayAvailable = useApplePayAvailable();
  const { labels } = useLabelProvider<'applePayErrorDialogTitle' | 'applePayErrorDialogMessage'>(
    SceneType.PAYMENT_CARD_DETAILS,
  );
  // A ref, since no render depends on it. It lasts while the component is mounted; a new mount
  // checks again.
  const isDone = useRef(false);
  // Reads the cards and labels of the latest render without making them dependencies of the effect
  // below.
  const showPendingCard = useEffectEvent(() => {
    if (paymentCards.some((card) => isPendingOnDevice(card, APPLE_PAY))) {
      Dialog.showAlert({
        iconComponent: <WalletIcon type={APPLE_PAY} />,
        title: labels.applePayErrorDialogTitle,
        message: labels.applePayErrorDialogMessage,
      });
    }
  });
  useEffect(() => {
    if (isApplePayAvailable && !isLoading && !isDone.current) {
      // Set even if no card is pending: the check runs on the first loaded list, and a card that
      // becomes pending later brings no dialog.
      isDone.current = true;
      showPendingCard();
    }
  }, [isApplePayAvailable, isLoading]);
};

/**
 * A single card that is already enrolled, or not offered for Apple Pay, makes this false. The
 * length check matters because `every` is true for an empty list.
 */
export const isApplePayUnused = (
  paymentCards: readonly Pick<PaymentCard, 'inAppWallets' | 'enrollments'>[],
) =>
  paymentCards.length > 0 &&
  paymentCards.every(
    ({ inAppWallets, enrollments }) =>
      inAppWallets.some(({ type }) => type === APPLE_PAY) && !enrollments.includes(APPLE_PAY),
  );

/** Promotes Apple Pay to customers who could use it and don't. */
const useShowApplePayPromotionOverlay = (paymentCards: readonly PaymentCard[]) => {
  const dispatch = useDispatch();
  // The hook stands first because `&&` may skip its right side, and a hook must run on each
  // render.
  const isOffered = useApplePayAvailable() && isApplePayUnused(paymentCards);
  // Depends on the boolean and not on the list, so fresh card data with the same outcome sends no
  // second request.
  useEffect(() => {
    if (isOffered) {
      dispatch(
        MarketingOverlayActions.showRequest(
          MarketingOverlayType.APPLE_PAY,
          'applePayPromotionOverlayId',
        ),
      );
    }
  }, [isOffered, dispatch]);
};

/** Follows what the phone's wallet does with the customer's cards. */
export const useWalletNews = () => {
  const { paymentCards, isLoading } = usePaymentCardsForAgreements();
  useShowApplePayErrorHandler(paymentCards, isLoading);
  useShowApplePayPromotionOverlay(paymentCards);

  const isGooglePayAvailable = useGooglePayAvailable();
  // What `subscribeToGoogleWallet` returns becomes the effect's cleanup, which runs on unmount or
  // when availability changes.
  useEffect(
    () =>
      isGooglePayAvailable
        ? subscribeToGoogleWallet(() => {
            // The key holds just the category, so it matches each query whose key begins with it.
            void queryClient.invalidateQueries({ queryKey: [paymentCardsQueryCategory] });
          })
        : undefined,
    [isGooglePayAvailable],
  );
};
