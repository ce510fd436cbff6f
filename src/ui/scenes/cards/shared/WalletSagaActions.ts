import type { PaymentCard } from '~/api/types/cards';
import { createAction } from '~/base/createAction';

const ADD_CARD = 'walletSaga/ADD_CARD';

export const WalletSagaActions = {
  ADD_CARD,
  /** To the phone's wallet. */
  addCard: (card: PaymentCard) => createAction(ADD_CARD, { card }),
} as const;
