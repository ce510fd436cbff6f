import { combineReducers } from 'redux';
import { accountDebitCreditReducer } from './accountDebitCreditReducer';
import { accountNumberInformationReducer } from './accountNumberInformationReducer';
import { accountsFuturePostingPerDayReducer } from './accountsFuturePostingPerDayReducer';
import { accountsReducer } from './accountsReducer';
import { agreementsForBatchPaymentReducer } from './agreementsForBatchPaymentReducer';
import { bankDaysReducer } from './bankDaysReducer';
import { currenciesReducer } from './currenciesReducer';
import { customerPaymentLimitsReducer } from './customerPaymentLimitsReducer';
import { futurePaymentsReducer } from './futurePaymentsReducer';
import { giroNumberInformationReducer } from './giroNumberInformationReducer';
import { loadingReducer } from './loadingReducer';
import { messagesReducer } from './messagesReducer';
import { paperflowEnrollmentsReducer } from './paperflowEnrollmentsReducer';
import { paymentAgreementsReducer } from './paymentAgreementsReducer';
import { paymentItemsReducer } from './paymentItemsReducer';
import { signedDocumentListReducer } from './signedDocumentListReducer';
import { signingCasesListReducer } from './signingCasesListReducer';
import { termsReducer } from './termsReducer';
import { threadsReducer } from './threadsReducer';
import { tinkAccountsReducer } from './tinkAccountsReducer';
import { tinkCreateCredentialsReducer } from './tinkCreateCredentialsReducer';
import { tinkTransactionsReducer } from './tinkTransactionsReducer';
import { transactionDetailsReducer } from './transactionDetailsReducer';
import { transactionSearchResultsReducer } from './transactionSearchResultsReducer';
import { transactionsReducer } from './transactionsReducer';

/** The server data that request routines keep in the store; screens read the rest from the query cache. */
export const entitiesReducer = combineReducers({
  accounts: accountsReducer,
  accountDebitCredit: accountDebitCreditReducer,
  transactions: transactionsReducer,
  transactionDetails: transactionDetailsReducer,
  futurePayments: futurePaymentsReducer,
  giroNumberInformation: giroNumberInformationReducer,
  customerPaymentLimits: customerPaymentLimitsReducer,
  bankDays: bankDaysReducer,
  accountsFuturePostingPerDay: accountsFuturePostingPerDayReducer,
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
