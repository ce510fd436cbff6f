/*
 * Ties the endpoints for accounts abroad to their replies. Each one answers with a stub whatever
 * the request holds, and no state is kept here, so paying from such an account or taking money
 * home does not alter the transactions listed afterwards.
 */
import {
  listSwiftAccountHeadersResponseStub,
  listSwiftAccountTransactionsResponseStub,
  payFromAccountAbroadResponseStub,
  takeHomeFromAccountAbroadResponseStub,
  validatePayFromAccountAbroadResponseStub,
} from '~/mocks/stubs/foreignAccounts/foreignAccounts';
import type { MockRoute } from '../MockRoute';
import { each } from '../stubReplies';

export const accountsAbroadRoutes: readonly MockRoute[] = [
  ['POST', 'TAKE_HOME_FROM_ACCOUNT_ABROAD', each(() => takeHomeFromAccountAbroadResponseStub)],
  ['POST', 'LIST_SWIFT_ACCOUNT_TRANSACTIONS', each(() => listSwiftAccountTransactionsResponseStub)],
  ['POST', 'LIST_SWIFT_ACCOUNT_HEADERS', each(() => listSwiftAccountHeadersResponseStub)],
  ['POST', 'PAY_FROM_ACCOUNT_ABROAD', each(() => payFromAccountAbroadResponseStub)],
  [
    'POST',
    'VALIDATE_PAY_FROM_ACCOUNT_ABROAD',
    each(() => validatePayFromAccountAbroadResponseStub),
  ],
];
