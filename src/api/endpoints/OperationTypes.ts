import type * as accounts from '~/api/types/accounts';
import type * as actionCentre from '~/api/types/actionCentre';
import type * as agreements from '~/api/types/agreements';
import type * as bankId from '~/api/types/bankId';
import type * as biometrics from '~/api/types/biometrics';
import type * as cards from '~/api/types/cards';
import type * as currencies from '~/api/types/currencies';
import type * as custody from '~/api/types/custody';
import type * as customerPreferences from '~/api/types/customerPreferences';
import type * as documents from '~/api/types/documents';
import type * as dueDiligence from '~/api/types/dueDiligence';
import type * as eInvoices from '~/api/types/eInvoices';
import type * as foreignTransfers from '~/api/types/foreignTransfers';
import type * as futurePayments from '~/api/types/futurePayments';
import type * as generalMeetings from '~/api/types/generalMeetings';
import type * as giro from '~/api/types/giro';
import type * as insurances from '~/api/types/insurances';
import type * as investmentAgreements from '~/api/types/investmentAgreements';
import type * as loans from '~/api/types/loans';
import type * as memberOrganisation from '~/api/types/memberOrganisation';
import type * as messageSubscriptions from '~/api/types/messageSubscriptions';
import type * as messages from '~/api/types/messages';
import type * as mortgageLoans from '~/api/types/mortgageLoans';
import type * as paymentAgreements from '~/api/types/paymentAgreements';
import type * as paymentItems from '~/api/types/paymentItems';
import type * as payments from '~/api/types/payments';
import type * as paymentsFiles from '~/api/types/paymentsFiles';
import type * as receivers from '~/api/types/receivers';
import type * as scanAndPay from '~/api/types/scanAndPay';
import type * as securities from '~/api/types/securities';
import type * as signing from '~/api/types/signing';
import type * as singleSignOn from '~/api/types/singleSignOn';
import type * as terms from '~/api/types/terms';
import type * as tink from '~/api/types/tink';
import type * as transactions from '~/api/types/transactions';
import type * as users from '~/api/types/users';

type Call<Payload, Answer = unknown> = { payload: Payload; answer: Answer };
type Read<Answer> = { answer: Answer };

type Signable = signing.SigningBundleOperation;
type Agreements = { readonly agreements: readonly string[] };
type AgreementKey = { readonly agreementCombinedKey: string };
type AccountKey = { readonly accountCombinedKey: string };
type PaymentAgreementKey = paymentAgreements.PaymentAgreementKeyPayload;
type CardKey = cards.PaymentCardKeyPayload;
type LoanKey = { readonly loanId: string };
type InvestmentAgreementKey = { readonly investmentAgreementId: string };
type BundleKey = { readonly bundleId: string };

/** What the operations take and answer; an operation without a row leaves both to its caller. */
export type OperationTypes = {
  // Accounts
  listSelfServiceAgreements: Read<agreements.ListSelfServiceAgreementsResponse>;
  updateSelfServiceAgreementsOrder: Call<agreements.UpdateSelfServiceAgreementsOrderPayload>;
  listCustomerAccounts: Call<
    accounts.ListCustomerAccountsPayload,
    accounts.ListCustomerAccountsResponse
  >;
  getAccountDetails: Call<accounts.GetAccountDetailsPayload, accounts.GetAccountDetailsResponse>;
  updateAccount: Call<accounts.UpdateAccountPayload>;
  updateAccountFavoriteMark: Call<accounts.UpdateAccountFavoriteMarkPayload>;
  updateAccountName: Call<accounts.UpdateAccountNamePayload>;
  updateAccountSorting: Call<accounts.UpdateAccountSortingPayload>;
  listGiroNumberAccounts: Call<Agreements, readonly accounts.GiroNumberAccount[]>;
  changeNemKonto: Call<accounts.ChangeNemKontoPayload, Signable>;
  validateAccountNumber: Call<
    accounts.ValidateAccountNumberPayload,
    accounts.ValidateAccountNumberResponse
  >;
  validateNorwegianAccountNumber: Call<
    giro.ValidateNorwegianAccountNumberPayload,
    giro.ValidateNorwegianAccountNumberResponse
  >;
  getBankName: Call<payments.GetBankNamePayload, payments.GetBankNameResponse>;
  createAccount: Call<accounts.CreateAccountPayload, accounts.CreateAccountResponse>;
  createAccountProcessStatus: Call<
    { readonly processId: string },
    accounts.CreateAccountProcessStatusResponse
  >;
  listAvoidOverdraftAgreements: Call<
    accounts.ListAvoidOverdraftAgreementsPayload,
    accounts.ListAvoidOverdraftAgreementsResponse
  >;
  createAvoidOverdraftAgreement: Call<accounts.CreateAvoidOverdraftAgreementPayload, Signable>;
  editAvoidOverdraftAgreement: Call<accounts.EditAvoidOverdraftAgreementPayload, Signable>;
  deleteAvoidOverdraftAgreement: Call<accounts.DeleteAvoidOverdraftAgreementPayload, Signable>;
  listAvailableCoverageAccounts: Call<AccountKey, accounts.ListAvailableCoverageAccountsResponse>;

  // Transactions
  listTransactions: Call<
    transactions.ListTransactionsPayload,
    transactions.ListTransactionsResponse
  >;
  getTransactionDetails: Read<transactions.TransactionDetail>;
  updateTransaction: Call<transactions.UpdateTransactionPayload>;
  updateTransactionReconciliationStatus: Call<transactions.UpdateTransactionReconciliationStatusPayload>;
  listTransactionCombinedPostings: Call<
    transactions.ListTransactionCombinedPostingsPayload,
    transactions.ListTransactionCombinedPostingsResponse
  >;
  listTransactionReservations: Call<AccountKey, transactions.ListTransactionReservationsResponse>;
  getTransactionReservationDetails: Call<
    { readonly reservationCombinedKey: string },
    transactions.TransactionReservationDetails
  >;
  listAccountsDebitCreditAmounts: Call<
    accounts.ListAccountsDebitCreditAmountsPayload,
    accounts.ListAccountsDebitCreditAmountsResponse
  >;
  getAccountFuturePostingsPerDay: Call<object, accounts.AccountFuturePostingsPerDayResponse>;
  listCurrencies: Read<readonly currencies.Currency[]>;
  convertCurrency: Call<currencies.ConvertCurrencyRequest, currencies.ConvertCurrencyResponse>;

  // Customer preferences
  listCustomerPreferences: Call<object, customerPreferences.ListCustomerPreferencesResponse>;
  createCustomerPreferences: Call<customerPreferences.CreateCustomerPreferencesPayload>;
  updateCustomerPreferences: Call<customerPreferences.UpdateCustomerPreferencesPayload>;
  listAgreementPreferences: Read<customerPreferences.AgreementPreferences>;
  createOrUpdateAgreementPreferences: Call<customerPreferences.AgreementPreferences>;
  getCustomerPaymentLimits: Read<customerPreferences.GetCustomerPaymentLimitsResponse>;
  updateCustomerPaymentLimits: Call<customerPreferences.CustomerPaymentLimits>;
  getTransactionLimit: Read<accounts.TransactionLimit | string>;
  setTransactionLimit: Call<payments.SetTransactionLimitPayload, Signable>;

  // Payments
  createMoneyTransfer: Call<
    payments.CreateMoneyTransferRequest,
    signing.ApprovableSigningBundleOperations
  >;
  createGiroPayment: Call<
    payments.CreateGiroPaymentRequest,
    signing.ApprovableSigningBundleOperations
  >;
  deprecatedCreateMoneyTransfer: Call<object, signing.LegacySignableBundle>;
  deprecatedCreateGiroPayment: Call<object, signing.LegacySignableBundle>;
  listBankDays: Call<payments.ListBankDaysPayload, payments.ListBankDaysResponse>;
  getGiroCreditorDenmarkDetails: Call<
    giro.GetGiroCreditorDenmarkDetailsPayload,
    giro.GetGiroCreditorDenmarkDetailsResponse
  >;
  getGiroCreditorSwedenDetails: Call<
    giro.GetGiroCreditorSwedenDetailsPayload,
    giro.GetGiroCreditorSwedenDetailsResponse
  >;
  listForeignTransferDays: Call<
    foreignTransfers.ListForeignTransferDaysPayload,
    readonly foreignTransfers.ForeignTransferDay[]
  >;
  validateForeignTransfer: Call<
    foreignTransfers.ValidateForeignTransferPayload,
    foreignTransfers.ValidateForeignTransferResponse
  >;
  createForeignTransfer: Call<
    foreignTransfers.CreateForeignTransferPayload,
    signing.ApprovableSigningBundleOperations
  >;
  validatePayFromAccountAbroad: Call<
    foreignTransfers.ValidateForeignTransferPayload,
    foreignTransfers.PayFromAccountAbroadValidation
  >;
  payFromAccountAbroad: Call<object, Signable>;
  takeHomeFromAccountAbroad: Call<object, Signable>;
  listSwiftAccountHeaders: Call<
    { readonly agreementCombinedKeys: readonly string[] },
    { readonly headers: readonly foreignTransfers.SwiftAccountHeader[] }
  >;
  listSwiftAccountTransactions: Call<object, foreignTransfers.ListSwiftAccountTransactionsResponse>;
  getReceivers: Call<object, receivers.SearchReceiversResponse>;
  createReceiver: Call<receivers.ReceiverPayload, receivers.Receiver>;
  createReceiverPrivate: Call<receivers.ReceiverPayload, receivers.Receiver>;
  updateReceiver: Call<receivers.ReceiverPayload & { readonly id: number }, receivers.Receiver>;
  deleteReceiver: Call<{ readonly id: number }>;
  searchReceivers: Call<receivers.SearchReceiversPayload, receivers.SearchReceiversResponse>;
  searchReceiversPrivate: Call<receivers.SearchReceiversPayload, receivers.SearchReceiversResponse>;

  // Future payments
  listFuturePayments: Call<
    futurePayments.ListFuturePaymentsPayload,
    futurePayments.ListFuturePaymentsResponse
  >;
  listFuturePaymentsV2: Call<
    futurePayments.ListFuturePaymentsPayload,
    futurePayments.ListFuturePaymentsResponse
  >;
  getFuturePaymentDetails: Call<
    futurePayments.FuturePaymentKeyPayload,
    futurePayments.FuturePaymentDetails
  >;
  listFuturePaymentCombinedPostings: Call<
    futurePayments.ListFuturePaymentCombinedPostingsPayload,
    futurePayments.ListFuturePaymentCombinedPostingsResponse
  >;
  deleteFuturePayment: Call<futurePayments.FuturePaymentKeyPayload, Signable>;
  editFutureMoneyTransfer: Call<
    futurePayments.EditFutureMoneyTransferPayload,
    signing.ApprovableSigningBundleOperations
  >;
  editFutureGiroPayment: Call<
    futurePayments.EditFutureGiroPaymentPayload,
    signing.ApprovableSigningBundleOperations
  >;
  editFutureAvtaleGiro: Call<
    futurePayments.EditFutureAvtaleGiroPayload,
    signing.ApprovableSigningBundleOperations
  >;
  validateFutureForeignPayment: Call<
    foreignTransfers.ValidateFutureForeignPaymentPayload,
    foreignTransfers.ValidateForeignTransferResponse
  >;
  updateFutureForeignPayment: Call<
    foreignTransfers.UpdateFutureForeignPaymentPayload,
    signing.ApprovableSigningBundleOperations
  >;

  // Outbox and signing
  listPaymentItems: Call<
    paymentItems.ListPaymentItemsPayload,
    paymentItems.ListPaymentItemsResponse
  >;
  getPaymentItemDetails: Call<
    paymentItems.GetPaymentItemDetailsPayload,
    paymentItems.PaymentItemDetails
  >;
  deletePaymentItems: Call<
    paymentItems.DeletePaymentItemsPayload,
    paymentItems.DeletePaymentItemsResponse
  >;
  notificationsCount: Call<Agreements, actionCentre.NotificationsCountResponse>;
  publishDrafts: Call<object>;
  bulkApproveDrafts: Call<object, signing.LegacySignableBundle>;
  getOutboxBundleReceipt: Call<BundleKey, signing.OutboxBundleReceipt>;
  verifyOtp: Call<BundleKey & { readonly code: string }, signing.VerifyOtpResponse>;
  generateNextOtpMessage: Call<BundleKey, signing.GenerateNextOtpMessageResponse>;
  verifyOtpV2: Call<BundleKey & { readonly code: string }>;
  createSigningBundle: Call<
    signing.CreateSigningBundlePayload,
    signing.CreateSigningBundleResponse
  >;
  getSigningBundleStatus: Call<BundleKey, { readonly authorizationStatus: string }>;
  getSigningBundleReceipt: Call<BundleKey, signing.GetSigningBundleReceiptResponse>;
  sign: Call<object, string>;
  listSigningCases: Read<documents.ListSigningCasesResponse>;
  createSigningLink: Call<documents.CreateSigningLinkPayload, documents.CreateSigningLinkResponse>;
  updateCaseDocumentPackageSigningStatus: Call<object>;
  listSignedDocuments: Call<
    documents.ListSignedDocumentsPayload,
    documents.ListSignedDocumentsResponse
  >;
  getSignedDocumentFile: Call<{ readonly documentKey: string }, documents.SignedDocumentFile>;
  initSign: Call<signing.InitSignPayload, signing.InitSignResponse>;

  // Payments files and scanned bills
  processPaymentsFile: Call<object, signing.LegacySignableBundle>;
  listPaymentsFilesAgreements: Call<object, readonly paymentsFiles.PaymentsFileAgreement[]>;
  listPaymentsFileProcesses: Call<
    object,
    { readonly processes: readonly paymentsFiles.PaymentsFileProcess[] }
  >;
  paymentsFileProcessDetails: Call<
    paymentsFiles.PaymentsFileProcessDetailsPayload,
    paymentsFiles.PaymentsFileProcessDetails
  >;
  listPaymentsFilesOperations: Call<
    paymentsFiles.ListPaymentsFilesOperationsPayload,
    paymentsFiles.ListPaymentsFilesOperationsResponse
  >;
  rejectPaymentsFileOperation: Call<paymentsFiles.RejectPaymentsFileOperationPayload>;
  listPaperflowEnrollments: Call<readonly string[], readonly scanAndPay.PaperflowEnrollment[]>;
  createPaperflowEnrollments: Call<object>;
  uploadPaperflowVoucher: Call<scanAndPay.UploadPaperflowVoucherPayload>;
  viewScanAndPayVoucher: Call<
    scanAndPay.ViewScanAndPayVoucherPayload,
    scanAndPay.ViewScanAndPayVoucherResponse
  >;

  // Payment agreements
  listPaymentAgreements: Call<
    paymentAgreements.ListPaymentAgreementsRequest,
    paymentAgreements.ListPaymentAgreementsResponse
  >;
  getPaymentAgreementsDetails: Call<
    PaymentAgreementKey,
    paymentAgreements.PaymentAgreementsDetails
  >;
  createBsAgreement: Call<paymentAgreements.CreateBsAgreementRequest, Signable>;
  updateBsAgreement: Call<paymentAgreements.UpdateBsAgreementRequest, Signable>;
  deleteBsAgreement: Call<PaymentAgreementKey, Signable>;
  createRecurringTransfer: Call<paymentAgreements.CreateRecurringTransferRequest, Signable>;
  updateRecurringTransfer: Call<paymentAgreements.UpdateRecurringTransferRequest, Signable>;
  deleteRecurringAgreement: Call<PaymentAgreementKey, Signable>;
  getRecurringTransferDetails: Call<
    PaymentAgreementKey,
    paymentAgreements.RecurringTransferDetails
  >;
  createAvtalegiroPaymentAgreement: Call<
    paymentAgreements.CreateAvtaleGiroAgreementRequest,
    Signable
  >;
  updateAvtalegiroAgreement: Call<paymentAgreements.UpdateAvtaleGiroAgreementRequest, Signable>;
  deleteAvtaleGiroAgreement: Call<PaymentAgreementKey, Signable>;
  createAutogiroAgreement: Call<paymentAgreements.CreateAutoGiroAgreementRequest, Signable>;
  updateAutogiroAgreement: Call<paymentAgreements.UpdateAutoGiroAgreementRequest, Signable>;
  deleteAutoGiroAgreement: Call<PaymentAgreementKey, Signable>;
  listAutogiroSectors: Read<paymentAgreements.ListAutogiroSectorsResponse>;
  listAutogiroCreditors: Call<
    paymentAgreements.ListAutogiroCreditorsPayload,
    paymentAgreements.ListAutogiroCreditorsResponse
  >;
  getAutogiroCreditorDetails: Call<
    { readonly bgNumber: string },
    paymentAgreements.AutoGiroCreditorDetails
  >;
  getRepeatingLoanDetails: Call<PaymentAgreementKey, paymentAgreements.RepeatingLoanDetails>;
  getRepeatingPensionDetails: Call<PaymentAgreementKey, paymentAgreements.RepeatingPensionDetails>;

  // E-invoices
  getEInvoices: Call<eInvoices.GetEInvoicesPayload, eInvoices.GetEInvoicesResponse>;
  getEInvoice: Call<eInvoices.GetEInvoicePayload, eInvoices.GetEInvoiceResponse>;
  viewEInvoice: Call<eInvoices.EInvoiceViewRequest, eInvoices.ViewEInvoiceResponse>;
  deleteEInvoice: Call<{ readonly eInvoiceId: string; readonly agreementCombinedKey: string }>;
  listEinvoiceAgreements: Call<Agreements, eInvoices.ListEinvoiceAgreementsResponse>;
  createEinvoiceAgreement: Call<eInvoices.CreateEinvoiceAgreementPayload>;
  updateEInvoiceAgreement: Call<eInvoices.UpdateEInvoiceAgreementPayload>;
  listEinvoiceCreditors: Call<AgreementKey, readonly eInvoices.EinvoiceCreditor[]>;
  eInvoiceCreditorBlock: Call<eInvoices.EinvoiceCreditorBlockPayload>;
  eInvoiceCreditorUnblock: Call<eInvoices.EinvoiceCreditorBlockPayload>;
  listEInvoiceSeAgreements: Call<Agreements, eInvoices.ListEInvoiceSeAgreementsResponse>;
  createEInvoiceSeAgreement: Call<{ readonly agreement: string }, Signable>;
  removeEInvoiceSeAgreement: Call<AgreementKey, Signable>;
  listEInvoiceSeCreditors: Read<eInvoices.ListEInvoiceSeCreditorsResponse>;
  listEInvoiceSeAgreementCreditors: Call<
    AgreementKey,
    eInvoices.ListEInvoiceSeAgreementCreditorsResponse
  >;
  createEInvoiceSeCreditorSignupLink: Call<
    AgreementKey & { readonly refGiroNumber: string },
    eInvoices.EInvoiceSeSignupLink
  >;
  removeEInvoiceSeCreditor: Call<
    AgreementKey & { readonly giroNumber: string; readonly payerNumber: string }
  >;

  // Cards
  listPaymentCards: Call<cards.ListPaymentCardsPayload, cards.ListPaymentCardsResponse>;
  blockPaymentCard: Call<CardKey, Signable>;
  reorderCard: Call<CardKey, Signable>;
  enrollApplePay: Call<cards.EnrollApplePayPayload>;
  enrollGooglePay: Call<cards.EnrollGooglePayPayload>;
  removeTokenPaymentCard: Call<cards.RemoveTokenPaymentCardPayload>;
  retrievePinDK: Call<cards.RetrievePinDKPayload, cards.RetrievePinResponse>;
  retrievePinDetailsNO: Call<CardKey, cards.RetrievePinDetailsNOResponse>;
  retrievePinNO: Call<cards.RetrievePinNOPayload, cards.RetrievePinResponse>;
  listAccountsAllowedToOrderCards: Call<
    cards.ListAccountsAllowedToOrderCardsPayload,
    cards.ListAccountsAllowedToOrderCardsResponse
  >;
  cardTypesForAccount: Call<AccountKey, cards.CardTypesForAccountResponse>;
  paymentRemark: Read<boolean>;
  orderCard: Call<cards.OrderCardPayload, cards.OrderCardResponse>;

  // Loans and insurance
  getLoanAccountDetails: Call<AccountKey, loans.LoanAccountDetails>;
  getCoreLoanPaymentPlan: Call<AccountKey, loans.CoreLoanPaymentPlanAnswer>;
  calculatePaymentPlan: Call<loans.CalculatePaymentPlanPayload, loans.CalculatedPaymentPlan>;
  listMortgageLoans: Call<Agreements, readonly mortgageLoans.MortgageLoan[]>;
  getMortgageLoanDetails: Call<LoanKey, mortgageLoans.MortgageLoanDetails>;
  listLoanProducts: Call<Agreements, readonly mortgageLoans.LoanProduct[]>;
  calculateMortgageLoan: Call<
    mortgageLoans.CalculateMortgageLoanRequest,
    mortgageLoans.CalculateMortgageLoanResponse
  >;
  recalculateMortgageLoan: Call<
    mortgageLoans.RecalculateMortgageLoanRequest,
    mortgageLoans.NewMortgageLoan
  >;
  sendMortgageLoanCalculations: Call<mortgageLoans.SendMortgageLoanCalculationsPayload>;
  listDlrLoans: Call<Agreements, readonly mortgageLoans.DlrLoan[]>;
  listBRFLoans: Call<Agreements, readonly mortgageLoans.BrfLoan[]>;
  getBRFLoanDetails: Call<LoanKey, mortgageLoans.BrfLoanDetails>;
  getBRFLoanInstallments: Call<LoanKey, mortgageLoans.BrfPaymentPlan>;
  listSbabLoans: Call<Agreements, readonly mortgageLoans.SbabLoan[]>;
  getSbabLoanDetails: Call<{ readonly loanId: number | string }, mortgageLoans.SbabLoanDetails>;
  getRavOvurSsoLink: Read<{ readonly url: string }>;
  listInsurances: Read<insurances.InsuranceList>;
  insuranceDetails: Call<insurances.InsuranceDetailsPayload, insurances.InsuranceDetails>;

  // Investment
  listCustodyAccounts: Call<Agreements, readonly custody.CustodyAccount[]>;
  getCustodyAccountDetails: Call<custody.CustodyAccountKeyPayload, custody.CustodyAccount>;
  listSecurities: Call<custody.CustodyAccountKeyPayload, readonly custody.CustodySecurity[]>;
  listCustodyTransactions: Call<
    custody.ListCustodyTransactionsPayload,
    custody.CustodyTransactionsPage
  >;
  listCustodyTradeOrders: Call<
    custody.ListCustodyTradeOrdersPayload,
    custody.CustodyTradeOrdersPage
  >;
  custodyAccountDeposit: Call<custody.CustodyAccountDepositPayload>;
  custodyAccountWithdrawal: Call<custody.CustodyAccountWithdrawalPayload>;
  listInvestmentTotals: Call<object, custody.InvestmentTotals>;
  listSecuritySearchResults: Call<
    securities.SecuritySearchPayload,
    readonly securities.SecuritySearchResult[]
  >;
  listSecuritySearchV2Results: Call<
    securities.SecuritySearchPayload,
    securities.GroupedSecuritySearchResponse
  >;
  getSecurityDetails: Call<securities.SecurityKeyPayload, securities.SecurityDetails>;
  getSecurityHistory: Call<
    securities.SecurityKeyPayload & securities.HistoryPeriod,
    securities.SecurityHistory
  >;
  getInvestmentInstantPrices: Read<readonly securities.InstantPriceGroup[]>;
  getSupportedCountries: Read<readonly string[]>;
  listMarkets: Read<readonly securities.Market[]>;
  getMarketHistory: Call<
    { readonly marketCombinedKey: string } & securities.HistoryPeriod,
    securities.MarketHistory
  >;
  listInvestmentNews: Call<
    securities.ListInvestmentNewsPayload,
    readonly securities.InvestmentNewsItem[]
  >;
  investmentNewsDetails: Call<
    { readonly newsCombinedKey: string },
    securities.InvestmentNewsDetails
  >;
  listInvestmentCalendarEvents: Call<
    securities.ListInvestmentCalendarEventsPayload,
    securities.InvestmentCalendarResponse
  >;
  listInvestmentSrd2Meetings: Call<Agreements, readonly generalMeetings.SRD2Custody[]>;
  getTradeInformation: Call<custody.TradeInformationPayload, readonly custody.TradeInformation[]>;
  getTradeOrderCosts: Call<custody.TradeOrderCostsPayload, custody.TradeOrderCosts>;
  createTradeOrder: Call<custody.TradeOrderPayload, Signable>;
  tradeFunds: Call<custody.TradeFundsPayload>;
  editSecurity: Call<custody.EditSecurityPayload, Signable>;
  deleteSecurityOrder: Call<{ readonly tradeOrderCombinedKey: string }, Signable>;
  getSecurityOrderDetails: Call<
    { readonly tradeOrderCombinedKey: string },
    custody.SecurityOrderDetails
  >;
  getSecurityTransactionDetails: Call<
    { readonly transactionCombinedKey: string },
    custody.SecurityTransactionDetails
  >;
  listInvestmentAgreements: Call<Agreements, readonly investmentAgreements.InvestmentAgreement[]>;
  listInvestmentAgreementSecurities: Call<
    InvestmentAgreementKey,
    readonly investmentAgreements.InvestmentAgreementSecurity[]
  >;
  listInvestmentAgreementReturns: Call<
    InvestmentAgreementKey,
    readonly investmentAgreements.InvestmentAgreementReturn[]
  >;
  listInvestmentAgreementTransactions: Call<
    InvestmentAgreementKey & Partial<securities.HistoryPeriod>,
    readonly investmentAgreements.InvestmentAgreementTransaction[]
  >;
  getInvestmentAgreementValueOverTime: Call<
    InvestmentAgreementKey & securities.HistoryPeriod,
    investmentAgreements.InvestmentAgreementValueOverTime
  >;
  getInvestmentAgreementSecurityValueOverTime: Call<
    { readonly securityId: string } & securities.HistoryPeriod,
    investmentAgreements.InvestmentAgreementSecurityValueOverTime
  >;
  listSaxoInvestmentAgreements: Call<
    Agreements,
    readonly investmentAgreements.SaxoInvestmentAgreement[]
  >;
  listSaxoRiskProfileAccounts: Call<
    { readonly riskProfileCombinedKey: string },
    readonly investmentAgreements.SaxoRiskProfileAccount[]
  >;
  getSaxoFssoCredentials: Call<
    { readonly url: string; readonly user: string },
    investmentAgreements.SaxoFssoCredentials
  >;

  // Users, terms and due diligence
  getUserInformation: Read<users.UserInformation>;
  updateUserInformation: Call<users.UpdateUserInformationPayload, Signable>;
  getRoles: Read<users.GetRolesResponse>;
  getUserActivity: Read<users.GetUserActivityResponse>;
  listUserAdminCompanies: Call<
    users.ListUserAdminCompaniesPayload,
    readonly users.UserAdminCompany[]
  >;
  listUserAdminUsersInCompany: Call<
    users.ListUserAdminUsersInCompanyPayload,
    readonly users.UserInCompany[]
  >;
  listUserAccessDetails: Call<
    users.ListUserAccessDetailsPayload,
    users.ListUserAccessDetailsResponse
  >;
  getBankIdListAndBlockUrl: Read<bankId.GetBankIdListAndBlockUrlResponse>;
  grantBankIdAccess: Call<bankId.GrantBankIdAccessPayload, Signable>;
  acquireBankIdAccess: Call<bankId.AcquireBankIdAccessPayload, bankId.AcquireBankIdAccessResponse>;
  listBankIdNorway: Read<bankId.ListBankIdNorwayResponse>;
  orderBankIdNorway: Call<bankId.OrderBankIdNorwayPayload, bankId.OrderBankIdNorwayResponse>;
  orderStatusBankIdNorway: Call<
    bankId.OrderStatusBankIdNorwayPayload,
    bankId.OrderStatusBankIdNorwayResponse
  >;
  blockNorwayBankId: Call<bankId.BlockNorwayBankIdPayload>;
  listTerms: Call<terms.ListTermsPayload, terms.ListTermsResponse>;
  getTermsToAccept: Call<terms.GetTermsToAcceptPayload, terms.ListTermsResponse>;
  giveConsent: Call<terms.GiveConsentPayload, Signable>;
  declineConsent: Call<terms.DeclineConsentPayload>;
  assentLetters: Read<readonly terms.AssentLetter[]>;
  acceptAssentLetter: Call<terms.AssentLetterPayload>;
  declineAssentLetter: Call<terms.AssentLetterPayload>;
  getOngoingDueDiligenceStatus: Read<dueDiligence.OngoingDueDiligenceStatusResponse>;
  skipOngoingDueDiligence: Call<dueDiligence.SkipOngoingDueDiligencePayload>;

  // Messages and notifications
  listThreads: Call<Agreements, messages.ListThreadsAnswer>;
  createThread: Call<messages.CreateThreadPayload, messages.MessageThread>;
  listMessages: Call<{ readonly threadKey: string }, messages.ListMessagesAnswer>;
  createMessage: Call<messages.CreateMessagePayload, messages.ThreadMessage>;
  listCommunicationCategories: Call<object, messages.ListCommunicationCategoriesResponse>;
  createCommunicationAttachment: Call<FormData, messages.CreateCommunicationAttachmentResponse>;
  getCommunicationAttachment: Call<
    { readonly attachmentKey: string },
    messages.GetCommunicationAttachmentResponse
  >;
  getCommunicationConfiguration: Read<messages.CommunicationConfiguration>;
  listNetmeetings: Read<readonly messages.Netmeeting[]>;
  joinNetmeeting: Read<messages.JoinNetmeetingResponse>;
  listMessageSubscriptions: Read<readonly messageSubscriptions.MessageSubscription[]>;
  getMessageSubscriptionsEventInfo: Read<
    readonly messageSubscriptions.MessageSubscriptionEventInfo[]
  >;
  getMessageSubscriptionsContactChannels: Read<
    readonly messageSubscriptions.MessageSubscriptionContactChannel[]
  >;
  getMessageSubscriptionsContactChannelsV2: Read<
    readonly messageSubscriptions.MessageSubscriptionContactChannel[]
  >;
  addMessageSubscriptionsEvent: Call<
    readonly messageSubscriptions.MessageSubscriptionEvent[],
    readonly signing.SigningBundleOperation[]
  >;
  revokeMessageSubscription: Call<
    { readonly subscriptionId: string },
    signing.SigningBundleOperation
  >;
  getFeeAccount: Read<messageSubscriptions.FeeAccount>;
  pushNotificationsEnrollment: Call<messageSubscriptions.PushNotificationsEnrollmentRequest>;

  // Other banks
  listTinkProviders: Call<tink.ListTinkProvidersPayload, tink.ListTinkProvidersResponse>;
  listTinkCredentials: Read<tink.ListTinkCredentialsResponse>;
  getTinkCredentials: Read<tink.TinkCredential>;
  createTinkCredentials: Call<tink.TinkCredentialsPayload, tink.TinkCredential>;
  updateTinkCredentials: Call<
    tink.TinkCredentialsPayload & { readonly id: string },
    tink.TinkCredential
  >;
  addSupplementalInformationToTinkCredentials: Call<tink.AddSupplementalInformationPayload>;
  getMobileBankIdAuthQrCode: Read<string>;
  listTinkAccounts: Read<tink.ListTinkAccountsResponse>;
  queryTinkTransactions: Call<
    tink.QueryTinkTransactionsPayload,
    tink.QueryTinkTransactionsResponse
  >;
  listServiceProviders: Call<object, tink.ListServiceProvidersResponse>;
  listConsents: Read<tink.ListConsentsResponse>;
  createConsent: Call<tink.CreateConsentPayload>;
  deleteConsent: Call<tink.DeleteConsentPayload>;

  // Access provider, signing provider and member organisation
  biometricGetChallenge: Read<biometrics.BiometricReply>;
  biometricLogon: Call<object, biometrics.BiometricReply>;
  biometricEnrol: Call<object, biometrics.BiometricEnrolResponse>;
  biometricGetSignText: Call<biometrics.BiometricSignTextPayload, biometrics.BiometricSignText>;
  biometricGetSamlAssertion: Call<
    biometrics.BiometricSamlAssertionPayload,
    biometrics.BiometricSamlAssertion
  >;
  biometricApproveSignature: Call<
    biometrics.BiometricApproveSignaturePayload,
    biometrics.BiometricReply
  >;
  getPensionsInfoSsoCredentials: Call<singleSignOn.SsoPayload, singleSignOn.SsoResponse>;
  listTovraUnions: Read<readonly memberOrganisation.TovraUnion[]>;
  getTovraUserUnionRelation: Read<memberOrganisation.TovraUnion>;
  getBonusSummary: Call<AccountKey, memberOrganisation.BonusSummary>;
};
