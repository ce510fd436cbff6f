import type { GetAccountDetailsPayload } from '~/api/types/accounts';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import type { PaymentAgreementKeyPayload } from '~/api/types/paymentAgreements';
import type { TinkSignupMode } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import type { PinLoginFlowOptions } from '~/core/login/LoginOptions';
import type { DevColorInputPayload } from '~/dev/theme/DevColorInputPayload';
import type { AccountScenePayload } from '~/ui/scenes/accounts/account/AccountScene';
import type { OverdraftAgreementScenePayload } from '~/ui/scenes/accounts/overdraft/agreement/OverdraftAgreementScene';
import type { TinkProviderConsentScenePayload } from '~/ui/scenes/aggregated-accounts/connected-banks/TinkProviderConsentScene';
import type { PSD2SignupProviderGroupScenePayload } from '~/ui/scenes/aggregated-accounts/sign-up/PSD2SignupProviderGroupScene';
import type { PSD2CredentialUpdaterScenePayload } from '~/ui/scenes/aggregated-accounts/status/PSD2CredentialUpdaterScene';
import type { LoginAccessScenePayload } from '~/ui/scenes/auth/login-access/LoginAccessScene';
import type { SigningProcessPayload } from '~/ui/scenes/bank-id/norway/order/SigningProcessPayload';
import type { CreateThreadFormScenePayload } from '~/ui/scenes/communication/new-thread/CommunicationCreateThreadFormScene';
import type { CommunicationThreadScenePayload } from '~/ui/scenes/communication/thread/CommunicationThreadScene';
import type { SimpleActionReceiptScenePayload } from '~/ui/scenes/confirmation/SimpleActionReceiptScene';
import type { DocumentArchivePayload } from '~/ui/scenes/documents/archive/DocumentArchiveScene';
import type { DocumentSigningPayload } from '~/ui/scenes/documents/signing/DocumentSigningWebView';
import type { AccountOrderOverviewScenePayload } from '~/ui/scenes/financial-overview/account-order/AccountOrderOverviewScene';
import type { PskInsuranceCoverageDetailsScenePayload } from '~/ui/scenes/insurance/coverage/PskInsuranceCoverageDetailsScene';
import type { PskInsuranceDetailsScenePayload } from '~/ui/scenes/insurance/details/PskInsuranceDetailsScene';
import type {
  CalendarPayload,
  CustodyPayload,
  DepositWithdrawalPayload,
  InstantPriceGroupsPayload,
  InstantPricesPayload,
  InvestmentAgreementPayload,
  InvestmentAgreementSecurityDetailsPayload,
  MarketDetailsPayload,
  MoreNewsPayload,
  SaxoAccountListPayload,
  SecurityDetailsPayload,
} from '~/ui/scenes/investment/shared/investmentPayloads';
import type {
  CalculatorEntryPayload,
  CalculatorQuestionPayload,
  CalculatorResultPayload,
  CompareResultPayload,
} from '~/ui/scenes/loans/calculator/calculatorPayloads';
import type {
  AccountLoanDetailsPayload,
  AccountLoanPaymentPlanPayload,
  CalculateLoanPlanOptionPayload,
  CalculateLoanPlanPayload,
  CalculateLoanPlanResultPayload,
} from '~/ui/scenes/loans/loan-account/LoanAccountPayloads';
import type { ExternalContentMenuPayload } from '~/ui/scenes/menu/link-lists/ExternalContentMenuPayload';
import type { ThirdPartyWebViewScenePayload } from '~/ui/scenes/menu/single-sign-on/ThirdPartyWebViewScene';
import type { TotalEngagementDataPayload } from '~/ui/scenes/menu/total-engagement/DataLoaderType';
import type { OutboxPaymentPayload } from '~/ui/scenes/outbox/outbox/OutboxPaymentScene';
import type { PaymentFileDetailsPayload } from '~/ui/scenes/outbox/payment-files/PaymentFileDetailsScene';
import type { PaymentFilesApprovePayload } from '~/ui/scenes/outbox/payment-files/PaymentFilesApproveScene';
import type { PaymentAgreementDetailsPayload } from '~/ui/scenes/payment-agreements/details/PaymentAgreementDetailsPayload';
import type { EFakturaEditPayload } from '~/ui/scenes/payment-agreements/efaktura/EFakturaAgreementEditScene';
import type { EFakturaSignupPayload } from '~/ui/scenes/payment-agreements/efaktura/EFakturaAgreementSignupScene';
import type { RecurringTransferPayload } from '~/ui/scenes/payment-agreements/recurring/RecurringTransferPayload';
import type { SwedishInvoicePayload } from '~/ui/scenes/payment-agreements/swedish-invoices/SwedishInvoicePayload';
import type { EditFutureGiroPaymentPayload } from '~/ui/scenes/payments/future-payments/EditFutureGiroPaymentNOScene';
import type { GiroScannerRequest } from '~/ui/scenes/payments/giro-scanner/GiroScannerRequest';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { ReleaseNotesScenePayload } from '~/ui/scenes/release-notes/ReleaseNotesScene';
import type { BankTermsPayload } from '~/ui/scenes/terms/shared/BankTermsPayload';
import type { SecurityOrderDetailsPayload } from '~/ui/scenes/trading/order-details/SecurityOrderDetailsScene';
import type { SecurityOrderEditPayload } from '~/ui/scenes/trading/order-edit/SecurityOrderEditScene';
import type { FundTradePayload } from '~/ui/scenes/trading/shared/FundTradeMode';
import type { SecurityTradePayload } from '~/ui/scenes/trading/shared/SecurityTradeMode';
import type { SecurityTransactionDetailsPayload } from '~/ui/scenes/trading/transaction-details/SecurityTransactionDetailsScene';
import type { AccountActivityGroupedFuturePaymentDetailsScenePayload } from '~/ui/scenes/transactions/grouped/AccountActivityGroupedFuturePaymentDetailsScene';
import type { AccountActivityGroupedPaymentDetailsScenePayload } from '~/ui/scenes/transactions/grouped/AccountActivityGroupedPaymentDetailsScene';
import type { AccountActivityDetailsPayload } from '~/ui/views/account-activity/AccountActivityType';
import type { WebviewContentPayload } from '~/ui/views/web-content/WebviewContentConfig';
import type { SceneConfig } from '../SceneConfig';
import {
  actionCenterColorTheme,
  darkColorTheme,
  dashboardColorTheme,
  financialColorTheme,
  investmentColorTheme,
  mutedColorTheme,
  paymentColorTheme,
  primeColorTheme,
  whiteColorTheme,
} from '../sceneColorConfigs';
import {
  mutedScene,
  mutedTitledScene,
  scene,
  titled,
  titledList,
  titledRoot,
  titledScene,
  untitledRoot,
} from './sceneBuilders';

type PaymentAgreementBsEditScenePayload = {
  readonly bsAgreement: {
    readonly bsAgreement: { readonly creditor?: { readonly name?: string } };
  };
};

const biometricTitleIds = {
  Face: 'sceneTitleFaceId',
  Touch: 'sceneTitleTouchId',
  None: '',
} as const;

/**
 * Builds the configuration of a scene in the colours that suit it. Those of the sheets are in
 * `MutedSceneProcedures`.
 */
export const SceneProcedures = {
  companySelectorScene: mutedScene(SceneType.COMPANY_SELECTOR, titledRoot),
  pinLoginScene: mutedScene<PinLoginFlowOptions>(SceneType.PIN_LOGIN, untitledRoot),
  ongoingDueDiligenceScene: mutedScene(SceneType.ONGOING_DUE_DILIGENCE, untitledRoot),
  activatePinAcceptScene: mutedScene(SceneType.ACTIVATE_PIN_ACCEPT, titledRoot),
  activatePinRepeatScene: mutedScene(SceneType.ACTIVATE_PIN_REPEAT, titled),
  biometricMigrationDisclaimer: mutedScene(SceneType.BIOMETRIC_MIGRATION_DISCLAIMER, titled),
  activateBiometricScene: (support: keyof typeof biometricTitleIds): SceneConfig => ({
    sceneType: SceneType.ACTIVATE_BIOMETRIC,
    sceneColorConfig: mutedColorTheme,
    titleId: biometricTitleIds[support],
  }),
  loginScene: mutedScene(SceneType.LOGIN, untitledRoot),
  loginAccessScene: mutedTitledScene<LoginAccessScenePayload>(SceneType.LOGIN_ACCESS, untitledRoot),
  loginCompanySelectorScene: mutedScene(SceneType.LOGIN_COMPANY_SELECTOR, titled),
  overdraftAgreementListScene: mutedScene(SceneType.OVERDRAFT_AGREEMENT_LIST, titledList),
  overdraftAgreementScene: mutedScene<OverdraftAgreementScenePayload>(
    SceneType.OVERDRAFT_AGREEMENT,
    titledRoot,
  ),
  bankTermsScene: mutedScene<BankTermsPayload>(SceneType.BANK_TERMS, titledRoot),
  termsScene: scene(SceneType.TERMS, primeColorTheme),
  onboardingScene: scene(SceneType.ONBAORDING, primeColorTheme),
  blocked: scene(SceneType.BLOCKED, primeColorTheme),
  homeScene: scene(SceneType.HOME, dashboardColorTheme, untitledRoot),
  dashboardSettingsAccountsScene: mutedScene(
    SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
    titledRoot,
  ),
  messagesScene: mutedScene(SceneType.MESSAGES, untitledRoot),
  menuScene: mutedScene(SceneType.MENU, untitledRoot),
  actionCenterEntryScene: mutedScene(SceneType.ACTION_CENTER_ENTRY, titledRoot),
  actionCenterScene: scene(SceneType.ACTION_CENTER, actionCenterColorTheme),
  outboxPaymentScene: scene<OutboxPaymentPayload>(SceneType.OUTBOX_PAYMENT, actionCenterColorTheme),
  communicationEntryScene: scene(SceneType.COMMUNICATION_ENTRY, actionCenterColorTheme),
  communicationThreadScene: mutedScene<CommunicationThreadScenePayload>(
    SceneType.COMMUNICATION_THREAD,
    untitledRoot,
  ),
  communicationCreateThreadFormScene: mutedScene<CreateThreadFormScenePayload>(
    SceneType.COMMUNICATION_CREATE_THREAD_FORM,
    titledRoot,
  ),
  documentScene: mutedScene(SceneType.DOCUMENT),
  documentSigningScene: mutedTitledScene<DocumentSigningPayload>(
    SceneType.DOCUMENT_SIGNING,
    untitledRoot,
  ),
  paymentCardsOverviewScene: (root = false): SceneConfig => ({
    sceneType: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
    sceneColorConfig: whiteColorTheme,
    titleId: 'sceneTitle',
    root,
    standardHeaderBackground: !root,
  }),
  paymentOverviewScene: scene(SceneType.PAYMENT_OVERVIEW, whiteColorTheme, titledList),
  paymentAgreementListScene: scene(SceneType.PAYMENT_AGREEMENT_LIST, whiteColorTheme, titledList),
  paymentReccuringTransferScene: scene(
    SceneType.PAYMENT_RECURRING_TRANSFER,
    whiteColorTheme,
    titledList,
  ),
  paymentReccuringTransferDetailScene: mutedScene<PaymentAgreementKeyPayload>(
    SceneType.PAYMENT_RECURRING_TRANSFER_DETAIL,
    titledRoot,
  ),
  paymentRepeatingPensionDetailScene: mutedScene<PaymentAgreementKeyPayload>(
    SceneType.PAYMENT_REPEATING_PENSION_DETAIL,
    titledRoot,
  ),
  documentArchiveScene: scene<DocumentArchivePayload>(
    SceneType.DOCUMENT_ARCHIVE,
    whiteColorTheme,
    titledList,
  ),
  versionInfoScene: mutedScene(SceneType.VERSION_INFO),
  menuContactScene: mutedScene(SceneType.MENU_CONTACT),
  profileEditScene: mutedScene(SceneType.PROFILE_EDIT),
  fontSetupScene: mutedScene(SceneType.FONT_SETUP, { title: 'Font measuring' }),
  guideScene: (id: string, title?: string): SceneConfig => ({
    sceneType: SceneType.GUIDE,
    sceneColorConfig: mutedColorTheme,
    id,
    title,
  }),
  financialOverviewScene: scene(SceneType.FINANCIAL_OVERVIEW, financialColorTheme, titledRoot),
  accountScene: mutedScene<AccountScenePayload>(SceneType.ACCOUNT),
  investmentOverviewScene: scene(SceneType.INVESTMENT_OVERVIEW, investmentColorTheme, untitledRoot),
  custodyScene: (payload: CustodyPayload): SceneConfig => ({
    sceneType: SceneType.CUSTODY,
    sceneColorConfig: investmentColorTheme,
    title: payload.custodyAccount.accountName,
    subtitle: payload.custodyAccount.accountNumber,
    subtitleNumberStyle: true,
    payload,
  }),
  saxoAccountListScene: (payload: SaxoAccountListPayload): SceneConfig => ({
    sceneType: SceneType.SAXO_ACCOUNT_LIST,
    sceneColorConfig: investmentColorTheme,
    standardHeaderBackground: true,
    title: payload.saxoAgreement.riskProfileName,
    payload,
  }),
  marketDetailsScene: titledScene<MarketDetailsPayload>(
    SceneType.MARKET_DETAILS,
    investmentColorTheme,
  ),
  securityDetailsScene: scene<SecurityDetailsPayload>(
    SceneType.SECURITY_DETAILS,
    investmentColorTheme,
    titled,
  ),
  securityTradeScene: scene<SecurityTradePayload>(
    SceneType.SECURITY_TRADE,
    investmentColorTheme,
    untitledRoot,
  ),
  fundTradeScene: scene<FundTradePayload>(SceneType.FUND_TRADE, investmentColorTheme, untitledRoot),
  userSettingsScene: scene(SceneType.USER_SETTINGS, whiteColorTheme, titledList),
  userProfileScene: scene(SceneType.USER_PROFILE, whiteColorTheme, titledList),
  paymentScanPayScene: scene<{ isScanPayOverlay: boolean }>(
    SceneType.PAYMENT_SCAN_PAY,
    darkColorTheme,
    titled,
  ),
  paymentV2Scene: scene<PaymentPayload>(SceneType.PAYMENT_V2, paymentColorTheme, untitledRoot),
  psd2SignupAdditionalBanksScene: scene(
    SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
    whiteColorTheme,
    titledList,
  ),
  psd2SignupBankListScene: mutedScene(SceneType.PSD2_SIGNUP_BANK_LIST, titledRoot),
  psd2SignupProviderGroupScene: mutedScene<PSD2SignupProviderGroupScenePayload>(
    SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
    titled,
  ),
  psd2SignupConsentScene: mutedScene<{ mode: TinkSignupMode }>(
    SceneType.PSD2_SIGNUP_CONSENT,
    titled,
  ),
  psd2SignupCreateCredentialScene: mutedScene(SceneType.PSD2_SIGNUP_CREATE_CREDENTIAL, titled),
  psd2CredentialStatusScene: mutedScene(SceneType.PSD2_CREDENTIAL_STATUS, titled),
  psd2CredentialUpdaterScene: mutedScene<PSD2CredentialUpdaterScenePayload>(
    SceneType.PSD2_CREDENTIAL_UPDATER_SCENE,
    titled,
  ),
  accountActivityDetailsV2: mutedScene<AccountActivityDetailsPayload>(
    SceneType.ACCOUNT_ACTIVITY_DETAILS,
    titledRoot,
  ),
  accountDetailsScene: mutedScene<GetAccountDetailsPayload>(SceneType.ACCOUNT_DETAILS, titledRoot),
  accountLoanDetailsScene: mutedScene<AccountLoanDetailsPayload>(
    SceneType.ACCOUNT_LOAN_DETAILS,
    titledRoot,
  ),
  webviewContentOverlayScene: mutedScene<WebviewContentPayload>(
    SceneType.WEBVIEW_CONTENT,
    untitledRoot,
  ),
  thirdPartyWebView: mutedScene<ThirdPartyWebViewScenePayload>(
    SceneType.THIRD_PARTY_WEB_VIEW,
    untitledRoot,
  ),
  nonCustomerHomeScene: mutedScene(SceneType.NON_CUSTOMER_HOME),
  nonCustomerSettingsScene: mutedScene(SceneType.NON_CUSTOMER_SETTINGS, untitledRoot),
  moreNewsScene: mutedScene<MoreNewsPayload>(SceneType.INVESTMENT_MORE_NEWS, titled),
  investmentInstantPricesListGroupScene: scene<InstantPriceGroupsPayload>(
    SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP,
    investmentColorTheme,
    titled,
  ),
  investmentCalendarMoreEventsScene: mutedScene<CalendarPayload>(
    SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
    titled,
  ),
  investmentAgreementScene: (payload: InvestmentAgreementPayload): SceneConfig => ({
    sceneType: SceneType.INVESTMENT_AGREEMENT,
    sceneColorConfig: investmentColorTheme,
    title: payload.title,
    subtitle: payload.subtitle,
    subtitleNumberStyle: true,
    payload,
  }),
  investmentAgreementSecurityDetailsScene: mutedScene<InvestmentAgreementSecurityDetailsPayload>(
    SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS,
  ),
  paymentAgreementDetailsScene: mutedScene<PaymentAgreementDetailsPayload>(
    SceneType.PAYMENT_AGREEMENT_DETAILS,
    titledRoot,
  ),
  recurringTransferCreateScene: mutedScene<RecurringTransferPayload>(
    SceneType.RECURRING_TRANSFER_CREATE_EDIT,
    titledRoot,
  ),
  externalContentMenuListScene: mutedScene<ExternalContentMenuPayload>(
    SceneType.EXTERNAL_CONTENT_MENU_LIST,
  ),
  listConsentsScene: scene(SceneType.LIST_CONSENTS, whiteColorTheme, titledList),
  servicesScene: scene(SceneType.SERVICES, whiteColorTheme, titledList),
  pushNotificationsListScene: scene(SceneType.PUSH_NOTIFICATIONS_LIST, whiteColorTheme, titledList),
  createBsAgreementScene: mutedScene(SceneType.PAYMENT_AGREEMENT_BS_CREATE, titledRoot),
  totalEngagementScene: mutedScene(SceneType.TOTAL_ENGAGEMENT, titled),
  totalEngagementDataScene: mutedScene<TotalEngagementDataPayload>(SceneType.TOTAL_ENGAGEMENT_DATA),
  paymentAgreementBsEditScene: (payload: PaymentAgreementBsEditScenePayload): SceneConfig => ({
    sceneType: SceneType.PAYMENT_AGREEMENT_BS_EDIT,
    sceneColorConfig: mutedColorTheme,
    root: true,
    titleId: 'sceneTitle',
    subtitle: payload.bsAgreement.bsAgreement.creditor?.name,
    payload,
  }),
  paymentAgreementAvtaleGiroCreateEditScene: mutedScene<Partial<PaymentAgreementKeyPayload>>(
    SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
    untitledRoot,
  ),
  paymentAgreementAutoGiroCreateEditScene: mutedScene<Partial<PaymentAgreementKeyPayload>>(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
    untitledRoot,
  ),
  devSandboxScene: scene(SceneType.DEV_SANDBOX, whiteColorTheme, {
    title: 'Development Sandbox',
    standardHeaderBackground: true,
  }),
  devThemeExplorerScene: mutedScene(SceneType.DEV_THEME_EXPLORER, {
    title: 'Theme Explorer',
  }),
  devColorInputScene: mutedTitledScene<DevColorInputPayload>(SceneType.DEV_COLOR_INPUT),
  financialOverviewSettingsScene: mutedScene(SceneType.FINANCIAL_OVERVIEW_SETTINGS, titledRoot),
  accountOrderOverviewScene: (
    payload: AccountOrderOverviewScenePayload,
    root = false,
  ): SceneConfig => ({
    sceneType: SceneType.ACCOUNT_ORDER_OVERVIEW,
    sceneColorConfig: mutedColorTheme,
    titleId: 'sceneTitle',
    root,
    payload,
  }),
  eFakturaMenuScene: scene(SceneType.EFAKTURA_MENU, whiteColorTheme, titledList),
  eFakturaAgreementsListScene: scene(
    SceneType.EFAKTURA_AGREEMENTS_LIST,
    whiteColorTheme,
    titledList,
  ),
  eFakturaSignupScene: mutedScene<EFakturaSignupPayload>(
    SceneType.EFAKTURA_AGREEMENT_SIGNUP,
    titledRoot,
  ),
  eFakturaEditScene: mutedScene<EFakturaEditPayload>(SceneType.EFAKTURA_AGREEMENT_EDIT, titledRoot),
  eFakturaSEAgreementsListScene: scene(
    SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
    whiteColorTheme,
    titledList,
  ),
  eFakturaSESignupScene: mutedScene<SwedishInvoicePayload>(
    SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP,
    titledRoot,
  ),
  securityTransactionDetails: mutedScene<SecurityTransactionDetailsPayload>(
    SceneType.SECURITY_TRANSACTION_DETAILS,
    titledRoot,
  ),
  giroScannerScene: scene<GiroScannerRequest>(SceneType.GIRO_SCANNER, darkColorTheme, titledRoot),
  securityOrderDetails: mutedScene<SecurityOrderDetailsPayload>(
    SceneType.SECURITY_ORDER_DETAILS,
    titledRoot,
  ),
  securityOrderEdit: mutedScene<SecurityOrderEditPayload>(
    SceneType.SECURITY_ORDER_EDIT,
    titledRoot,
  ),
  currencyConverter: mutedScene(SceneType.CURRENCY_CONVERTER, titledRoot),
  SimpleActionReceipt: mutedScene<SimpleActionReceiptScenePayload>(
    SceneType.SIMPLE_ACTION_RECEIPT,
    titledRoot,
  ),
  accountActivityGroupedPaymentDetails:
    mutedScene<AccountActivityGroupedPaymentDetailsScenePayload>(
      SceneType.ACCOUNT_ACTIVITY_GROUPED_PAYMENT_DETAILS,
    ),
  accountActivityGroupedFuturePaymentDetails:
    mutedScene<AccountActivityGroupedFuturePaymentDetailsScenePayload>(
      SceneType.ACCOUNT_ACTIVITY_GROUPED_FUTURE_PAYMENT_DETAILS,
    ),
  tinkProviderConsentScene: mutedScene<TinkProviderConsentScenePayload>(
    SceneType.TINK_PROVIDER_CONSENT,
    titledRoot,
  ),
  editFutureMoneyTransferScene: mutedScene<FuturePaymentKeyPayload>(
    SceneType.EDIT_FUTURE_MONEY_TRANSFER,
    titledRoot,
  ),
  editFutureAvtalegiroPaymentScene: mutedScene<FuturePaymentKeyPayload>(
    SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
    titledRoot,
  ),
  calculateLoanPlanOptionScene: mutedScene<CalculateLoanPlanOptionPayload>(
    SceneType.CALCULATE_LOAN_PLAN_OPTION,
    titled,
  ),
  calculateLoanPlanResultScene: mutedScene<CalculateLoanPlanResultPayload>(
    SceneType.CALCULATE_LOAN_PLAN_RESULT,
    titled,
  ),
  calculateLoanPlanScene: mutedScene<CalculateLoanPlanPayload>(
    SceneType.CALCULATE_LOAN_PLAN,
    titledRoot,
  ),
  pskInsuranceCoverageDetailsScene: (
    payload: PskInsuranceCoverageDetailsScenePayload,
  ): SceneConfig => ({
    sceneType: SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
    sceneColorConfig: whiteColorTheme,
    title: payload.title,
    standardHeaderBackground: true,
    payload,
  }),
  pskInsuranceDetailsScene: mutedScene<PskInsuranceDetailsScenePayload>(
    SceneType.PSK_INSURANCE_DETAILS,
  ),
  pskInsuranceScene: mutedScene(SceneType.PSK_INSURANCE, titled),
  confirmUserInformationScene: mutedScene(SceneType.CONFIRM_USER_INFORMATION),
  applePaySplashScreenScene: mutedScene(SceneType.APPLE_PAY_SPLASH_SCREEN),
  signingProcessScene: mutedScene<SigningProcessPayload>(SceneType.SIGNING_PROCESS, titledRoot),
  bankIdNorwayContactInformationScene: mutedScene(
    SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION,
    titledRoot,
  ),
  tkCompareResultScene: mutedTitledScene<CompareResultPayload>(SceneType.TK_COMPARE_RESULT),
  tkLoanCalculationResultScene: mutedTitledScene<CalculatorResultPayload>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  ),
  tkPrepareCalculationQuestionScene: mutedScene<CalculatorQuestionPayload>(
    SceneType.TK_PREPARE_CALCULATION_QUESTION,
  ),
  tkPrepareCalculationMainEntryScene: mutedScene<CalculatorEntryPayload>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
    titledRoot,
  ),
  depositWithdrawalScene: scene<DepositWithdrawalPayload>(
    SceneType.DEPOSIT_WITHDRAWAL,
    investmentColorTheme,
    titledRoot,
  ),
  investmentGeneralMeetingsScene: mutedScene(SceneType.INVESTMENT_GENERAL_MEETINGS, titled),
  bankIdScene: scene(SceneType.BANK_ID, whiteColorTheme, titledList),
  orderCardScene: mutedScene(SceneType.ORDER_CARD, titledRoot),
  fundListBuyScene: mutedScene(SceneType.FUND_LIST_BUY),
  releaseNotesScene: mutedScene<ReleaseNotesScenePayload>(SceneType.RELEASE_NOTES, untitledRoot),
  accountLoanPaymentPlanScene: mutedScene<AccountLoanPaymentPlanPayload>(
    SceneType.ACCOUNT_LOAN_PAYMENT_PLAN,
    titledRoot,
  ),
  paymentFileDetailsScene: mutedScene<PaymentFileDetailsPayload>(
    SceneType.PAYMENT_FILE_DETAILS,
    titledRoot,
  ),
  createAccountScene: mutedScene(SceneType.CREATE_ACCOUNT, titledRoot),
  paymentFilesApproveScene: mutedScene<PaymentFilesApprovePayload>(
    SceneType.PAYMENT_FILES_APPROVE,
    titledRoot,
  ),
  paymentFilesScene: mutedScene(SceneType.PAYMENT_FILES, titled),
  instantPricesListScene: mutedScene<InstantPricesPayload>(SceneType.INVESTMENT_INSTANT_PRICE_LIST),
  editFutureGiroPaymentScene: mutedScene<EditFutureGiroPaymentPayload>(
    SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO,
    titledRoot,
  ),
} as const;
