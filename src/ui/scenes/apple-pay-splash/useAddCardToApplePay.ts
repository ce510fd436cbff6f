import { useState } from 'react';
import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { readPaymentCards } from '~/api/queries/cards/readPaymentCards';
import { paymentCardsQueryCategory } from '~/api/queries/cards/usePaymentCards';
import type { PaymentCard } from '~/api/types/cards';
import { sleep } from '~/base/helpers/sleep';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { wallet } from '~/platform/wallet/wallet';
import { isAppleWalletEncryptionData } from '~/ui/scenes/cards/shared/walletData';

const ACTIVITY_ID = 'useAddCardToApplePayGlobalActivity';
const MAXIMUM_ATTEMPTS = 3;
const ATTEMPT_PAUSE = 250;
/** Lets the wallet's own sheet close before the screen is uncovered. */
const UNCOVER_DELAY = 500;

/** The bank lists a new card of the wallet only after a moment. */
const useRetryListCard = () => {
  const api = useApi();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);

  const cardDidUpdate = async (card: PaymentCard, attempt = 0): Promise<boolean> => {
    if (attempt >= MAXIMUM_ATTEMPTS) {
      return false;
    }
    const cards = readPaymentCards(await api.listPaymentCards({ agreements }));
    const listed = cards.find(({ id }) => id === card.id);
    if (listed && listed.tokens.length !== card.tokens.length) {
      return true;
    }
    await sleep(ATTEMPT_PAUSE);
    return cardDidUpdate(card, attempt + 1);
  };

  return { cardDidUpdate };
};

export const useAddCardToApplePay = () => {
  const api = useApi();
  const dispatchError = useDispatchError();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { cardDidUpdate } = useRetryListCard();
  const [loading, setLoading] = useState(false);

  const enrol = async (card: PaymentCard) => {
    const data = await wallet.getWalletData(card);
    if (!isAppleWalletEncryptionData(data)) {
      return false;
    }
    void startGlobalActivity(ACTIVITY_ID);
    setLoading(true);
    const answer = await api.enrollApplePay({ cardCombinedKey: card.cardCombinedKey, ...data });
    const isActivated = await wallet.activateCard(answer);
    const isListed = await cardDidUpdate(card);
    if (!isActivated || !isListed) {
      return false;
    }
    void queryClient.invalidateQueries({ queryKey: [paymentCardsQueryCategory] });
    return true;
  };

  /** Tells whether the card is in the wallet now, and the bank knows. */
  const addCardToApplePay = async (card: PaymentCard) => {
    const isAdded = await enrol(card).catch((error) => {
      // The wallet's own sheet would wait for the card, above the reason.
      wallet.dismissWalletViewController();
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
      return false;
    });
    setLoading(false);
    await sleep(UNCOVER_DELAY);
    void stopGlobalActivity(ACTIVITY_ID);
    return isAdded;
  };

  return { addCardToApplePay, loading };
};
