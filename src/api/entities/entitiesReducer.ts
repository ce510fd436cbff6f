import { combineReducers } from 'redux';
import { accountDebitCreditReducer } from './accountDebitCreditReducer';
import { accountFuturePostingsPerDayReducer } from './accountFuturePostingsPerDayReducer';
import { accountNumberInformationReducer } from './accountNumberInformationReducer';
import { accountsReducer } from './accountsReducer';
import { agreementsForBatchPaymentReducer } from './agreementsForBatchPaymentReducer';
import { bankDaysReducer } from './bankDaysReducer';
import { currenciesReducer } from './currenciesReducer';
import { deprecatedCustomerPaymentLimitsReducer } from './deprecatedCustomerPaymentLimitsReducer';
import { futurePaymentsReducer } from './futurePaymentsReducer';
import { giroNumberInformationReducer } from './giroNumberInformationReducer';
import { loadingReducer } from './loadingReducer';
import { messagesReducer } from './messagesReducer';
import { paperflowEnrollmentsReducer } from './paperflowEnrollmentsReducer';
import { paymentAgreementsReducer } from './paymentAgreementsReducer';
import { termsReducer } from './termsReducer';
import { threadsReducer } from './threadsReducer';
import { tinkAccountsReducer } from './tinkAccountsReducer';
import { tinkCreateCredentialsReducer } from './tinkCreateCredentialsReducer';
import { tinkTransactionsReducer } from './tinkTransactionsReducer';
import { transactionDetailsReducer } from './transactionDetailsReducer';
import { transactionReducer } from './transactionReducer';
import { transactionSearchResultsReducer } from './transactionSearchResultsReducer';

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
  accountNumberInformation: accountNumberInformationReducer,
  paperflowEnrollments: paperflowEnrollmentsReducer,
  threads: threadsReducer,
  messages: messagesReducer,
  currencies: currenciesReducer,
  paymentAgreements: paymentAgreementsReducer,
  agreementsForBatchUpload: agreementsForBatchPaymentReducer,
  terms: termsReducer,
});
