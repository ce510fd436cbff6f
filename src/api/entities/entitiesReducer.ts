import { combineReducers } from 'redux';
import { accountDebitCreditReducer } from '~/api/dormant/entities/accountDebitCreditReducer';
import { accountFuturePostingsPerDayReducer } from '~/api/dormant/entities/accountFuturePostingsPerDayReducer';
import { accountNumberInformationReducer } from '~/api/dormant/entities/accountNumberInformationReducer';
import { agreementsForBatchPaymentReducer } from '~/api/dormant/entities/agreementsForBatchPaymentReducer';
import { bankDaysReducer } from '~/api/dormant/entities/bankDaysReducer';
import { deprecatedCustomerPaymentLimitsReducer } from '~/api/dormant/entities/deprecatedCustomerPaymentLimitsReducer';
import { futurePaymentsReducer } from '~/api/dormant/entities/futurePaymentsReducer';
import { giroNumberInformationReducer } from '~/api/dormant/entities/giroNumberInformationReducer';
import { loadingReducer } from '~/api/dormant/entities/loadingReducer';
import { messagesReducer } from '~/api/dormant/entities/messagesReducer';
import { paperflowEnrollmentsReducer } from '~/api/dormant/entities/paperflowEnrollmentsReducer';
import { paymentAgreementsReducer } from '~/api/dormant/entities/paymentAgreementsReducer';
import { paymentItemsReducer } from '~/api/dormant/entities/paymentItemsReducer';
import { signedDocumentListReducer } from '~/api/dormant/entities/signedDocumentListReducer';
import { signingCasesListReducer } from '~/api/dormant/entities/signingCasesListReducer';
import { termsReducer } from '~/api/dormant/entities/termsReducer';
import { threadsReducer } from '~/api/dormant/entities/threadsReducer';
import { tinkTransactionsReducer } from '~/api/dormant/entities/tinkTransactionsReducer';
import { transactionDetailsReducer } from '~/api/dormant/entities/transactionDetailsReducer';
import { transactionReducer } from '~/api/dormant/entities/transactionReducer';
import { transactionSearchResultsReducer } from '~/api/dormant/entities/transactionSearchResultsReducer';
import { accountsReducer } from './accountsReducer';
import { currenciesReducer } from './currenciesReducer';
import { tinkAccountsReducer } from './tinkAccountsReducer';
import { tinkCreateCredentialsReducer } from './tinkCreateCredentialsReducer';

/**
 * What request routines keep in the store. Of these, screens read only `currencies` and
 * `tinkCreateCredentials`; everything else that they show is in the query cache (`src/api/queries/`).
 */
export const entitiesReducer = combineReducers({
  accounts: accountsReducer,
  accountDebitCredit: accountDebitCreditReducer,
  transactions: transactionReducer,
  transactionDetails: transactionDetailsReducer,
  futurePayments: futurePaymentsReducer,
  giroNumberInformation: giroNumberInformationReducer,
  customerPaymentLimits: deprecatedCustomerPaymentLimitsReducer,
  bankDays: bankDaysReducer,
  accountsFuturePostingPerDay: accountFuturePostingsPerDayReducer,
  tinkCreateCredentials: tinkCreateCredentialsReducer,
  tinkTransactions: tinkTransactionsReducer,
  tinkAccounts: tinkAccountsReducer,
  loading: loadingReducer,
  transactionSearchResults: transactionSearchResultsReducer,
  paymentItems: paymentItemsReducer,
  accountNumberInformation: accountNumberInformationReducer,
  signedDocumentList: signedDocumentListReducer,
  paperflowEnrollments: paperflowEnrollmentsReducer,
  signingCasesList: signingCasesListReducer,
  threads: threadsReducer,
  messages: messagesReducer,
  currencies: currenciesReducer,
  paymentAgreements: paymentAgreementsReducer,
  agreementsForBatchUpload: agreementsForBatchPaymentReducer,
  terms: termsReducer,
});
