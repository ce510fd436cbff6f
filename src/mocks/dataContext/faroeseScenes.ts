/*
 * Collects the Faroese renderings of the app's screens into the one list that the Faroese data
 * context carries as its scenes. Each rendering is defined in a module of its own, most of which
 * export it with an FO ending, and this code only imports and lists them. From here the list
 * travels in the handler's reply to the content reducer, which builds the lookup of screens by
 * which the tests judge whether a screen has its texts.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { AccountActivityDetailsMockFO } from '~/mocks/sceneRenderings/AccountActivityDetailsMock';
import { AccountDetailsEditNameMockFO } from '~/mocks/sceneRenderings/AccountDetailsEditName';
import { AccountDetailsMockFO } from '~/mocks/sceneRenderings/AccountDetailsMock';
import { AccountLoanDetailsMockFO } from '~/mocks/sceneRenderings/AccountLoanDetailsMock';
import { AccountLoanPaymentPlanMockFO } from '~/mocks/sceneRenderings/AccountLoanPaymentPlanMock';
import { AccountMockFO } from '~/mocks/sceneRenderings/AccountMock';
import { AccountNumberMockFO } from '~/mocks/sceneRenderings/AccountNumberMock';
import { AccountOrderOverviewSceneMockFO } from '~/mocks/sceneRenderings/AccountOrderOverviewSceneMock';
import { ActionCenterEntryMockFO } from '~/mocks/sceneRenderings/ActionCenterEntryMock';
import { ActionCenterMockFO } from '~/mocks/sceneRenderings/ActionCenterMock';
import { ActivateBiometricMockFO } from '~/mocks/sceneRenderings/ActivateBiometricMock';
import { ActivatePinAcceptMockFO } from '~/mocks/sceneRenderings/ActivatePinAcceptMock';
import { ActivatePinRepeatMockFO } from '~/mocks/sceneRenderings/ActivatePinRepeatMock';
import { ApplePaySplashScreenSceneMockFO } from '~/mocks/sceneRenderings/ApplePaySplashScreenSceneMock';
import { BankIdMockFO } from '~/mocks/sceneRenderings/BankIdMock';
import { BankIdNorwayContactInformationMockFO } from '~/mocks/sceneRenderings/BankIdNorwayContactInformationMock';
import { BiometricMigrationDisclaimerMockFO } from '~/mocks/sceneRenderings/BiometricMigrationDisclaimerMock';
import { CalculateLoanPlanMockFO } from '~/mocks/sceneRenderings/CalculateLoanPlanMock';
import { CalculateLoanPlanOptionMockFO } from '~/mocks/sceneRenderings/CalculateLoanPlanOptionMock';
import { CalculateLoanPlanResultMockFO } from '~/mocks/sceneRenderings/CalculateLoanPlanResultMock';
import { CommunicationCreateThreadFormMockFO } from '~/mocks/sceneRenderings/CommunicationCreateThreadFormMock';
import { CommunicationEntryMockFO } from '~/mocks/sceneRenderings/CommunicationEntryMock';
import { CommunicationThreadMockFO } from '~/mocks/sceneRenderings/CommunicationThreadMock';
import { CompanySelectorMockFO } from '~/mocks/sceneRenderings/CompanySelectorMock';
import { ConfirmUserInformationMockFO } from '~/mocks/sceneRenderings/ConfirmUserInformationMock';
import { ConsentSceneMockFO } from '~/mocks/sceneRenderings/ConsentSceneMock';
import { CreateAccountMockFO } from '~/mocks/sceneRenderings/CreateAccountMock';
import { CurrencyConverterSceneMockFO } from '~/mocks/sceneRenderings/CurrencyConverterSceneMock';
import { CustodyMockFO } from '~/mocks/sceneRenderings/CustodyMock';
import { CustodyTransactionsDateRangeMockFO } from '~/mocks/sceneRenderings/CustodyTransactionsDateRangeMock';
import { CustodyTransactionsFilterMockFO } from '~/mocks/sceneRenderings/CustodyTransactionsFilterMock';
import { DashboardSettingsModuleAccountMockFO } from '~/mocks/sceneRenderings/DashboardSettingsModuleAccountMock';
import { DefaultLoginSceneRenderingFO } from '~/mocks/sceneRenderings/DefaultLoginSceneRendering';
import { DepositWithdrawalMockFO } from '~/mocks/sceneRenderings/DepositWithdrawalMock';
import { DocumentArchiveMockFO } from '~/mocks/sceneRenderings/DocumentArchiveMock';
import { DocumentHubSpokeMockFO } from '~/mocks/sceneRenderings/DocumentHubSpokeMock';
import { DocumentMockFO } from '~/mocks/sceneRenderings/DocumentMock';
import { DocumentSigningHubSpokeMockFO } from '~/mocks/sceneRenderings/DocumentSigningHubSpokeMock';
import { DocumentViewerMockFO } from '~/mocks/sceneRenderings/DocumentViewerMock';
import { EditFutureAvtaleGiroPaymentMockFO } from '~/mocks/sceneRenderings/EditFutureAvtaleGiroPaymentMock';
import { EditFutureGiroPaymentNOMockFO } from '~/mocks/sceneRenderings/EditFutureGiroPaymentNOMock';
import { EditFutureMoneyTransferMockFO } from '~/mocks/sceneRenderings/EditFutureMoneyTransferMock';
import { EditTransactionTextMockFO } from '~/mocks/sceneRenderings/EditTransactionTextMock';
import { EFakturaAgreementEditSceneMockFO } from '~/mocks/sceneRenderings/EFakturaAgreementEditSceneMock';
import { EFakturaAgreementSignupSceneMockFO } from '~/mocks/sceneRenderings/EFakturaAgreementSignupSceneMock';
import { EFakturaAgreementsListSceneMockFO } from '~/mocks/sceneRenderings/EFakturaAgreementsListSceneMock';
import { EFakturaMenuSceneMockFO } from '~/mocks/sceneRenderings/EFakturaMenuSceneMock';
import { EFakturaSEAgreementSignupSceneMockFO } from '~/mocks/sceneRenderings/EFakturaSEAgreementSignupSceneMock';
import { EFakturaSEAgreementsListSceneMockFO } from '~/mocks/sceneRenderings/EFakturaSEAgreementsListSceneMock';
import { EFakturaSeAddCreditorMockFO } from '~/mocks/sceneRenderings/EFakturaSeAddCreditorMock';
import { EInvoiceBulkApproveMockFO } from '~/mocks/sceneRenderings/EInvoiceBulkApproveMock';
import { EInvoiceViewerMockFO } from '~/mocks/sceneRenderings/EInvoiceViewerMock';
import { ExpiredCustodyOrdersSceneMockFO } from '~/mocks/sceneRenderings/ExpiredCustodyOrdersSceneMock';
import { FinancialOverviewRenderingMockFO } from '~/mocks/sceneRenderings/FinancialOverviewRenderingMock';
import { FinancialOverviewSettingsSceneMockFO } from '~/mocks/sceneRenderings/FinancialOverviewSettingsSceneMock';
import { ForeignTransferMockFO } from '~/mocks/sceneRenderings/ForeignTransferMock';
import { FundDetailsMockFO } from '~/mocks/sceneRenderings/FundDetailsMock';
import { FundListBuyMockFO } from '~/mocks/sceneRenderings/FundListBuyMock';
import { FundTradeMockFO } from '~/mocks/sceneRenderings/FundTradeMock';
import { GetPaymentCardPinSceneMockFO } from '~/mocks/sceneRenderings/GetPaymentCardPinSceneMock';
import { GiroScannerSceneMockFO } from '~/mocks/sceneRenderings/GiroScannerSceneMock';
import { HomeSceneRenderingMockFO } from '~/mocks/sceneRenderings/HomeSceneRenderingMock';
import { InstantPricesListGroupsMockFO } from '~/mocks/sceneRenderings/InstantPricesListGroupsMock';
import { InvestmentAgreementMockFO } from '~/mocks/sceneRenderings/InvestmentAgreementMock';
import { InvestmentAgreementSecurityDetailsMockFO } from '~/mocks/sceneRenderings/InvestmentAgreementSecurityDetailsMock';
import { InvestmentCalendarMoreEventsMockFO } from '~/mocks/sceneRenderings/InvestmentCalendarMoreEventsMock';
import { InvestmentGeneralMeetingsMockFO } from '~/mocks/sceneRenderings/InvestmentGeneralMeetingsMock';
import { InvestmentInstantPricesListMockFO } from '~/mocks/sceneRenderings/InvestmentInstantPricesListMock';
import { InvestmentOverviewMockFO } from '~/mocks/sceneRenderings/InvestmentOverviewMock';
import { InvestmentSummaryMockFO } from '~/mocks/sceneRenderings/InvestmentSummaryMock';
import { ListConsentsSceneMockFO } from '~/mocks/sceneRenderings/ListConsentsSceneMock';
import { LoginCompanySelectorRenderingFO } from '~/mocks/sceneRenderings/LoginCompanySelectorRendering';
import { MarketDetailsMockFO } from '~/mocks/sceneRenderings/MarketDetailsMock';
import { MenuRenderingMockFO } from '~/mocks/sceneRenderings/MenuRenderingMock';
import { MoreNewsMockFO } from '~/mocks/sceneRenderings/MoreNewsMock';
import { MortgageDetailsMockFO } from '~/mocks/sceneRenderings/MortgageDetailsMock';
import { NewsDetailsMockFO } from '~/mocks/sceneRenderings/NewsDetailsMock';
import { NotificationSceneMockFO } from '~/mocks/sceneRenderings/NotificationSceneMock';
import { NumericKeyboardMockFO } from '~/mocks/sceneRenderings/NumericKeyboardMock';
import { OnboardingSceneRenderingMockFO } from '~/mocks/sceneRenderings/OnboardingSceneRenderingMock';
import { OngoingDueDiligenceSceneMockFO } from '~/mocks/sceneRenderings/OngoingDueDiligenceSceneMock';
import { OrderCardMockFO } from '~/mocks/sceneRenderings/OrderCardMock';
import { OutboxPaymentApproveFO } from '~/mocks/sceneRenderings/OutboxPaymentApprove';
import { OutboxPaymentItemDetailsMockFO } from '~/mocks/sceneRenderings/OutboxPaymentItemDetailsMock';
import { OutboxPaymentMockFO } from '~/mocks/sceneRenderings/OutboxPaymentMock';
import { OverdraftAgreementListSceneMockFO } from '~/mocks/sceneRenderings/OverdraftAgreementListSceneMock';
import { OverdraftAgreementSceneMockFO } from '~/mocks/sceneRenderings/OverdraftAgreementSceneMock';
import { PaymentAgreementAutoGiroCreateEditSceneMockFO } from '~/mocks/sceneRenderings/PaymentAgreementAutoGiroCreateEditSceneMock';
import { PaymentAgreementAvtaleGiroCreateEditSceneMockFO } from '~/mocks/sceneRenderings/PaymentAgreementAvtaleGiroCreateEditSceneMock';
import { PaymentAgreementBsCreateSceneMockFO } from '~/mocks/sceneRenderings/PaymentAgreementBsCreateSceneMock';
import { PaymentAgreementDetailsSceneMockFO } from '~/mocks/sceneRenderings/PaymentAgreementDetailsSceneMock';
import { PaymentAgreementListSceneMockFO } from '~/mocks/sceneRenderings/PaymentAgreementListSceneMock';
import { PaymentApproveMockFO } from '~/mocks/sceneRenderings/PaymentApproveMock';
import { PaymentCardDetailsMockFO } from '~/mocks/sceneRenderings/PaymentCardDetailsMock';
import { PaymentCardsOverviewSceneMockFO } from '~/mocks/sceneRenderings/PaymentCardsOverviewSceneMock';
import { PaymentCurrencyMockFO } from '~/mocks/sceneRenderings/PaymentCurrencyMock';
import { PaymentFileDetailsMockFO } from '~/mocks/sceneRenderings/PaymentFileDetailsMock';
import { PaymentFilePaymentItemDetailsMockFO } from '~/mocks/sceneRenderings/PaymentFilePaymentItemDetailsMock';
import { PaymentForeignBankInformationSceneMockFO } from '~/mocks/sceneRenderings/PaymentForeignBankInformationSceneMock';
import { PaymentForeignRecipientInformationSceneMockFO } from '~/mocks/sceneRenderings/PaymentForeignRecipientInformationSceneMock';
import { PaymentMockFO } from '~/mocks/sceneRenderings/PaymentMock';
import { PaymentOtpVerificationSceneMockFO } from '~/mocks/sceneRenderings/PaymentOtpVerificationSceneMock';
import { PaymentOverviewSceneMockFO } from '~/mocks/sceneRenderings/PaymentOverviewSceneMock';
import {
  PaymentRecurringTransferDetailSceneMockFO,
  PaymentRepeatingPensionDetailSceneMock,
} from '~/mocks/sceneRenderings/PaymentRecurringTransferDetailSceneMock';
import { PaymentRecurringTransferSceneMockFO } from '~/mocks/sceneRenderings/PaymentRecurringTransferSceneMock';
import { PaymentRootMockFO } from '~/mocks/sceneRenderings/PaymentRootMock';
import { PaymentSummaryMockFO } from '~/mocks/sceneRenderings/PaymentSummaryMock';
import { PaymentVerificationMockFO } from '~/mocks/sceneRenderings/PaymentVerificationMock';
import { PinLoginMockFO } from '~/mocks/sceneRenderings/PinLoginMock';
import { PromotionOverlayMockFO } from '~/mocks/sceneRenderings/PromotionOverlayMock';
import { PSD2CredentialStatusMockFO } from '~/mocks/sceneRenderings/PSD2CredentialStatusMock';
import { PSD2SignupAdditionalBanksMockFO } from '~/mocks/sceneRenderings/PSD2SignupAdditionalBanksMock';
import { PSD2SignupBankListMockFO } from '~/mocks/sceneRenderings/PSD2SignupBankListMock';
import { PSD2SignupConsentMockFO } from '~/mocks/sceneRenderings/PSD2SignupConsentMock';
import { PSD2SignupCreateCredentialMockFO } from '~/mocks/sceneRenderings/PSD2SignupCreateCredentialMock';
import { PskInsuranceCoverageDetailsMockFO } from '~/mocks/sceneRenderings/PskInsuranceCoverageDetailsMock';
import { PskInsuranceDetailsMockFO } from '~/mocks/sceneRenderings/PskInsuranceDetailsMock';
import { PskInsuranceMockFO } from '~/mocks/sceneRenderings/PskInsuranceMock';
import { PushNotificationListSceneMockFO } from '~/mocks/sceneRenderings/PushNotificationListSceneMock';
import { PushNotificationSubscriptionSceneMockFO } from '~/mocks/sceneRenderings/PushNotificationSubscriptionSceneMock';
import { RatingFeedbackMockFO } from '~/mocks/sceneRenderings/RatingFeedbackMock';
import { ReceiverEditMockFO } from '~/mocks/sceneRenderings/ReceiverEditMock';
import { ReceiversListMockFO } from '~/mocks/sceneRenderings/ReceiversListMock';
import { RecurringTransferCreateEditSceneMockFO } from '~/mocks/sceneRenderings/RecurringTransferCreateEditSceneMock';
import { ReleaseNotesMockFO } from '~/mocks/sceneRenderings/ReleaseNotesMock';
import { ReorderCardMockFO } from '~/mocks/sceneRenderings/ReorderCardMock';
import { SecurityDetailsMockFO } from '~/mocks/sceneRenderings/SecurityDetailsMock';
import { SecurityOrderDetailsSceneMockFO } from '~/mocks/sceneRenderings/SecurityOrderDetailsSceneMock';
import { SecurityOrderEditSceneMockFO } from '~/mocks/sceneRenderings/SecurityOrderEditSceneMock';
import { SecurityTradeMockFO } from '~/mocks/sceneRenderings/SecurityTradeMock';
import { SecurityTransactionDetailsSceneMockFO } from '~/mocks/sceneRenderings/SecurityTransactionDetailsSceneMock';
import { SelectCurrencySceneMockFO } from '~/mocks/sceneRenderings/SelectCurrencySceneMock';
import { SelectRecipientMockFO } from '~/mocks/sceneRenderings/SelectRecipientMock';
import { SelectSenderAccountMockFO } from '~/mocks/sceneRenderings/SelectSenderAccountMock';
import { ServicesSceneMockFO } from '~/mocks/sceneRenderings/ServicesSceneMock';
import { SigningMockFO } from '~/mocks/sceneRenderings/SigningMock';
import { SimpleActionReceiptMockFO } from '~/mocks/sceneRenderings/SimpleActionReceiptMock';
import { SortAccountsMockFO } from '~/mocks/sceneRenderings/SortAccountsMock';
import { SortSelfServiceAgreementsSceneMockFO } from '~/mocks/sceneRenderings/SortSelfServiceAgreementsSceneMock';
import { TermsSceneRenderingMockFO } from '~/mocks/sceneRenderings/TermsSceneRenderingMock';
import { TinkProviderConsentSceneMockFO } from '~/mocks/sceneRenderings/TinkProviderConsentSceneMock';
import { TKCompareSelectLoansMockFO } from '~/mocks/sceneRenderings/TKCompareSelectLoansMock';
import { TKLoanCalculationResultMockFO } from '~/mocks/sceneRenderings/TKLoanCalculationResultMock';
import { TKLoanCalculationUpdateMockFO } from '~/mocks/sceneRenderings/TKLoanCalculationUpdateMock';
import { TKPrepareCalculationMainEntryMockFO } from '~/mocks/sceneRenderings/TKPrepareCalculationMainEntryMock';
import { TKShareLoanCalculationMockFO } from '~/mocks/sceneRenderings/TKShareLoanCalculationMock';
import { TotalEngagementDataMockFO } from '~/mocks/sceneRenderings/TotalEngagementDataMock';
import { TotalEngagementMockFO } from '~/mocks/sceneRenderings/TotalEngagementMock';
import { TransferLimitMockFO } from '~/mocks/sceneRenderings/TransferLimitMock';
import { UserProfileEditMockFO } from '~/mocks/sceneRenderings/UserProfileEditMock';
import { UserProfileSceneMockFO } from '~/mocks/sceneRenderings/UserProfileSceneMock';
import { UserSettingsRenderingMockFO } from '~/mocks/sceneRenderings/UserSettingsRenderingMock';
import { WebviewContentMockFO } from '~/mocks/sceneRenderings/WebviewContentMock';

/**
 * Importing a rendering has no effect until it is also listed here.
 * PaymentRepeatingPensionDetailSceneMock is the one entry without an FO ending. The tests compare
 * this list with those of the other countries: a scene type found there but not here fails them,
 * unless it is among the three expected gaps, PSD2_SIGNUP_PROVIDER_GROUP, PAYMENT_SCAN_PAY and
 * PAYMENT_AGREEMENT_BS_EDIT. Filling one of those gaps means taking it out of the expected list
 * too. A type listed twice would not be caught, since the tests only ask whether each type is
 * present.
 */
export const faroeseScenes: SceneRendering[] = [
  DefaultLoginSceneRenderingFO,
  LoginCompanySelectorRenderingFO,
  TermsSceneRenderingMockFO,
  OnboardingSceneRenderingMockFO,
  HomeSceneRenderingMockFO,
  FinancialOverviewRenderingMockFO,
  MenuRenderingMockFO,
  UserSettingsRenderingMockFO,
  UserProfileSceneMockFO,
  SelectSenderAccountMockFO,
  PaymentRootMockFO,
  AccountMockFO,
  PaymentVerificationMockFO,
  PaymentApproveMockFO,
  PaymentSummaryMockFO,
  SigningMockFO,
  PaymentOtpVerificationSceneMockFO,
  SelectRecipientMockFO,
  AccountNumberMockFO,
  AccountActivityDetailsMockFO,
  MortgageDetailsMockFO,
  PinLoginMockFO,
  ActivatePinRepeatMockFO,
  ActivatePinAcceptMockFO,
  ActivateBiometricMockFO,
  BiometricMigrationDisclaimerMockFO,
  AccountDetailsMockFO,
  AccountLoanDetailsMockFO,
  AccountDetailsEditNameMockFO,
  NotificationSceneMockFO,
  PSD2SignupAdditionalBanksMockFO,
  PSD2SignupBankListMockFO,
  PSD2SignupConsentMockFO,
  PSD2SignupCreateCredentialMockFO,
  PSD2CredentialStatusMockFO,
  ActionCenterEntryMockFO,
  ActionCenterMockFO,
  OutboxPaymentApproveFO,
  OutboxPaymentMockFO,
  ReceiversListMockFO,
  ReceiverEditMockFO,
  TransferLimitMockFO,
  ForeignTransferMockFO,
  PaymentCurrencyMockFO,
  PaymentForeignBankInformationSceneMockFO,
  PaymentForeignRecipientInformationSceneMockFO,
  CommunicationEntryMockFO,
  CommunicationThreadMockFO,
  CommunicationCreateThreadFormMockFO,
  DashboardSettingsModuleAccountMockFO,
  PaymentCardDetailsMockFO,
  DocumentMockFO,
  DocumentArchiveMockFO,
  DocumentViewerMockFO,
  PromotionOverlayMockFO,
  InvestmentOverviewMockFO,
  CompanySelectorMockFO,
  CustodyMockFO,
  MarketDetailsMockFO,
  PaymentCardsOverviewSceneMockFO,
  PaymentOverviewSceneMockFO,
  PaymentAgreementListSceneMockFO,
  PaymentRecurringTransferSceneMockFO,
  PaymentRecurringTransferDetailSceneMockFO,
  PaymentRepeatingPensionDetailSceneMock,
  SecurityDetailsMockFO,
  SecurityTradeMockFO,
  FundTradeMockFO,
  NumericKeyboardMockFO,
  EInvoiceViewerMockFO,
  NewsDetailsMockFO,
  MoreNewsMockFO,
  InvestmentCalendarMoreEventsMockFO,
  InstantPricesListGroupsMockFO,
  RecurringTransferCreateEditSceneMockFO,
  PaymentAgreementDetailsSceneMockFO,
  PaymentMockFO,
  ListConsentsSceneMockFO,
  ConsentSceneMockFO,
  ServicesSceneMockFO,
  PushNotificationListSceneMockFO,
  PushNotificationSubscriptionSceneMockFO,
  PaymentAgreementBsCreateSceneMockFO,
  TotalEngagementMockFO,
  TotalEngagementDataMockFO,
  GetPaymentCardPinSceneMockFO,
  OngoingDueDiligenceSceneMockFO,
  SortAccountsMockFO,
  FinancialOverviewSettingsSceneMockFO,
  SortSelfServiceAgreementsSceneMockFO,
  AccountOrderOverviewSceneMockFO,
  InvestmentAgreementMockFO,
  EFakturaMenuSceneMockFO,
  EFakturaAgreementsListSceneMockFO,
  EFakturaAgreementSignupSceneMockFO,
  EFakturaAgreementEditSceneMockFO,
  EFakturaSEAgreementsListSceneMockFO,
  EFakturaSEAgreementSignupSceneMockFO,
  InvestmentAgreementSecurityDetailsMockFO,
  PaymentAgreementAvtaleGiroCreateEditSceneMockFO,
  PaymentAgreementAutoGiroCreateEditSceneMockFO,
  EditTransactionTextMockFO,
  SecurityTransactionDetailsSceneMockFO,
  SecurityOrderDetailsSceneMockFO,
  ExpiredCustodyOrdersSceneMockFO,
  GiroScannerSceneMockFO,
  SecurityOrderEditSceneMockFO,
  CurrencyConverterSceneMockFO,
  SelectCurrencySceneMockFO,
  SimpleActionReceiptMockFO,
  TinkProviderConsentSceneMockFO,
  EditFutureMoneyTransferMockFO,
  EditFutureGiroPaymentNOMockFO,
  InvestmentSummaryMockFO,
  ApplePaySplashScreenSceneMockFO,
  DocumentSigningHubSpokeMockFO,
  DocumentHubSpokeMockFO,
  CustodyTransactionsDateRangeMockFO,
  CustodyTransactionsFilterMockFO,
  CalculateLoanPlanOptionMockFO,
  CalculateLoanPlanResultMockFO,
  CalculateLoanPlanMockFO,
  WebviewContentMockFO,
  PskInsuranceCoverageDetailsMockFO,
  PskInsuranceDetailsMockFO,
  PskInsuranceMockFO,
  ConfirmUserInformationMockFO,
  BankIdNorwayContactInformationMockFO,
  TKShareLoanCalculationMockFO,
  TKCompareSelectLoansMockFO,
  ReorderCardMockFO,
  TKLoanCalculationUpdateMockFO,
  TKLoanCalculationResultMockFO,
  TKPrepareCalculationMainEntryMockFO,
  DepositWithdrawalMockFO,
  InvestmentGeneralMeetingsMockFO,
  BankIdMockFO,
  OrderCardMockFO,
  FundDetailsMockFO,
  FundListBuyMockFO,
  ReleaseNotesMockFO,
  AccountLoanPaymentPlanMockFO,
  PaymentFilePaymentItemDetailsMockFO,
  PaymentFileDetailsMockFO,
  EInvoiceBulkApproveMockFO,
  OutboxPaymentItemDetailsMockFO,
  EFakturaSeAddCreditorMockFO,
  UserProfileEditMockFO,
  CreateAccountMockFO,
  RatingFeedbackMockFO,
  InvestmentInstantPricesListMockFO,
  EditFutureAvtaleGiroPaymentMockFO,
  OverdraftAgreementListSceneMockFO,
  OverdraftAgreementSceneMockFO,
];
