import { SceneType } from '~/content/dataContext/SceneType';
import type { MortgageDetailsPayload } from '~/ui/scenes/loans/mortgage-details/MortgageDetailsPayload';
import type { SceneConfig } from '../SceneConfig';
import { mutedColorTheme } from '../sceneColorConfigs';
import { payloadScene, plainScene, titledScene } from './sceneBuilders';

/** Builds the configuration of a scene that is always muted. */
export const MutedSceneProcedures = {
  outboxPaymentItemDetailsScene: payloadScene(
    SceneType.OUTBOX_PAYMENT_ITEM_DETAILS,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  outboxPaymentInstantActionScene: payloadScene(
    SceneType.OUTBOX_PAYMENT_INSTANT_ACTION,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  eInvoiceBulkApproveScene: payloadScene(SceneType.E_INVOICE_BULK_APPROVE, mutedColorTheme, {
    root: true,
    titleId: 'sceneTitle',
  }),
  getPaymentCardPinScene: payloadScene(SceneType.GET_PAYMENT_CARD_PIN, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  inputSelectAllowedAccountScene: titledScene(
    SceneType.INPUT_SELECT_ALLOWED_ACCOUNT,
    mutedColorTheme,
  ),
  inputAccountSelectScene: titledScene(SceneType.INPUT_ACCOUNT_SELECT, mutedColorTheme),
  paymentAgreementAvtaleGiroAmountLimitScene: titledScene(
    SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_AMOUNT_LIMIT,
    mutedColorTheme,
  ),
  paymentAgreementAutoGiroBGNumberScene: titledScene(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_BGNUMBER,
    mutedColorTheme,
  ),
  paymentAgreementAutoGiroPayeeNumberScene: titledScene(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_PAYEE_NUMBER,
    mutedColorTheme,
  ),
  paymentAgreementAutoGiroSearchScene: payloadScene(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_SEARCH,
    mutedColorTheme,
  ),
  recurringTransferRecipientScene: (title?: string, payload?: object): SceneConfig =>
    titledScene(SceneType.RECURRING_TRANSFER_RECIPIENT, mutedColorTheme)(payload, title),
  webviewContentHubSpokeScene: payloadScene(SceneType.WEBVIEW_CONTENT_HUB_SPOKE, mutedColorTheme),
  recurringTransferAccountNumberScene: (title?: string, payload?: object): SceneConfig =>
    titledScene(SceneType.RECURRING_TRANSFER_ACCOUNT_NUMBER, mutedColorTheme)(payload, title),
  receiversList: (payload?: object): SceneConfig =>
    payloadScene(SceneType.RECEIVERS_LIST, mutedColorTheme, { titleId: 'sceneTitle' })({
      ...payload,
    }),
  receiverEdit: payloadScene(SceneType.RECEIVER_EDIT, mutedColorTheme, { titleId: 'sceneTitle' }),
  accountDetailsNameEditScene: payloadScene(SceneType.ACCOUNT_DETAILS_EDIT_NAME, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  datePickerScene: (payload?: object, title?: string): SceneConfig =>
    titledScene(SceneType.CALENDAR, mutedColorTheme)({ ...payload }, title),
  paymentDatePickerScene: (payload?: object, title?: string): SceneConfig =>
    titledScene(SceneType.PAYMENT_DATE_PICKER, mutedColorTheme)({ ...payload }, title),
  selectScene: titledScene(SceneType.SELECT, mutedColorTheme),
  formTextInputScene: titledScene(SceneType.FORM_TEXT_INPUT, mutedColorTheme),
  signingScene: payloadScene(SceneType.SIGNING, mutedColorTheme, { titleId: 'sceneTitle' }),
  paymentOtpVerificationScene: payloadScene(SceneType.PAYMENT_OTP_VERIFICATION, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  paymentV2CurrencyScene: payloadScene(SceneType.PAYMENT_V2_CURRENCY, mutedColorTheme),
  transferLimitScene: plainScene(SceneType.TRANSFER_LIMIT, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  paymentCardDetailsScene: payloadScene(SceneType.PAYMENT_CARD_DETAILS, mutedColorTheme),
  marketingOverlayScene: payloadScene(SceneType.MARKETING_OVERLAY, mutedColorTheme),
  documentViewerScene: payloadScene(SceneType.DOCUMENT_VIEWER, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  numericKeyboardScene: payloadScene(SceneType.NUMERIC_KEYBOARD, mutedColorTheme),
  panelButtonSharedDomesticExternalInputScene: payloadScene(
    SceneType.PANEL_BUTTON_SHARED_DOMESTIC_EXTERNAL_INPUT,
    mutedColorTheme,
  ),
  panelButtonDKGiroReceiverInputScene: payloadScene(
    SceneType.PANEL_BUTTON_DK_GIRO_RECEIVER_INPUT,
    mutedColorTheme,
  ),
  panelButtonSEGiroReceiverInputScene: payloadScene(
    SceneType.PANEL_BUTTON_SE_GIRO_RECEIVER_INPUT,
    mutedColorTheme,
  ),
  panelButtonSharedForeignReceiverInputScene: payloadScene(
    SceneType.PANEL_BUTTON_SHARED_FOREIGN_RECEIVER_INPUT,
    mutedColorTheme,
  ),
  paymentSharedForeignFormScene: payloadScene(
    SceneType.PAYMENT_SHARED_FOREIGN_FORM_SCENE,
    mutedColorTheme,
  ),
  outboxPaymentApproveScene: plainScene(SceneType.OUTBOX_PAYMENT_APPROVE_SCENE, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  eInvoiceViewerScene: payloadScene(SceneType.EINVOICE_VIEWER, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  newsDetailsScene: payloadScene(SceneType.INVESTMENT_NEWS_DETAILS, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  consentScene: payloadScene(SceneType.GIVE_CONSENT, mutedColorTheme, { titleId: 'sceneTitle' }),
  pushNotificationSubscriptionScene: payloadScene(
    SceneType.PUSH_NOTIFICATION_SUBSCRIPTION,
    mutedColorTheme,
  ),
  pushNotificationSubscriptionAccountSelectionScene: payloadScene(
    SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_SELECTION,
    mutedColorTheme,
  ),
  pushNotificationSubscriptionAccountConfigureScene: payloadScene(
    SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_CONFIGURE,
    mutedColorTheme,
  ),
  sortAccountsScene: payloadScene(SceneType.SORT_ACCOUNTS, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  sortSelfServiceAgreementsScene: plainScene(
    SceneType.SORT_SELF_SERVICE_AGREEMENTS,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  saxoInvestmentWebViewScene: payloadScene(SceneType.SAXO_INVESTMENT_WEB_VIEW, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  investmentMarketSelectionScene: payloadScene(
    SceneType.INVESTMENT_MARKET_SELECTION,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  editTransactionTextScene: payloadScene(SceneType.EDIT_TRANSACTION_TEXT, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  confirmationScene: payloadScene(SceneType.CONFIRMATION, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  expiredCustodyOrdersScene: payloadScene(SceneType.EXPIRED_CUSTODY_ORDERS, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  editUserInformationScene: payloadScene(SceneType.USER_PROFILE_EDIT, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  mortgageDetailsScene: payloadScene<MortgageDetailsPayload>(
    SceneType.MORTGAGE_DETAILS,
    mutedColorTheme,
    {
      titleId: 'sceneTitle',
    },
  ),
  documentSigningHubSpokeScene: payloadScene(
    SceneType.DOCUMENT_SIGNING_HUB_SPOKE,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  documentHubSpokeScene: plainScene(SceneType.DOCUMENT_HUB_SPOKE, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  custodyTransactionsDateRangeScene: payloadScene(
    SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  custodyTransactionsFilterScene: payloadScene(
    SceneType.CUSTODY_TRANSACTIONS_FILTER,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  reorderCardScene: payloadScene(SceneType.REORDER_CARD, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  tkShareLoanCalculationScene: payloadScene(SceneType.TK_SHARE_LOAN_CALCULATION, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  tkTermsConditionsScene: payloadScene(SceneType.TK_TERMS_CONDITIONS, mutedColorTheme),
  tkCompareSelectLoansScene: payloadScene(SceneType.TK_COMPARE_SELECT_LOANS, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  tkLoanCalculationUpdateScene: payloadScene(
    SceneType.TK_LOAN_CALCULATION_UPDATE,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  fundDetailsScene: payloadScene(SceneType.FUND_DETAILS, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  paymentFilePaymentItemDetailsScene: payloadScene(
    SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  eFakturaSeAddCreditorScene: payloadScene(SceneType.E_FAKTURA_SE_ADD_CREDITOR, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  createAccountSelectProductScene: payloadScene(
    SceneType.CREATE_ACCOUNT_SELECT_PRODUCT,
    mutedColorTheme,
    { titleId: 'sceneTitle' },
  ),
  orderCardSelectProductScene: payloadScene(SceneType.ORDER_CARD_SELECT_PRODUCT, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  ratingFeedbackScene: payloadScene(SceneType.RATING_FEEDBACK, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  selectCurrencyScene: payloadScene(SceneType.SELECT_CURRENCY, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
  investmentSummaryScene: plainScene(SceneType.INVESTMENT_SUMMARY, mutedColorTheme, {
    titleId: 'sceneTitle',
  }),
} as const;
