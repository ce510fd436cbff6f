import { listAccountsForCards, listCardTypes } from '~/mocks/customer/cardOrders';
import { listPaymentCards, removeCardToken } from '~/mocks/customer/paymentCards';
import { enrollGooglePayResponse } from '~/mocks/stubs/cards/enrollGooglePayResponse';
import { blockPaymentCard, orderCard, reorderCard, retrievePin } from '../cardReplies';
import type { MockRoute } from '../MockRoute';
import { readFromUrl } from '../readFromUrl';
import { each, fixed } from '../stubReplies';

export const cardsRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_PAYMENT_CARDS', each(() => listPaymentCards)],
  ['POST', 'BLOCK_PAYMENT_CARD', blockPaymentCard],
  ['POST', 'REORDER_CARD', reorderCard],
  ['POST', 'ORDER_CARD', orderCard],
  ['GET', 'PAYMENT_REMARK', fixed(() => false)],
  [
    'GET',
    'CARD_TYPES_FOR_ACCOUNT',
    each(
      () => (_, request) =>
        listCardTypes(readFromUrl(request, 'CARD_TYPES_FOR_ACCOUNT', '[ACCOUNT_COMBINED_KEY]')),
    ),
  ],
  ['POST', 'LIST_ACCOUNTS_ALLOWED_TO_ORDER_CARDS', each(() => listAccountsForCards)],
  ['POST', 'RETRIEVE_PIN_DK', retrievePin],
  ['POST', 'REMOVE_TOKEN_PAYMENT_CARD', each(() => removeCardToken)],
  ['POST', 'ENROLL_GOOGLE_PAY', fixed(() => enrollGooglePayResponse())],
];
