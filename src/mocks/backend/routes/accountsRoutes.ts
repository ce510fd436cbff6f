import {
  bankGiroDepositSsoCredentialsResponseStub,
  listGiroNumberAccountsResponseStub,
} from '~/mocks/stubs/accounts/accountChanges';
import {
  changeNemKonto,
  createAccount,
  getAccountDetails,
  listAccounts,
  listCoverageAccounts,
  updateAccountFavorite,
  updateAccountName,
  updateAccountOrder,
} from '../accountReplies';
import { listDebitCreditAmounts } from '../activityReplies';
import { getAccountProcessStatus, refuseAccountUpdate } from '../computedReplies';
import type { MockRoute } from '../MockRoute';
import {
  createOverdraftAgreement,
  deleteOverdraftAgreement,
  editOverdraftAgreement,
  listOverdraftAgreements,
} from '../overdraftReplies';
import { each } from '../stubReplies';

export const accountsRoutes: readonly MockRoute[] = [
  ['POST', 'ACCOUNTS', listAccounts],
  ['POST', 'UPDATE_ACCOUNT_DETAILS', refuseAccountUpdate],
  ['GET', 'GET_ACCOUNT_DETAILS', getAccountDetails],
  ['POST', 'LIST_ACCOUNTS_DEBIT_CREDIT_AMOUNTS', listDebitCreditAmounts],
  ['GET', 'CREATE_ACCOUNT_PROCESS_STATUS', getAccountProcessStatus],
  ['GET', 'LIST_AVAILABLE_COVERAGE_ACCOUNTS', listCoverageAccounts],
  ['POST', 'CREATE_ACCOUNT', createAccount],
  ['POST', 'INIT_SSO', each(() => bankGiroDepositSsoCredentialsResponseStub)],
  ['PUT', 'EDIT_AVOID_OVERDRAFT_AGREEMENT', editOverdraftAgreement],
  ['DELETE', 'DELETE_AVOID_OVERDRAFT_AGREEMENT', deleteOverdraftAgreement],
  ['PUT', 'UPDATE_ACCOUNT_FAVORITE_MARK', updateAccountFavorite],
  ['PUT', 'UPDATE_ACCOUNT_NAME', updateAccountName],
  ['POST', 'LIST_GIRO_NUMBER_ACCOUNTS', each(() => listGiroNumberAccountsResponseStub)],
  ['POST', 'CREATE_AVOID_OVERDRAFT_AGREEMENT', createOverdraftAgreement],
  ['POST', 'LIST_AVOID_OVERDRAFT_AGREEMENTS', listOverdraftAgreements],
  ['POST', 'CHANGE_NEM_KONTO', changeNemKonto],
  ['PUT', 'UPDATE_ACCOUNT_SORTING', updateAccountOrder, { delay: 1500 }],
];
