import { SceneType } from '~/content/dataContext/SceneType';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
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
import { payloadScene, plainScene, titledScene } from './sceneBuilders';

type CustodyScenePayload = {
  readonly custodyAccount: { readonly accountName?: string; readonly accountNumber?: string };
};
type SaxoAccountListScenePayload = {
  readonly saxoAgreement: { readonly riskProfileName?: string };
};
type InvestmentAgreementScenePayload = { readonly title?: string; readonly subtitle?: string };
type PaymentAgreementBsEditScenePayload = {
  readonly bsAgreement: {
    readonly bsAgreement: { readonly creditor: { readonly name?: string } };
  };
};
type PskInsuranceCoverageDetailsScenePayload = { readonly title?: string };

const biometricTitleIds = {
  Face: 'sceneTitleFaceId',
  Touch: 'sceneTitleTouchId',
  None: '',
} as const;

/** Builds the configuration of a scene in the colours that suit it. */
export const SceneProcedures = {
  companySelectorScene: plainScene(SceneType.COMPANY_SELECTOR, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  pinLoginScene: payloadScene(SceneType.PIN_LOGIN, mutedColorTheme, { root: true }),
  ongoingDueDiligenceScene: plainScene(SceneType.ONGOING_DUE_DILIGENCE, mutedColorTheme, {
    root: true,
  }),
  activatePinAcceptScene: plainScene(SceneType.ACTIVATE_PIN_ACCEPT, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  activatePinRepeatScene: plainScene(SceneType.ACTIVATE_PIN_REPEAT, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  biometricMigrationDisclaimer: plainScene(
    SceneType.BIOMETRIC_MIGRATION_DISCLAIMER,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  activateBiometricScene: (support: keyof typeof biometricTitleIds): SceneConfig => ({
    sceneType: SceneType.ACTIVATE_BIOMETRIC,
    sceneColorConfig: mutedColorTheme,
    titleId: biometricTitleIds[support],
  }),
  loginScene: plainScene(SceneType.LOGIN, mutedColorTheme, { root: true }),
  loginAccessScene: titledScene(SceneType.LOGIN_ACCESS, mutedColorTheme, { root: true }),
  loginCompanySelectorScene: plainScene(SceneType.LOGIN_COMPANY_SELECTOR, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  overdraftAgreementListScene: plainScene(SceneType.OVERDRAFT_AGREEMENT_LIST, mutedColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  overdraftAgreementScene: payloadScene(SceneType.OVERDRAFT_AGREEMENT, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  bankTermsScene: payloadScene(SceneType.BANK_TERMS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  termsScene: plainScene(SceneType.TERMS, primeColorTheme),
  onboardingScene: plainScene(SceneType.ONBAORDING, primeColorTheme),
  blocked: plainScene(SceneType.BLOCKED, primeColorTheme),
  homeScene: plainScene(SceneType.HOME, dashboardColorTheme, { root: true }),
  dashboardSettingsAccountsScene: plainScene(
    SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  messagesScene: plainScene(SceneType.MESSAGES, mutedColorTheme, { root: true }),
  menuScene: plainScene(SceneType.MENU, mutedColorTheme, { root: true }),
  actionCenterEntryScene: plainScene(SceneType.ACTION_CENTER_ENTRY, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  actionCenterScene: plainScene(SceneType.ACTION_CENTER, actionCenterColorTheme),
  outboxPaymentScene: payloadScene(SceneType.OUTBOX_PAYMENT, actionCenterColorTheme),
  communicationEntryScene: plainScene(SceneType.COMMUNICATION_ENTRY, actionCenterColorTheme),
  communicationThreadScene: payloadScene(SceneType.COMMUNICATION_THREAD, mutedColorTheme, {
    root: true,
  }),
  communicationCreateThreadFormScene: payloadScene(
    SceneType.COMMUNICATION_CREATE_THREAD_FORM,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  documentScene: plainScene(SceneType.DOCUMENT, mutedColorTheme),
  documentSigningScene: titledScene(SceneType.DOCUMENT_SIGNING, mutedColorTheme, { root: true }),
  paymentCardsOverviewScene: (root = false): SceneConfig => ({
    sceneType: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
    sceneColorConfig: whiteColorTheme,
    titleId: 'sceneTitle',
    root,
    standardHeaderBackground: !root,
  }),
  paymentOverviewScene: plainScene(SceneType.PAYMENT_OVERVIEW, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  paymentAgreementListScene: plainScene(SceneType.PAYMENT_AGREEMENT_LIST, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  paymentReccuringTransferScene: plainScene(SceneType.PAYMENT_RECURRING_TRANSFER, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  paymentReccuringTransferDetailScene: payloadScene(
    SceneType.PAYMENT_RECURRING_TRANSFER_DETAIL,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  paymentRepeatingPensionDetailScene: payloadScene(
    SceneType.PAYMENT_REPEATING_PENSION_DETAIL,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  documentArchiveScene: payloadScene(SceneType.DOCUMENT_ARCHIVE, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  versionInfoScene: plainScene(SceneType.VERSION_INFO, mutedColorTheme),
  menuContactScene: plainScene(SceneType.MENU_CONTACT, mutedColorTheme),
  profileEditScene: plainScene(SceneType.PROFILE_EDIT, mutedColorTheme),
  fontSetupScene: plainScene(SceneType.FONT_SETUP, mutedColorTheme, { title: 'Font measuring' }),
  guideScene: (id: string, title?: string): SceneConfig => ({
    sceneType: SceneType.GUIDE,
    sceneColorConfig: mutedColorTheme,
    id,
    title,
  }),
  financialOverviewScene: plainScene(SceneType.FINANCIAL_OVERVIEW, financialColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  accountScene: payloadScene(SceneType.ACCOUNT, mutedColorTheme),
  investmentOverviewScene: plainScene(SceneType.INVESTMENT_OVERVIEW, investmentColorTheme, {
    root: true,
  }),
  custodyScene: (payload: CustodyScenePayload): SceneConfig => ({
    sceneType: SceneType.CUSTODY,
    sceneColorConfig: investmentColorTheme,
    title: payload.custodyAccount.accountName,
    subtitle: payload.custodyAccount.accountNumber,
    subtitleNumberStyle: true,
    payload,
  }),
  saxoAccountListScene: (payload: SaxoAccountListScenePayload): SceneConfig => ({
    sceneType: SceneType.SAXO_ACCOUNT_LIST,
    sceneColorConfig: investmentColorTheme,
    standardHeaderBackground: true,
    title: payload.saxoAgreement.riskProfileName,
    payload,
  }),
  marketDetailsScene: titledScene(SceneType.MARKET_DETAILS, investmentColorTheme),
  securityDetailsScene: payloadScene(SceneType.SECURITY_DETAILS, investmentColorTheme, {
    titleId: 'sceneTitle',
  }),
  securityTradeScene: payloadScene(SceneType.SECURITY_TRADE, investmentColorTheme, { root: true }),
  fundTradeScene: payloadScene(SceneType.FUND_TRADE, investmentColorTheme, { root: true }),
  userSettingsScene: plainScene(SceneType.USER_SETTINGS, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  userProfileScene: plainScene(SceneType.USER_PROFILE, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  paymentScanPayScene: payloadScene(SceneType.PAYMENT_SCAN_PAY, darkColorTheme, {
    titleId: 'sceneTitle',
  }),
  paymentV2Scene: payloadScene<PaymentPayload>(SceneType.PAYMENT_V2, paymentColorTheme, {
    root: true,
  }),
  psd2SignupAdditionalBanksScene: plainScene(
    SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
    whiteColorTheme,
    { titleId: 'sceneTitle', standardHeaderBackground: true },
  ),
  psd2SignupBankListScene: plainScene(SceneType.PSD2_SIGNUP_BANK_LIST, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  psd2SignupProviderGroupScene: payloadScene(
    SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  psd2SignupConsentScene: payloadScene(SceneType.PSD2_SIGNUP_CONSENT, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  psd2SignupCreateCredentialScene: plainScene(
    SceneType.PSD2_SIGNUP_CREATE_CREDENTIAL,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  psd2CredentialStatusScene: plainScene(SceneType.PSD2_CREDENTIAL_STATUS, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  psd2CredentialUpdaterScene: payloadScene(
    SceneType.PSD2_CREDENTIAL_UPDATER_SCENE,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  accountActivityDetailsV2: payloadScene(SceneType.ACCOUNT_ACTIVITY_DETAILS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  accountDetailsScene: payloadScene(SceneType.ACCOUNT_DETAILS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  accountLoanDetailsScene: payloadScene(SceneType.ACCOUNT_LOAN_DETAILS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  webviewContentOverlayScene: payloadScene(SceneType.WEBVIEW_CONTENT, mutedColorTheme, {
    root: true,
  }),
  thirdPartyWebView: payloadScene(SceneType.THIRD_PARTY_WEB_VIEW, mutedColorTheme, { root: true }),
  nonCustomerHomeScene: plainScene(SceneType.NON_CUSTOMER_HOME, mutedColorTheme),
  nonCustomerSettingsScene: plainScene(SceneType.NON_CUSTOMER_SETTINGS, mutedColorTheme, {
    root: true,
  }),
  moreNewsScene: payloadScene(SceneType.INVESTMENT_MORE_NEWS, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  investmentInstantPricesListGroupScene: payloadScene(
    SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP,
    investmentColorTheme,
    { titleId: 'sceneTitle' },
  ),
  investmentCalendarMoreEventsScene: payloadScene(
    SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  investmentAgreementScene: (payload: InvestmentAgreementScenePayload): SceneConfig => ({
    sceneType: SceneType.INVESTMENT_AGREEMENT,
    sceneColorConfig: investmentColorTheme,
    title: payload.title,
    subtitle: payload.subtitle,
    subtitleNumberStyle: true,
    payload,
  }),
  investmentAgreementSecurityDetailsScene: payloadScene(
    SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS,
    mutedColorTheme,
  ),
  paymentAgreementDetailsScene: payloadScene(SceneType.PAYMENT_AGREEMENT_DETAILS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  recurringTransferCreateScene: payloadScene(
    SceneType.RECURRING_TRANSFER_CREATE_EDIT,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  externalContentMenuListScene: payloadScene(SceneType.EXTERNAL_CONTENT_MENU_LIST, mutedColorTheme),
  listConsentsScene: plainScene(SceneType.LIST_CONSENTS, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  servicesScene: plainScene(SceneType.SERVICES, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  pushNotificationsListScene: plainScene(SceneType.PUSH_NOTIFICATIONS_LIST, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  createBsAgreementScene: plainScene(SceneType.PAYMENT_AGREEMENT_BS_CREATE, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  totalEngagementScene: plainScene(SceneType.TOTAL_ENGAGEMENT, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  totalEngagementDataScene: payloadScene(SceneType.TOTAL_ENGAGEMENT_DATA, mutedColorTheme),
  paymentAgreementBsEditScene: (payload: PaymentAgreementBsEditScenePayload): SceneConfig => ({
    sceneType: SceneType.PAYMENT_AGREEMENT_BS_EDIT,
    sceneColorConfig: mutedColorTheme,
    root: true,
    titleId: 'sceneTitle',
    subtitle: payload.bsAgreement.bsAgreement.creditor.name,
    payload,
  }),
  paymentAgreementAvtaleGiroCreateEditScene: payloadScene(
    SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
    mutedColorTheme,
    { root: true },
  ),
  paymentAgreementAutoGiroCreateEditScene: payloadScene(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
    mutedColorTheme,
    { root: true },
  ),
  devSandboxScene: plainScene(SceneType.DEV_SANDBOX, whiteColorTheme, {
    title: 'Development Sandbox',
    standardHeaderBackground: true,
  }),
  devThemeExplorerScene: plainScene(SceneType.DEV_THEME_EXPLORER, mutedColorTheme, {
    title: 'Theme Explorer',
  }),
  devColorInputScene: titledScene(SceneType.DEV_COLOR_INPUT, mutedColorTheme),
  financialOverviewSettingsScene: plainScene(
    SceneType.FINANCIAL_OVERVIEW_SETTINGS,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  accountOrderOverviewScene: (payload?: object, root = false): SceneConfig => ({
    sceneType: SceneType.ACCOUNT_ORDER_OVERVIEW,
    sceneColorConfig: mutedColorTheme,
    titleId: 'sceneTitle',
    root,
    payload,
  }),
  eFakturaMenuScene: plainScene(SceneType.EFAKTURA_MENU, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  eFakturaAgreementsListScene: plainScene(SceneType.EFAKTURA_AGREEMENTS_LIST, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  eFakturaSignupScene: payloadScene(SceneType.EFAKTURA_AGREEMENT_SIGNUP, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  eFakturaEditScene: payloadScene(SceneType.EFAKTURA_AGREEMENT_EDIT, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  eFakturaSEAgreementsListScene: plainScene(
    SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
    whiteColorTheme,
    { titleId: 'sceneTitle', standardHeaderBackground: true },
  ),
  eFakturaSESignupScene: payloadScene(SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  securityTransactionDetails: payloadScene(
    SceneType.SECURITY_TRANSACTION_DETAILS,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  giroScannerScene: payloadScene(SceneType.GIRO_SCANNER, darkColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  securityOrderDetails: payloadScene(SceneType.SECURITY_ORDER_DETAILS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  securityOrderEdit: payloadScene(SceneType.SECURITY_ORDER_EDIT, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  currencyConverter: plainScene(SceneType.CURRENCY_CONVERTER, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  SimpleActionReceipt: payloadScene(SceneType.SIMPLE_ACTION_RECEIPT, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  accountActivityGroupedPaymentDetails: payloadScene(
    SceneType.ACCOUNT_ACTIVITY_GROUPED_PAYMENT_DETAILS,
    mutedColorTheme,
  ),
  accountActivityGroupedFuturePaymentDetails: payloadScene(
    SceneType.ACCOUNT_ACTIVITY_GROUPED_FUTURE_PAYMENT_DETAILS,
    mutedColorTheme,
  ),
  tinkProviderConsentScene: payloadScene(SceneType.TINK_PROVIDER_CONSENT, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  editFutureMoneyTransferScene: payloadScene(
    SceneType.EDIT_FUTURE_MONEY_TRANSFER,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  editFutureAvtalegiroPaymentScene: payloadScene(
    SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  calculateLoanPlanOptionScene: payloadScene(
    SceneType.CALCULATE_LOAN_PLAN_OPTION,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  calculateLoanPlanResultScene: payloadScene(
    SceneType.CALCULATE_LOAN_PLAN_RESULT,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  calculateLoanPlanScene: payloadScene(SceneType.CALCULATE_LOAN_PLAN, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  pskInsuranceCoverageDetailsScene: (
    payload: PskInsuranceCoverageDetailsScenePayload,
  ): SceneConfig => ({
    sceneType: SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
    sceneColorConfig: whiteColorTheme,
    title: payload.title,
    standardHeaderBackground: true,
    payload,
  }),
  pskInsuranceDetailsScene: payloadScene(SceneType.PSK_INSURANCE_DETAILS, mutedColorTheme),
  pskInsuranceScene: plainScene(SceneType.PSK_INSURANCE, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  confirmUserInformationScene: plainScene(SceneType.CONFIRM_USER_INFORMATION, mutedColorTheme),
  applePaySplashScreenScene: plainScene(SceneType.APPLE_PAY_SPLASH_SCREEN, mutedColorTheme),
  signingProcessScene: payloadScene(SceneType.SIGNING_PROCESS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  bankIdNorwayContactInformationScene: plainScene(
    SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  tkCompareResultScene: titledScene(SceneType.TK_COMPARE_RESULT, mutedColorTheme),
  tkLoanCalculationResultScene: titledScene(SceneType.TK_LOAN_CALCULATION_RESULT, mutedColorTheme),
  tkPrepareCalculationQuestionScene: payloadScene(
    SceneType.TK_PREPARE_CALCULATION_QUESTION,
    mutedColorTheme,
  ),
  tkPrepareCalculationMainEntryScene: payloadScene(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
    mutedColorTheme,
    { root: true, titleId: 'sceneTitle' },
  ),
  depositWithdrawalScene: payloadScene(SceneType.DEPOSIT_WITHDRAWAL, investmentColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  investmentGeneralMeetingsScene: plainScene(
    SceneType.INVESTMENT_GENERAL_MEETINGS,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  bankIdScene: plainScene(SceneType.BANK_ID, whiteColorTheme, {
    titleId: 'sceneTitle',
    standardHeaderBackground: true,
  }),
  orderCardScene: plainScene(SceneType.ORDER_CARD, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  fundListBuyScene: plainScene(SceneType.FUND_LIST_BUY, mutedColorTheme),
  releaseNotesScene: payloadScene(SceneType.RELEASE_NOTES, mutedColorTheme, { root: true }),
  accountLoanPaymentPlanScene: payloadScene(SceneType.ACCOUNT_LOAN_PAYMENT_PLAN, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  paymentFileDetailsScene: payloadScene(SceneType.PAYMENT_FILE_DETAILS, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  createAccountScene: plainScene(SceneType.CREATE_ACCOUNT, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  paymentFilesApproveScene: payloadScene(SceneType.PAYMENT_FILES_APPROVE, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  paymentFilesScene: plainScene(SceneType.PAYMENT_FILES, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  instantPricesListScene: payloadScene(SceneType.INVESTMENT_INSTANT_PRICE_LIST, mutedColorTheme),
  editFutureGiroPaymentScene: payloadScene(SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
} as const;
