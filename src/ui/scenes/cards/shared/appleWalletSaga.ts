import { call, put, takeLatest } from 'typed-redux-saga';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { paymentCardsQueryCategory } from '~/api/queries/cards/usePaymentCards';
import type { PaymentCard } from '~/api/types/cards';
import { isIos } from '~/base/config/deviceInfo';
import { createLogger } from '~/base/createLogger';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { wallet } from '~/platform/wallet/wallet';
import { WalletSagaActions } from './WalletSagaActions';
import { isAppleWalletEncryptionData, isGooglePayWalletData } from './walletData';

const logger = createLogger('walletSaga');

/** Tells which request the wallet's data are for. */
const prepareEnrolment = ({ cardCombinedKey }: PaymentCard, walletData: unknown) => {
  const { api } = getVyxApi();
  if (isGooglePayWalletData(walletData)) {
    logger.log('Enrolling card for Google Pay at Vyx');
    return () => api.enrollGooglePay({ cardCombinedKey, ...walletData });
  }
  if (isAppleWalletEncryptionData(walletData)) {
    logger.log('Enrolling card for Apple Pay at Vyx');
    return () => api.enrollApplePay({ cardCombinedKey, ...walletData });
  }
  throw new Error('Unexpected wallet data');
};

function* enrolCard(sendEnrolment: () => Promise<unknown>) {
  try {
    return yield* call(sendEnrolment);
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error));
    throw error;
  }
}

function* addCard({ card }: ReturnType<typeof WalletSagaActions.addCard>) {
  logger.log('Adding card to wallet');
  try {
    const walletData = yield* call(wallet.getWalletData, card);
    const answer = yield* call(enrolCard, prepareEnrolment(card, walletData));
    yield* call(wallet.activateCard, answer);
    const { queryClient } = getVyxApi();
    yield* call(() => queryClient.invalidateQueries({ queryKey: [paymentCardsQueryCategory] }));
  } catch {
    // The wallet explains its own failures, and a customer who leaves it knows.
    logger.warn('The card was not added to the wallet');
    if (isIos()) {
      wallet.dismissWalletViewController();
    }
  }
}

/** Adds a card to the phone's wallet. The next request takes the place of one that still waits. */
export default function* appleWalletSaga() {
  yield* takeLatest(WalletSagaActions.ADD_CARD, addCard);
}
