import { enrollGooglePayResponse } from '~/mocks/stubs/cards/enrollGooglePayResponse';
import { paymentCardListStub, paymentRemarkResponseStub } from '~/mocks/stubs/cards/paymentCards';
import type { MockRoute } from '../MockRoute';
import { each, fixed, status, unwritten } from '../stubReplies';

export const cardsRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_PAYMENT_CARDS', each(() => paymentCardListStub)],
  ['POST', 'BLOCK_PAYMENT_CARD', unwritten('blockPaymentCardResponse')],
  ['POST', 'REORDER_CARD', unwritten('reorderCardResponseStub')],
  ['POST', 'ORDER_CARD', unwritten('orderCardResponseStub')],
  ['GET', 'PAYMENT_REMARK', each(() => () => paymentRemarkResponseStub())],
  ['GET', 'CARD_TYPES_FOR_ACCOUNT', unwritten('cardTypesForAccountResponseStub')],
  [
    'POST',
    'LIST_ACCOUNTS_ALLOWED_TO_ORDER_CARDS',
    unwritten('listAccountsAllowedToOrderCardsResponseStub'),
  ],
  ['POST', 'RETRIEVE_PIN_DK', unwritten('retrievePinResponseStub')],
  ['POST', 'REMOVE_TOKEN_PAYMENT_CARD', status(200)],
  ['POST', 'ENROLL_GOOGLE_PAY', fixed(() => enrollGooglePayResponse())],
];
