import { TinkCredentialStatus } from '~/api/types/tink';
import { listTinkAccountsResponseStub } from '~/mocks/stubs/tink/tinkAccounts';
import { listTinkProvidersResponseStub } from '~/mocks/stubs/tink/tinkProviders';
import { emptyRecord } from '../computedReplies';
import type { MockRoute } from '../MockRoute';
import { fixed, status } from '../stubReplies';
import {
  createConsent,
  createTinkCredential,
  getTinkCredential,
  listConsents,
  listServiceProviders,
  listTinkCredentials,
} from '../tinkReplies';
import { queryTinkTransactions } from '../tinkTransactionReplies';

export const otherBanksRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_TINK_PROVIDERS', fixed(() => listTinkProvidersResponseStub())],
  ['GET', /\/api\/tink\/v1\/providers\/$/, fixed(() => listTinkProvidersResponseStub())],
  ['GET', 'LIST_TINK_CREDENTIALS', listTinkCredentials],
  ['DELETE', 'DELETE_TINK_CREDENTIALS', status(201)],
  ['GET', 'LIST_TINK_ACCOUNTS', fixed(() => listTinkAccountsResponseStub())],
  ['POST', 'CREATE_TINK_CREDENTIALS', createTinkCredential],
  [
    'GET',
    'GET_TINK_CREDENTIALS',
    getTinkCredential(TinkCredentialStatus.UPDATING),
    { isOnce: true },
  ],
  ['GET', 'GET_TINK_CREDENTIALS', getTinkCredential(TinkCredentialStatus.UPDATED)],
  ['POST', 'QUERY_TINK_TRANSACTIONS', queryTinkTransactions],
  ['GET', 'LIST_SERVICE_PROVIDERS', listServiceProviders],
  ['GET', 'LIST_CONSENTS', listConsents],
  ['POST', 'LIST_CONSENTS', createConsent],
  ['DELETE', /mock\/consent/, emptyRecord],
  ['PUT', /mock\/consent/, emptyRecord],
];
