import type { MockRoute } from '../MockRoute';
import * as replies from '../otherBankReplies';
import { queryTinkTransactions } from '../tinkTransactionReplies';

export const otherBanksRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_TINK_PROVIDERS', replies.listProviders],
  ['GET', /\/api\/tink\/v1\/providers\/$/, replies.listProviders],
  ['GET', 'LIST_TINK_CREDENTIALS', replies.listCredentials],
  ['DELETE', 'DELETE_TINK_CREDENTIALS', replies.deleteCredential],
  ['GET', 'LIST_TINK_ACCOUNTS', replies.listOutside],
  ['POST', 'CREATE_TINK_CREDENTIALS', replies.createCredential],
  ['PUT', 'UPDATE_TINK_CREDENTIALS', replies.renewCredential],
  ['POST', 'REFRESH_TINK_CREDENTIALS', replies.refreshCredential],
  ['POST', 'ADD_SUPPLEMENTAL_INFORMATION_TO_TINK_CREDENTIALS', replies.addInformation],
  ['GET', 'GET_TINK_CREDENTIALS', replies.getCredential],
  ['POST', 'QUERY_TINK_TRANSACTIONS', queryTinkTransactions],
  ['GET', 'LIST_SERVICE_PROVIDERS', replies.listServiceProviders],
  ['GET', 'LIST_CONSENTS', replies.listBankConsents],
  ['POST', 'LIST_CONSENTS', replies.createBankConsent],
  ['DELETE', 'DELETE_CONSENT', replies.deleteBankConsent],
  ['DELETE', /mock\/consent/, replies.deleteBankConsent],
  ['PUT', /mock\/consent/, replies.updateBankConsent],
];
