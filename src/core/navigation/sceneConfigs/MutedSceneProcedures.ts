import type { PaymentCardKeyPayload } from '~/api/types/cards';
import type { CustodyAccountKeyPayload } from '~/api/types/custody';
import type { Receiver } from '~/api/types/receivers';
import { SceneType } from '~/content/dataContext/SceneType';
import type { DatePickerScenePayload } from '~/ui/components/form/date-picker/DatePickerScenePayload';
import type { TextInputScenePayload } from '~/ui/components/form/fields/TextInputScenePayload';
import type { NumericKeyboardPayload } from '~/ui/components/form/numeric-keyboard/useNumericKeyboard';
import type { SelectScenePayload } from '~/ui/components/form/select-input/useSelectScene';
import type { AccountDetailsEditNameScenePayload } from '~/ui/scenes/accounts/account-name/AccountDetailsEditNameScene';
import type { CreateAccountSelectProductScenePayload } from '~/ui/scenes/accounts/create-account/CreateAccountSelectProductScene';
import type { SortAccountsScenePayload } from '~/ui/scenes/accounts/sorting/SortAccountsScene';
import type { OrderCardSelectProductScenePayload } from '~/ui/scenes/cards/order/OrderCardSelectProductScene';
import type { ConfirmationPayload } from '~/ui/scenes/confirmation/shared/useConfirmation';
import type { EInvoiceViewerPayload } from '~/ui/scenes/documents/e-invoice/EInvoiceViewerScene';
import type { DocumentViewerPayload } from '~/ui/scenes/documents/shared/DocumentConfig';
import type { DocumentSigningPayload } from '~/ui/scenes/documents/signing/DocumentSigningWebView';
import type { MarketingOverlayScenePayload } from '~/ui/scenes/home/marketing-overlay/MarketingOverlayScene';
import type { InputAccountSelectScenePayload } from '~/ui/scenes/inputs/account-select/InputAccountSelectScene';
import type { InputSelectAllowedAccountScenePayload } from '~/ui/scenes/inputs/account-select/InputSelectAllowedAccountScene';
import type {
  FundDetailsPayload,
  MarketSelectionPayload,
  NewsDetailsPayload,
  SaxoInvestmentWebViewPayload,
} from '~/ui/scenes/investment/shared/investmentPayloads';
import type {
  CalculationUpdatePayload,
  CompareSelectPayload,
  ShareCalculationPayload,
  TermsConditionsPayload,
} from '~/ui/scenes/loans/calculator/calculatorPayloads';
import type { MortgageDetailsPayload } from '~/ui/scenes/loans/mortgage-details/MortgageDetailsPayload';
import type { SelectCurrencyPayload } from '~/ui/scenes/menu/currency-converter/select-currency/SelectCurrencyPayload';
import type { OutboxPaymentApprovePayload } from '~/ui/scenes/outbox/approval/OutboxPaymentApproveScene';
import type { EInvoiceBulkApprovePayload } from '~/ui/scenes/outbox/e-invoice-approval/EInvoiceBulkApproveScene';
import type { OutboxPaymentInstantActionPayload } from '~/ui/scenes/outbox/instant-action/OutboxPaymentInstantActionScene';
import type { OutboxPaymentItemDetailsPayload } from '~/ui/scenes/outbox/item-details/OutboxPaymentItemDetailsScene';
import type { PaymentFilePaymentItemDetailsPayload } from '~/ui/scenes/outbox/payment-files/PaymentFilePaymentItemDetailsScene';
import type {
  BGNumberPayload,
  CreditorSearchPayload,
  PayeeNumberPayload,
} from '~/ui/scenes/payment-agreements/autogiro/autoGiroPayloads';
import type { AmountLimitPayload } from '~/ui/scenes/payment-agreements/shared/AmountLimitPayload';
import type { RecipientPayload } from '~/ui/scenes/payment-agreements/shared/RecurringTransferRecipient';
import type { SwedishInvoicePayload } from '~/ui/scenes/payment-agreements/swedish-invoices/SwedishInvoicePayload';
import type { PaymentCurrencyPayload } from '~/ui/scenes/payments/currency/PaymentV2CurrencyScene';
import type { DKGiroReceiverInputPayload } from '~/ui/scenes/payments/danish-giro/GiroReceiverInput';
import type {
  ForeignSubFormPayload,
  PaymentSharedForeignFormScenePayload,
} from '~/ui/scenes/payments/foreign/ForeignSubFormPayload';
import type { ReceiversListPayload } from '~/ui/scenes/payments/receivers/ReceiversListScene';
import type { PaymentDatePickerPayload } from '~/ui/scenes/payments/shared/PaymentDatePickerPayload';
import type { ExternalInputPayload } from '~/ui/scenes/payments/shared/receiver-input/ExternalInputPayload';
import type { SEGiroReceiverInputPayload } from '~/ui/scenes/payments/swedish-giro/GiroReceiverInput';
import type { AccountConfigureScenePayload } from '~/ui/scenes/push-subscriptions/account/AccountConfigureScene';
import type { AccountSelectionScenePayload } from '~/ui/scenes/push-subscriptions/account/AccountSelectionScene';
import type { PushNotificationSubscriptionScenePayload } from '~/ui/scenes/push-subscriptions/category/PushNotificationSubscriptionScene';
import type { UserProfileEditPayload } from '~/ui/scenes/settings/profile-edit/UserProfileEditPayload';
import type { RatingFeedbackPayload } from '~/ui/scenes/settings/shared/RatingFeedbackPayload';
import type { OtpScenePayload, SigningScenePayload } from '~/ui/scenes/signing/shared/useSignable';
import type { ConsentScenePayload } from '~/ui/scenes/terms/shared/ConsentScenePayload';
import type {
  TransactionsDateRangePayload,
  TransactionsFilterPayload,
} from '~/ui/scenes/trading/shared/transactionFilter';
import type { EditTransactionTextPayload } from '~/ui/scenes/transactions/text-editing/EditTransactionTextPayload';
import type { WebviewContentPayload } from '~/ui/views/web-content/WebviewContentConfig';
import type { SceneConfig } from '../SceneConfig';
import { mutedScene, mutedTitledScene, titled, titledRoot } from './sceneBuilders';

/**
 * Builds the configuration of a scene that rises as a sheet over all others, and that of the expired
 * orders. They are always muted.
 */
export const MutedSceneProcedures = {
  outboxPaymentItemDetailsScene: mutedScene<OutboxPaymentItemDetailsPayload>(
    SceneType.OUTBOX_PAYMENT_ITEM_DETAILS,
    titled,
  ),
  outboxPaymentInstantActionScene: mutedScene<OutboxPaymentInstantActionPayload>(
    SceneType.OUTBOX_PAYMENT_INSTANT_ACTION,
    titled,
  ),
  eInvoiceBulkApproveScene: mutedScene<EInvoiceBulkApprovePayload>(
    SceneType.E_INVOICE_BULK_APPROVE,
    titledRoot,
  ),
  getPaymentCardPinScene: mutedScene<PaymentCardKeyPayload>(SceneType.GET_PAYMENT_CARD_PIN, titled),
  inputSelectAllowedAccountScene: mutedTitledScene<InputSelectAllowedAccountScenePayload>(
    SceneType.INPUT_SELECT_ALLOWED_ACCOUNT,
  ),
  inputAccountSelectScene: mutedTitledScene<InputAccountSelectScenePayload>(
    SceneType.INPUT_ACCOUNT_SELECT,
  ),
  paymentAgreementAvtaleGiroAmountLimitScene: mutedTitledScene<AmountLimitPayload>(
    SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_AMOUNT_LIMIT,
  ),
  paymentAgreementAutoGiroBGNumberScene: mutedTitledScene<BGNumberPayload>(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_BGNUMBER,
  ),
  paymentAgreementAutoGiroPayeeNumberScene: mutedTitledScene<PayeeNumberPayload>(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_PAYEE_NUMBER,
  ),
  paymentAgreementAutoGiroSearchScene: mutedScene<CreditorSearchPayload>(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_SEARCH,
  ),
  recurringTransferRecipientScene: (title: string, payload: RecipientPayload): SceneConfig =>
    mutedTitledScene<RecipientPayload>(SceneType.RECURRING_TRANSFER_RECIPIENT)(payload, title),
  webviewContentHubSpokeScene: mutedScene<WebviewContentPayload>(
    SceneType.WEBVIEW_CONTENT_HUB_SPOKE,
  ),
  recurringTransferAccountNumberScene: (title: string, payload: RecipientPayload): SceneConfig =>
    mutedTitledScene<RecipientPayload>(SceneType.RECURRING_TRANSFER_ACCOUNT_NUMBER)(payload, title),
  receiversList: mutedScene<ReceiversListPayload>(SceneType.RECEIVERS_LIST, titled),
  receiverEdit: mutedScene<Receiver>(SceneType.RECEIVER_EDIT, titled),
  accountDetailsNameEditScene: mutedScene<AccountDetailsEditNameScenePayload>(
    SceneType.ACCOUNT_DETAILS_EDIT_NAME,
    titled,
  ),
  datePickerScene: (payload?: DatePickerScenePayload, title?: string): SceneConfig =>
    mutedTitledScene<DatePickerScenePayload>(SceneType.CALENDAR)({ ...payload }, title),
  paymentDatePickerScene: mutedTitledScene<PaymentDatePickerPayload>(SceneType.PAYMENT_DATE_PICKER),
  selectScene: <Value>(payload?: SelectScenePayload<Value>, title?: string): SceneConfig =>
    mutedTitledScene<SelectScenePayload<Value>>(SceneType.SELECT)(payload, title),
  formTextInputScene: mutedTitledScene<TextInputScenePayload>(SceneType.FORM_TEXT_INPUT),
  signingScene: mutedScene<SigningScenePayload>(SceneType.SIGNING, titled),
  paymentOtpVerificationScene: mutedScene<OtpScenePayload>(
    SceneType.PAYMENT_OTP_VERIFICATION,
    titled,
  ),
  paymentV2CurrencyScene: mutedScene<PaymentCurrencyPayload>(SceneType.PAYMENT_V2_CURRENCY),
  transferLimitScene: mutedScene(SceneType.TRANSFER_LIMIT, titled),
  paymentCardDetailsScene: mutedScene<PaymentCardKeyPayload>(SceneType.PAYMENT_CARD_DETAILS),
  marketingOverlayScene: mutedScene<MarketingOverlayScenePayload>(SceneType.MARKETING_OVERLAY),
  documentViewerScene: mutedScene<DocumentViewerPayload>(SceneType.DOCUMENT_VIEWER, titled),
  numericKeyboardScene: mutedScene<NumericKeyboardPayload>(SceneType.NUMERIC_KEYBOARD),
  panelButtonSharedDomesticExternalInputScene: mutedScene<ExternalInputPayload>(
    SceneType.PANEL_BUTTON_SHARED_DOMESTIC_EXTERNAL_INPUT,
  ),
  panelButtonDKGiroReceiverInputScene: mutedScene<DKGiroReceiverInputPayload>(
    SceneType.PANEL_BUTTON_DK_GIRO_RECEIVER_INPUT,
  ),
  panelButtonSEGiroReceiverInputScene: mutedScene<SEGiroReceiverInputPayload>(
    SceneType.PANEL_BUTTON_SE_GIRO_RECEIVER_INPUT,
  ),
  panelButtonSharedForeignReceiverInputScene: mutedScene<ForeignSubFormPayload>(
    SceneType.PANEL_BUTTON_SHARED_FOREIGN_RECEIVER_INPUT,
  ),
  outboxPaymentApproveScene: mutedScene<OutboxPaymentApprovePayload>(
    SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
    titled,
  ),
  paymentSharedForeignFormScene: mutedScene<PaymentSharedForeignFormScenePayload>(
    SceneType.PAYMENT_SHARED_FOREIGN_FORM_SCENE,
  ),
  eInvoiceViewerScene: mutedScene<EInvoiceViewerPayload>(SceneType.EINVOICE_VIEWER, titled),
  newsDetailsScene: mutedScene<NewsDetailsPayload>(SceneType.INVESTMENT_NEWS_DETAILS, titled),
  consentScene: mutedScene<ConsentScenePayload>(SceneType.GIVE_CONSENT, titled),
  pushNotificationSubscriptionScene: mutedScene<PushNotificationSubscriptionScenePayload>(
    SceneType.PUSH_NOTIFICATION_SUBSCRIPTION,
  ),
  pushNotificationSubscriptionAccountSelectionScene: mutedScene<AccountSelectionScenePayload>(
    SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_SELECTION,
  ),
  pushNotificationSubscriptionAccountConfigureScene: mutedScene<AccountConfigureScenePayload>(
    SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_CONFIGURE,
  ),
  sortAccountsScene: mutedScene<SortAccountsScenePayload>(SceneType.SORT_ACCOUNTS, titled),
  sortSelfServiceAgreementsScene: mutedScene(SceneType.SORT_SELF_SERVICE_AGREEMENTS, titled),
  saxoInvestmentWebViewScene: mutedScene<SaxoInvestmentWebViewPayload>(
    SceneType.SAXO_INVESTMENT_WEB_VIEW,
    titled,
  ),
  investmentMarketSelectionScene: mutedScene<MarketSelectionPayload>(
    SceneType.INVESTMENT_MARKET_SELECTION,
    titled,
  ),
  editTransactionTextScene: mutedScene<EditTransactionTextPayload>(
    SceneType.EDIT_TRANSACTION_TEXT,
    titled,
  ),
  confirmationScene: mutedScene<ConfirmationPayload>(SceneType.CONFIRMATION, titled),
  expiredCustodyOrdersScene: mutedScene<CustodyAccountKeyPayload>(
    SceneType.EXPIRED_CUSTODY_ORDERS,
    titled,
  ),
  editUserInformationScene: mutedScene<UserProfileEditPayload>(SceneType.USER_PROFILE_EDIT, titled),
  mortgageDetailsScene: mutedScene<MortgageDetailsPayload>(SceneType.MORTGAGE_DETAILS, titled),
  documentSigningHubSpokeScene: mutedScene<DocumentSigningPayload>(
    SceneType.DOCUMENT_SIGNING_HUB_SPOKE,
    titled,
  ),
  documentHubSpokeScene: mutedScene(SceneType.DOCUMENT_HUB_SPOKE, titled),
  custodyTransactionsDateRangeScene: mutedScene<TransactionsDateRangePayload>(
    SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE,
    titled,
  ),
  custodyTransactionsFilterScene: mutedScene<TransactionsFilterPayload>(
    SceneType.CUSTODY_TRANSACTIONS_FILTER,
    titled,
  ),
  reorderCardScene: mutedScene<PaymentCardKeyPayload>(SceneType.REORDER_CARD, titled),
  tkShareLoanCalculationScene: mutedScene<ShareCalculationPayload>(
    SceneType.TK_SHARE_LOAN_CALCULATION,
    titled,
  ),
  tkTermsConditionsScene: mutedScene<TermsConditionsPayload>(SceneType.TK_TERMS_CONDITIONS),
  tkCompareSelectLoansScene: mutedScene<CompareSelectPayload>(
    SceneType.TK_COMPARE_SELECT_LOANS,
    titled,
  ),
  tkLoanCalculationUpdateScene: mutedScene<CalculationUpdatePayload>(
    SceneType.TK_LOAN_CALCULATION_UPDATE,
    titled,
  ),
  fundDetailsScene: mutedScene<FundDetailsPayload>(SceneType.FUND_DETAILS, titled),
  paymentFilePaymentItemDetailsScene: mutedScene<PaymentFilePaymentItemDetailsPayload>(
    SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS,
    titled,
  ),
  eFakturaSeAddCreditorScene: mutedScene<SwedishInvoicePayload>(
    SceneType.E_FAKTURA_SE_ADD_CREDITOR,
    titled,
  ),
  createAccountSelectProductScene: mutedScene<CreateAccountSelectProductScenePayload>(
    SceneType.CREATE_ACCOUNT_SELECT_PRODUCT,
    titled,
  ),
  orderCardSelectProductScene: mutedScene<OrderCardSelectProductScenePayload>(
    SceneType.ORDER_CARD_SELECT_PRODUCT,
    titled,
  ),
  ratingFeedbackScene: mutedScene<RatingFeedbackPayload>(SceneType.RATING_FEEDBACK, titled),
  selectCurrencyScene: mutedScene<SelectCurrencyPayload>(SceneType.SELECT_CURRENCY, titled),
  investmentSummaryScene: mutedScene(SceneType.INVESTMENT_SUMMARY, titled),
} as const;
