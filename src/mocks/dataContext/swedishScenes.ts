/*
 * Gathers the individually defined SE scene mocks into one array typed as SceneRendering, giving
 * the mocked data context a single import for the whole set. There is no logic here: the modules
 * under sceneRenderings own the content, and this list decides which of those scenes are included.
 * The array holds references to the imported objects, so a change to a scene mock is made in its
 * own module and shows up here without further edits.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { AccountActivityDetailsMockSE } from '~/mocks/sceneRenderings/AccountActivityDetailsMock';
import { AccountDetailsEditNameMockSE } from '~/mocks/sceneRenderings/AccountDetailsEditName';
import { AccountDetailsMockSE } from '~/mocks/sceneRenderings/AccountDetailsMock';
import { AccountLoanDetailsMockSE } from '~/mocks/sceneRenderings/AccountLoanDetailsMock';
import { AccountLoanPaymentPlanMockSE } from '~/mocks/sceneRenderings/AccountLoanPaymentPlanMock';
import { AccountMockSE } from '~/mocks/sceneRenderings/AccountMock';
import { AccountNumberMockSE } from '~/mocks/sceneRenderings/AccountNumberMock';
import { AccountOrderOverviewSceneMockSE } from '~/mocks/sceneRenderings/AccountOrderOverviewSceneMock';
import { ActionCenterEntryMockSE } from '~/mocks/sceneRenderings/ActionCenterEntryMock';
import { ActionCenterMockSE } from '~/mocks/sceneRenderings/ActionCenterMock';
import { ActivateBiometricMockSE } from '~/mocks/sceneRenderings/ActivateBiometricMock';
import { ActivatePinAcceptMockSE } from '~/mocks/sceneRenderings/ActivatePinAcceptMock';
import { ActivatePinRepeatMockSE } from '~/mocks/sceneRenderings/ActivatePinRepeatMock';
import { ApplePaySplashScreenSceneMockSE } from '~/mocks/sceneRenderings/ApplePaySplashScreenSceneMock';
import { BankIdMockSE } from '~/mocks/sceneRenderings/BankIdMock';
import { BankIdNorwayContactInformationMockSE } from '~/mocks/sceneRenderings/BankIdNorwayContactInformationMock';
import { BiometricMigrationDisclaimerMockSE } from '~/mocks/sceneRenderings/BiometricMigrationDisclaimerMock';
import { CalculateLoanPlanMockSE } from '~/mocks/sceneRenderings/CalculateLoanPlanMock';
import { CalculateLoanPlanOptionMockSE } from '~/mocks/sceneRenderings/CalculateLoanPlanOptionMock';
import { CalculateLoanPlanResultMockSE } from '~/mocks/sceneRenderings/CalculateLoanPlanResultMock';
import { CommunicationCreateThreadFormMockSE } from '~/mocks/sceneRenderings/CommunicationCreateThreadFormMock';
import { CommunicationEntryMockSE } from '~/mocks/sceneRenderings/CommunicationEntryMock';
import { CommunicationThreadMockSE } from '~/mocks/sceneRenderings/CommunicationThreadMock';
import { CompanySelectorMockSE } from '~/mocks/sceneRenderings/CompanySelectorMock';
import { ConfirmUserInformationMockSE } from '~/mocks/sceneRenderings/ConfirmUserInformationMock';
import { ConsentSceneMockSE } from '~/mocks/sceneRenderings/ConsentSceneMock';
import { CreateAccountMockSE } from '~/mocks/sceneRenderings/CreateAccountMock';
import { CurrencyConverterSceneMockSE } from '~/mocks/sceneRenderings/CurrencyConverterSceneMock';
import { CustodyMockSE } from '~/mocks/sceneRenderings/CustodyMock';
import { CustodyTransactionsDateRangeMockSE } from '~/mocks/sceneRenderings/CustodyTransactionsDateRangeMock';
import { CustodyTransactionsFilterMockSE } from '~/mocks/sceneRenderings/CustodyTransactionsFilterMock';
import { DashboardSettingsModuleAccountMockSE } from '~/mocks/sceneRenderings/DashboardSettingsModuleAccountMock';
import { DefaultLoginSceneRenderingSE } from '~/mocks/sceneRenderings/DefaultLoginSceneRendering';
import { DepositWithdrawalMockSE } from '~/mocks/sceneRenderings/DepositWithdrawalMock';
import { DocumentArchiveMockSE } from '~/mocks/sceneRenderings/DocumentArchiveMock';
import { DocumentHubSpokeMockSE } from '~/mocks/sceneRenderings/DocumentHubSpokeMock';
import { DocumentMockSE } from '~/mocks/sceneRenderings/DocumentMock';
import { DocumentSigningHubSpokeMockSE } from '~/mocks/sceneRenderings/DocumentSigningHubSpokeMock';
import { DocumentViewerMockSE } from '~/mocks/sceneRenderings/DocumentViewerMock';
import { EditFutureAvtaleGiroPaymentMockSE } from '~/mocks/sceneRenderings/EditFutureAvtaleGiroPaymentMock';
import { EditFutureGiroPaymentNOMockSE } from '~/mocks/sceneRenderings/EditFutureGiroPaymentNOMock';
import { EditFutureMoneyTransferMockSE } from '~/mocks/sceneRenderings/EditFutureMoneyTransferMock';
import { EditTransactionTextMockSE } from '~/mocks/sceneRenderings/EditTransactionTextMock';
import { EFakturaAgreementEditSceneMockSE } from '~/mocks/sceneRenderings/EFakturaAgreementEditSceneMock';
import { EFakturaAgreementSignupSceneMockSE } from '~/mocks/sceneRenderings/EFakturaAgreementSignupSceneMock';
import { EFakturaAgreementsListSceneMockSE } from '~/mocks/sceneRenderings/EFakturaAgreementsListSceneMock';
import { EFakturaMenuSceneMockSE } from '~/mocks/sceneRenderings/EFakturaMenuSceneMock';
import { EFakturaSEAgreementSignupSceneMockSE } from '~/mocks/sceneRenderings/EFakturaSEAgreementSignupSceneMock';
import { EFakturaSEAgreementsListSceneMockSE } from '~/mocks/sceneRenderings/EFakturaSEAgreementsListSceneMock';
import { EFakturaSeAddCreditorMockSE } from '~/mocks/sceneRenderings/EFakturaSeAddCreditorMock';
import { EInvoiceBulkApproveMockSE } from '~/mocks/sceneRenderings/EInvoiceBulkApproveMock';
import { EInvoiceViewerMockSE } from '~/mocks/sceneRenderings/EInvoiceViewerMock';
import { ExpiredCustodyOrdersSceneMockSE } from '~/mocks/sceneRenderings/ExpiredCustodyOrdersSceneMock';
import { FinancialOverviewRenderingMockSE } from '~/mocks/sceneRenderings/FinancialOverviewRenderingMock';
import { FinancialOverviewSettingsSceneMockSE } from '~/mocks/sceneRenderings/FinancialOverviewSettingsSceneMock';
import { ForeignTransferMockSE } from '~/mocks/sceneRenderings/ForeignTransferMock';
import { FundDetailsMockSE } from '~/mocks/sceneRenderings/FundDetailsMock';
import { FundListBuyMockSE } from '~/mocks/sceneRenderings/FundListBuyMock';
import { FundTradeMockSE } from '~/mocks/sceneRenderings/FundTradeMock';
import { GetPaymentCardPinSceneMockSE } from '~/mocks/sceneRenderings/GetPaymentCardPinSceneMock';
import { GiroScannerSceneMockSE } from '~/mocks/sceneRenderings/GiroScannerSceneMock';
import { HomeSceneRenderingMockSE } from '~/mocks/sceneRenderings/HomeSceneRenderingMock';
import { InstantPricesListGroupsMockSE } from '~/mocks/sceneRenderings/InstantPricesListGroupsMock';
import { InvestmentAgreementMockSE } from '~/mocks/sceneRenderings/InvestmentAgreementMock';
import { InvestmentAgreementSecurityDetailsMockSE } from '~/mocks/sceneRenderings/InvestmentAgreementSecurityDetailsMock';
import { InvestmentCalendarMoreEventsMockSE } from '~/mocks/sceneRenderings/InvestmentCalendarMoreEventsMock';
import { InvestmentGeneralMeetingsMockSE } from '~/mocks/sceneRenderings/InvestmentGeneralMeetingsMock';
import { InvestmentInstantPricesListMockSE } from '~/mocks/sceneRenderings/InvestmentInstantPricesListMock';
import { InvestmentOverviewMockSE } from '~/mocks/sceneRenderings/InvestmentOverviewMock';
import { InvestmentSummaryMockSE } from '~/mocks/sceneRenderings/InvestmentSummaryMock';
import { ListConsentsSceneMockSE } from '~/mocks/sceneRenderings/ListConsentsSceneMock';
import { LoginCompanySelectorRenderingSE } from '~/mocks/sceneRenderings/LoginCompanySelectorRendering';
import { MarketDetailsMockSE } from '~/mocks/sceneRenderings/MarketDetailsMock';
import { MenuRenderingMockSE } from '~/mocks/sceneRenderings/MenuRenderingMock';
import { MoreNewsMockSE } from '~/mocks/sceneRenderings/MoreNewsMock';
import { MortgageDetailsMockSE } from '~/mocks/sceneRenderings/MortgageDetailsMock';
import { NewsDetailsMockSE } from '~/mocks/sceneRenderings/NewsDetailsMock';
import { NotificationSceneMockSE } from '~/mocks/sceneRenderings/NotificationSceneMock';
import { NumericKeyboardMockSE } from '~/mocks/sceneRenderings/NumericKeyboardMock';
import { OnboardingSceneRenderingMockSE } from '~/mocks/sceneRenderings/OnboardingSceneRenderingMock';
import { OngoingDueDiligenceSceneMockSE } from '~/mocks/sceneRenderings/OngoingDueDiligenceSceneMock';
import { OrderCardMockSE } from '~/mocks/sceneRenderings/OrderCardMock';
import { OutboxPaymentApproveSE } from '~/mocks/sceneRenderings/OutboxPaymentApprove';
import { OutboxPaymentItemDetailsMockSE } from '~/mocks/sceneRenderings/OutboxPaymentItemDetailsMock';
import { OutboxPaymentMockSE } from '~/mocks/sceneRenderings/OutboxPaymentMock';
import { OverdraftAgreementListSceneMockSE } from '~/mocks/sceneRenderings/OverdraftAgreementListSceneMock';
import { OverdraftAgreementSceneMockSE } from '~/mocks/sceneRenderings/OverdraftAgreementSceneMock';
import { PaymentAgreementAutoGiroCreateEditSceneMockSE } from '~/mocks/sceneRenderings/PaymentAgreementAutoGiroCreateEditSceneMock';
import { PaymentAgreementAvtaleGiroCreateEditSceneMockSE } from '~/mocks/sceneRenderings/PaymentAgreementAvtaleGiroCreateEditSceneMock';
import { PaymentAgreementBsCreateSceneMockSE } from '~/mocks/sceneRenderings/PaymentAgreementBsCreateSceneMock';
import { PaymentAgreementDetailsSceneMockSE } from '~/mocks/sceneRenderings/PaymentAgreementDetailsSceneMock';
import { PaymentAgreementListSceneMockSE } from '~/mocks/sceneRenderings/PaymentAgreementListSceneMock';
import { PaymentApproveMockSE } from '~/mocks/sceneRenderings/PaymentApproveMock';
import { PaymentCardDetailsMockSE } from '~/mocks/sceneRenderings/PaymentCardDetailsMock';
import { PaymentCardsOverviewSceneMockSE } from '~/mocks/sceneRenderings/PaymentCardsOverviewSceneMock';
import { PaymentCurrencyMockSE } from '~/mocks/sceneRenderings/PaymentCurrencyMock';
import { PaymentFileDetailsMockSE } from '~/mocks/sceneRenderings/PaymentFileDetailsMock';
import { PaymentFilePaymentItemDetailsMockSE } from '~/mocks/sceneRenderings/PaymentFilePaymentItemDetailsMock';
import { PaymentForeignBankInformationSceneMockSE } from '~/mocks/sceneRenderings/PaymentForeignBankInformationSceneMock';
import { PaymentForeignRecipientInformationSceneMockSE } from '~/mocks/sceneRenderings/PaymentForeignRecipientInformationSceneMock';
import { PaymentMockSE } from '~/mocks/sceneRenderings/PaymentMock';
import { PaymentOtpVerificationSceneMockSE } from '~/mocks/sceneRenderings/PaymentOtpVerificationSceneMock';
import { PaymentOverviewSceneMockSE } from '~/mocks/sceneRenderings/PaymentOverviewSceneMock';
import {
  PaymentRecurringTransferDetailSceneMockSE,
  PaymentRepeatingPensionDetailSceneMock,
} from '~/mocks/sceneRenderings/PaymentRecurringTransferDetailSceneMock';
import { PaymentRecurringTransferSceneMockSE } from '~/mocks/sceneRenderings/PaymentRecurringTransferSceneMock';
import { PaymentRootMockSE } from '~/mocks/sceneRenderings/PaymentRootMock';
import { PaymentSummaryMockSE } from '~/mocks/sceneRenderings/PaymentSummaryMock';
import { PaymentVerificationMockSE } from '~/mocks/sceneRenderings/PaymentVerificationMock';
import { PinLoginMockSE } from '~/mocks/sceneRenderings/PinLoginMock';
import { PromotionOverlayMockSE } from '~/mocks/sceneRenderings/PromotionOverlayMock';
import { PSD2CredentialStatusMockSE } from '~/mocks/sceneRenderings/PSD2CredentialStatusMock';
import { PSD2SignupAdditionalBanksMockSE } from '~/mocks/sceneRenderings/PSD2SignupAdditionalBanksMock';
import { PSD2SignupBankListMockSE } from '~/mocks/sceneRenderings/PSD2SignupBankListMock';
import { PSD2SignupConsentMockSE } from '~/mocks/sceneRenderings/PSD2SignupConsentMock';
import { PSD2SignupCreateCredentialMockSE } from '~/mocks/sceneRenderings/PSD2SignupCreateCredentialMock';
import { PSD2SignupProviderGroupMockSE } from '~/mocks/sceneRenderings/PSD2SignupProviderGroupMock';
import { PskInsuranceCoverageDetailsMockSE } from '~/mocks/sceneRenderings/PskInsuranceCoverageDetailsMock';
import { PskInsuranceDetailsMockSE } from '~/mocks/sceneRenderings/PskInsuranceDetailsMock';
import { PskInsuranceMockSE } from '~/mocks/sceneRenderings/PskInsuranceMock';
import { PushNotificationListSceneMockSE } from '~/mocks/sceneRenderings/PushNotificationListSceneMock';
import { PushNotificationSubscriptionSceneMockSE } from '~/mocks/sceneRenderings/PushNotificationSubscriptionSceneMock';
import { RatingFeedbackMockSE } from '~/mocks/sceneRenderings/RatingFeedbackMock';
import { ReceiverEditMockSE } from '~/mocks/sceneRenderings/ReceiverEditMock';
import { ReceiversListMockSE } from '~/mocks/sceneRenderings/ReceiversListMock';
import { RecurringTransferCreateEditSceneMockSE } from '~/mocks/sceneRenderings/RecurringTransferCreateEditSceneMock';
import { ReleaseNotesMockSE } from '~/mocks/sceneRenderings/ReleaseNotesMock';
import { ReorderCardMockSE } from '~/mocks/sceneRenderings/ReorderCardMock';
import { SecurityDetailsMockSE } from '~/mocks/sceneRenderings/SecurityDetailsMock';
import { SecurityOrderDetailsSceneMockSE } from '~/mocks/sceneRenderings/SecurityOrderDetailsSceneMock';
import { SecurityOrderEditSceneMockSE } from '~/mocks/sceneRenderings/SecurityOrderEditSceneMock';
import { SecurityTradeMockSE } from '~/mocks/sceneRenderings/SecurityTradeMock';
import { SecurityTransactionDetailsSceneMockSE } from '~/mocks/sceneRenderings/SecurityTransactionDetailsSceneMock';
import { SelectCurrencySceneMockSE } from '~/mocks/sceneRenderings/SelectCurrencySceneMock';
import { SelectRecipientMockSE } from '~/mocks/sceneRenderings/SelectRecipientMock';
import { SelectSenderAccountMockSE } from '~/mocks/sceneRenderings/SelectSenderAccountMock';
import { ServicesSceneMockSE } from '~/mocks/sceneRenderings/ServicesSceneMock';
import { SigningMockSE } from '~/mocks/sceneRenderings/SigningMock';
import { SimpleActionReceiptMockSE } from '~/mocks/sceneRenderings/SimpleActionReceiptMock';
import { SortAccountsMockSE } from '~/mocks/sceneRenderings/SortAccountsMock';
import { SortSelfServiceAgreementsSceneMockSE } from '~/mocks/sceneRenderings/SortSelfServiceAgreementsSceneMock';
import { TermsSceneRenderingMockSE } from '~/mocks/sceneRenderings/TermsSceneRenderingMock';
import { TinkProviderConsentSceneMockSE } from '~/mocks/sceneRenderings/TinkProviderConsentSceneMock';
import { TKCompareSelectLoansMockSE } from '~/mocks/sceneRenderings/TKCompareSelectLoansMock';
import { TKLoanCalculationResultMockSE } from '~/mocks/sceneRenderings/TKLoanCalculationResultMock';
import { TKLoanCalculationUpdateMockSE } from '~/mocks/sceneRenderings/TKLoanCalculationUpdateMock';
import { TkPrepareCalculationMainEntryMockSE } from '~/mocks/sceneRenderings/TKPrepareCalculationMainEntryMock';
import { TKShareLoanCalculationMockSE } from '~/mocks/sceneRenderings/TKShareLoanCalculationMock';
import { TotalEngagementDataMockSE } from '~/mocks/sceneRenderings/TotalEngagementDataMock';
import { TotalEngagementMockSE } from '~/mocks/sceneRenderings/TotalEngagementMock';
import { TransferLimitMockSE } from '~/mocks/sceneRenderings/TransferLimitMock';
import { UserProfileEditMockSE } from '~/mocks/sceneRenderings/UserProfileEditMock';
import { UserProfileSceneMockSE } from '~/mocks/sceneRenderings/UserProfileSceneMock';
import { UserSettingsRenderingMockSE } from '~/mocks/sceneRenderings/UserSettingsRenderingMock';
import { WebviewContentMockSE } from '~/mocks/sceneRenderings/WebviewContentMock';

/**
 * Importing a scene is not enough to include it; it must also be an entry here. The entries do not
 * follow the alphabetical order of the imports, so keep existing positions when adding one, since
 * anything that walks the array sees them in this order. PaymentRepeatingPensionDetailSceneMock is
 * the one entry without an SE suffix; it comes from the same module as
 * PaymentRecurringTransferDetailSceneMockSE. The array is filled while this module loads, so every
 * scene module must have finished loading first, and an import cycle back to this file could break
 * that.
 */
export const swedishScenes: SceneRendering[] = [
  DefaultLoginSceneRenderingSE,
  LoginCompanySelectorRenderingSE,
  TermsSceneRenderingMockSE,
  OnboardingSceneRenderingMockSE,
  HomeSceneRenderingMockSE,
  FinancialOverviewRenderingMockSE,
  MenuRenderingMockSE,
  UserSettingsRenderingMockSE,
  UserProfileSceneMockSE,
  SelectSenderAccountMockSE,
  PaymentRootMockSE,
  AccountMockSE,
  PaymentVerificationMockSE,
  PaymentApproveMockSE,
  PaymentSummaryMockSE,
  SigningMockSE,
  PaymentOtpVerificationSceneMockSE,
  SelectRecipientMockSE,
  AccountNumberMockSE,
  AccountActivityDetailsMockSE,
  MortgageDetailsMockSE,
  PinLoginMockSE,
  ActivatePinRepeatMockSE,
  ActivatePinAcceptMockSE,
  ActivateBiometricMockSE,
  BiometricMigrationDisclaimerMockSE,
  AccountDetailsMockSE,
  AccountLoanDetailsMockSE,
  AccountDetailsEditNameMockSE,
  NotificationSceneMockSE,
  PSD2SignupAdditionalBanksMockSE,
  PSD2SignupBankListMockSE,
  PSD2SignupProviderGroupMockSE,
  PSD2SignupConsentMockSE,
  PSD2SignupCreateCredentialMockSE,
  PSD2CredentialStatusMockSE,
  ActionCenterEntryMockSE,
  ActionCenterMockSE,
  OutboxPaymentApproveSE,
  OutboxPaymentMockSE,
  ReceiversListMockSE,
  ReceiverEditMockSE,
  TransferLimitMockSE,
  ForeignTransferMockSE,
  PaymentCurrencyMockSE,
  PaymentForeignBankInformationSceneMockSE,
  PaymentForeignRecipientInformationSceneMockSE,
  CommunicationEntryMockSE,
  CommunicationThreadMockSE,
  CommunicationCreateThreadFormMockSE,
  DashboardSettingsModuleAccountMockSE,
  PaymentCardDetailsMockSE,
  DocumentMockSE,
  DocumentArchiveMockSE,
  DocumentViewerMockSE,
  PromotionOverlayMockSE,
  InvestmentOverviewMockSE,
  CompanySelectorMockSE,
  CustodyMockSE,
  MarketDetailsMockSE,
  PaymentCardsOverviewSceneMockSE,
  PaymentOverviewSceneMockSE,
  PaymentAgreementListSceneMockSE,
  PaymentRecurringTransferSceneMockSE,
  PaymentRecurringTransferDetailSceneMockSE,
  PaymentRepeatingPensionDetailSceneMock,
  SecurityDetailsMockSE,
  SecurityTradeMockSE,
  FundTradeMockSE,
  NumericKeyboardMockSE,
  EInvoiceViewerMockSE,
  NewsDetailsMockSE,
  MoreNewsMockSE,
  InvestmentCalendarMoreEventsMockSE,
  InstantPricesListGroupsMockSE,
  RecurringTransferCreateEditSceneMockSE,
  PaymentAgreementDetailsSceneMockSE,
  PaymentMockSE,
  ListConsentsSceneMockSE,
  ConsentSceneMockSE,
  ServicesSceneMockSE,
  PushNotificationListSceneMockSE,
  PushNotificationSubscriptionSceneMockSE,
  PaymentAgreementBsCreateSceneMockSE,
  TotalEngagementMockSE,
  TotalEngagementDataMockSE,
  GetPaymentCardPinSceneMockSE,
  OngoingDueDiligenceSceneMockSE,
  SortAccountsMockSE,
  FinancialOverviewSettingsSceneMockSE,
  SortSelfServiceAgreementsSceneMockSE,
  AccountOrderOverviewSceneMockSE,
  InvestmentAgreementMockSE,
  EFakturaMenuSceneMockSE,
  EFakturaAgreementsListSceneMockSE,
  EFakturaAgreementSignupSceneMockSE,
  EFakturaAgreementEditSceneMockSE,
  EFakturaSEAgreementsListSceneMockSE,
  EFakturaSEAgreementSignupSceneMockSE,
  InvestmentAgreementSecurityDetailsMockSE,
  PaymentAgreementAvtaleGiroCreateEditSceneMockSE,
  PaymentAgreementAutoGiroCreateEditSceneMockSE,
  EditTransactionTextMockSE,
  SecurityTransactionDetailsSceneMockSE,
  SecurityOrderDetailsSceneMockSE,
  ExpiredCustodyOrdersSceneMockSE,
  GiroScannerSceneMockSE,
  SecurityOrderEditSceneMockSE,
  CurrencyConverterSceneMockSE,
  SelectCurrencySceneMockSE,
  SimpleActionReceiptMockSE,
  TinkProviderConsentSceneMockSE,
  EditFutureMoneyTransferMockSE,
  EditFutureGiroPaymentNOMockSE,
  InvestmentSummaryMockSE,
  ApplePaySplashScreenSceneMockSE,
  DocumentSigningHubSpokeMockSE,
  DocumentHubSpokeMockSE,
  CustodyTransactionsDateRangeMockSE,
  CustodyTransactionsFilterMockSE,
  CalculateLoanPlanOptionMockSE,
  CalculateLoanPlanResultMockSE,
  CalculateLoanPlanMockSE,
  WebviewContentMockSE,
  PskInsuranceCoverageDetailsMockSE,
  PskInsuranceDetailsMockSE,
  PskInsuranceMockSE,
  ConfirmUserInformationMockSE,
  BankIdNorwayContactInformationMockSE,
  TKShareLoanCalculationMockSE,
  TKCompareSelectLoansMockSE,
  ReorderCardMockSE,
  TKLoanCalculationUpdateMockSE,
  TKLoanCalculationResultMockSE,
  TkPrepareCalculationMainEntryMockSE,
  DepositWithdrawalMockSE,
  InvestmentGeneralMeetingsMockSE,
  BankIdMockSE,
  OrderCardMockSE,
  FundDetailsMockSE,
  FundListBuyMockSE,
  ReleaseNotesMockSE,
  AccountLoanPaymentPlanMockSE,
  PaymentFilePaymentItemDetailsMockSE,
  PaymentFileDetailsMockSE,
  EInvoiceBulkApproveMockSE,
  OutboxPaymentItemDetailsMockSE,
  EFakturaSeAddCreditorMockSE,
  UserProfileEditMockSE,
  CreateAccountMockSE,
  RatingFeedbackMockSE,
  InvestmentInstantPricesListMockSE,
  EditFutureAvtaleGiroPaymentMockSE,
  OverdraftAgreementListSceneMockSE,
  OverdraftAgreementSceneMockSE,
];
