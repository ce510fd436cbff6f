import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { AccountActivityDetailsMockDK } from '~/mocks/sceneRenderings/AccountActivityDetailsMock';
import { AccountDetailsEditNameDK } from '~/mocks/sceneRenderings/AccountDetailsEditName';
import { AccountDetailsMockDK } from '~/mocks/sceneRenderings/AccountDetailsMock';
import { AccountLoanDetailsMockDK } from '~/mocks/sceneRenderings/AccountLoanDetailsMock';
import { AccountLoanPaymentPlanMockDK } from '~/mocks/sceneRenderings/AccountLoanPaymentPlanMock';
import { AccountMockDK } from '~/mocks/sceneRenderings/AccountMock';
import { AccountNumberMockDK } from '~/mocks/sceneRenderings/AccountNumberMock';
import { AccountOrderOverviewSceneMockDK } from '~/mocks/sceneRenderings/AccountOrderOverviewSceneMock';
import { ActionCenterEntryMockDK } from '~/mocks/sceneRenderings/ActionCenterEntryMock';
import { ActionCenterMockDK } from '~/mocks/sceneRenderings/ActionCenterMock';
import { ActivateBiometricMockDK } from '~/mocks/sceneRenderings/ActivateBiometricMock';
import { ActivatePinAcceptMockDK } from '~/mocks/sceneRenderings/ActivatePinAcceptMock';
import { ActivatePinRepeatMockDK } from '~/mocks/sceneRenderings/ActivatePinRepeatMock';
import { ApplePaySplashScreenSceneMockDK } from '~/mocks/sceneRenderings/ApplePaySplashScreenSceneMock';
import { BankIdMockDK } from '~/mocks/sceneRenderings/BankIdMock';
import { BankIdNorwayContactInformationMockDK } from '~/mocks/sceneRenderings/BankIdNorwayContactInformationMock';
import { BiometricMigrationDisclaimerMockDK } from '~/mocks/sceneRenderings/BiometricMigrationDisclaimerMock';
import { CalculateLoanPlanMockDK } from '~/mocks/sceneRenderings/CalculateLoanPlanMock';
import { CalculateLoanPlanOptionMockDK } from '~/mocks/sceneRenderings/CalculateLoanPlanOptionMock';
import { CalculateLoanPlanResultMockDK } from '~/mocks/sceneRenderings/CalculateLoanPlanResultMock';
import { CommunicationCreateThreadFormMockDK } from '~/mocks/sceneRenderings/CommunicationCreateThreadFormMock';
import { CommunicationEntryMockDK } from '~/mocks/sceneRenderings/CommunicationEntryMock';
import { CommunicationThreadMockDK } from '~/mocks/sceneRenderings/CommunicationThreadMock';
import { CompanySelectorMockDK } from '~/mocks/sceneRenderings/CompanySelectorMock';
import { ConfirmUserInformationMockDK } from '~/mocks/sceneRenderings/ConfirmUserInformationMock';
import { ConsentSceneMockDK } from '~/mocks/sceneRenderings/ConsentSceneMock';
import { CreateAccountMockDK } from '~/mocks/sceneRenderings/CreateAccountMock';
import { CurrencyConverterSceneMockDK } from '~/mocks/sceneRenderings/CurrencyConverterSceneMock';
import { CustodyMockDK } from '~/mocks/sceneRenderings/CustodyMock';
import { CustodyTransactionsDateRangeMockDK } from '~/mocks/sceneRenderings/CustodyTransactionsDateRangeMock';
import { CustodyTransactionsFilterMockDK } from '~/mocks/sceneRenderings/CustodyTransactionsFilterMock';
import { DashboardSettingsModuleAccountMockDK } from '~/mocks/sceneRenderings/DashboardSettingsModuleAccountMock';
import { DefaultLoginSceneRenderingDK } from '~/mocks/sceneRenderings/DefaultLoginSceneRendering';
import { DepositWithdrawalMockDK } from '~/mocks/sceneRenderings/DepositWithdrawalMock';
import { DocumentArchiveMockDK } from '~/mocks/sceneRenderings/DocumentArchiveMock';
import { DocumentHubSpokeMockDK } from '~/mocks/sceneRenderings/DocumentHubSpokeMock';
import { DocumentMockDK } from '~/mocks/sceneRenderings/DocumentMock';
import { DocumentSigningHubSpokeMockDK } from '~/mocks/sceneRenderings/DocumentSigningHubSpokeMock';
import { DocumentViewerMockDK } from '~/mocks/sceneRenderings/DocumentViewerMock';
import { EditFutureAvtaleGiroPaymentMockDK } from '~/mocks/sceneRenderings/EditFutureAvtaleGiroPaymentMock';
import { EditFutureGiroPaymentNOMockDK } from '~/mocks/sceneRenderings/EditFutureGiroPaymentNOMock';
import { EditFutureMoneyTransferMockDK } from '~/mocks/sceneRenderings/EditFutureMoneyTransferMock';
import { EditTransactionTextMockDK } from '~/mocks/sceneRenderings/EditTransactionTextMock';
import { EFakturaAgreementEditSceneMockDK } from '~/mocks/sceneRenderings/EFakturaAgreementEditSceneMock';
import { EFakturaAgreementSignupSceneMockDK } from '~/mocks/sceneRenderings/EFakturaAgreementSignupSceneMock';
import { EFakturaAgreementsListSceneMockDK } from '~/mocks/sceneRenderings/EFakturaAgreementsListSceneMock';
import { EFakturaMenuSceneMockDK } from '~/mocks/sceneRenderings/EFakturaMenuSceneMock';
import { EFakturaSEAgreementSignupSceneMockDK } from '~/mocks/sceneRenderings/EFakturaSEAgreementSignupSceneMock';
import { EFakturaSEAgreementsListSceneMockDK } from '~/mocks/sceneRenderings/EFakturaSEAgreementsListSceneMock';
import { EFakturaSeAddCreditorMockDK } from '~/mocks/sceneRenderings/EFakturaSeAddCreditorMock';
import { EInvoiceBulkApproveMockDK } from '~/mocks/sceneRenderings/EInvoiceBulkApproveMock';
import { EInvoiceViewerMockDK } from '~/mocks/sceneRenderings/EInvoiceViewerMock';
import { ExpiredCustodyOrdersSceneMockDK } from '~/mocks/sceneRenderings/ExpiredCustodyOrdersSceneMock';
import { FinancialOverviewRenderingMockDK } from '~/mocks/sceneRenderings/FinancialOverviewRenderingMock';
import { FinancialOverviewSettingsSceneMockDK } from '~/mocks/sceneRenderings/FinancialOverviewSettingsSceneMock';
import { ForeignTransferMockDK } from '~/mocks/sceneRenderings/ForeignTransferMock';
import { FundDetailsMockDK } from '~/mocks/sceneRenderings/FundDetailsMock';
import { FundListBuyMockDK } from '~/mocks/sceneRenderings/FundListBuyMock';
import { FundTradeMockDK } from '~/mocks/sceneRenderings/FundTradeMock';
import { GetPaymentCardPinSceneMockDK } from '~/mocks/sceneRenderings/GetPaymentCardPinSceneMock';
import { GiroScannerSceneMockDK } from '~/mocks/sceneRenderings/GiroScannerSceneMock';
import { HomeSceneRenderingMockDK } from '~/mocks/sceneRenderings/HomeSceneRenderingMock';
import { InstantPricesListGroupsMockDK } from '~/mocks/sceneRenderings/InstantPricesListGroupsMock';
import { InvestmentAgreementMockDK } from '~/mocks/sceneRenderings/InvestmentAgreementMock';
import { InvestmentAgreementSecurityDetailsMockDK } from '~/mocks/sceneRenderings/InvestmentAgreementSecurityDetailsMock';
import { InvestmentCalendarMoreEventsMockDK } from '~/mocks/sceneRenderings/InvestmentCalendarMoreEventsMock';
import { InvestmentGeneralMeetingsMockDK } from '~/mocks/sceneRenderings/InvestmentGeneralMeetingsMock';
import { InvestmentInstantPricesListMockDK } from '~/mocks/sceneRenderings/InvestmentInstantPricesListMock';
import { InvestmentOverviewMockDK } from '~/mocks/sceneRenderings/InvestmentOverviewMock';
import { InvestmentSummaryMockDK } from '~/mocks/sceneRenderings/InvestmentSummaryMock';
import { ListConsentsSceneMockDK } from '~/mocks/sceneRenderings/ListConsentsSceneMock';
import { LoginCompanySelectorRenderingDK } from '~/mocks/sceneRenderings/LoginCompanySelectorRendering';
import { MarketDetailsMockDK } from '~/mocks/sceneRenderings/MarketDetailsMock';
import { MenuRenderingMockDK } from '~/mocks/sceneRenderings/MenuRenderingMock';
import { MoreNewsMockDK } from '~/mocks/sceneRenderings/MoreNewsMock';
import { MortgageDetailsMockDK } from '~/mocks/sceneRenderings/MortgageDetailsMock';
import { NewsDetailsMockDK } from '~/mocks/sceneRenderings/NewsDetailsMock';
import { NotificationSceneMockDK } from '~/mocks/sceneRenderings/NotificationSceneMock';
import { NumericKeyboardMockDK } from '~/mocks/sceneRenderings/NumericKeyboardMock';
import { OnboardingSceneRenderingMockDK } from '~/mocks/sceneRenderings/OnboardingSceneRenderingMock';
import { OngoingDueDiligenceSceneMockDK } from '~/mocks/sceneRenderings/OngoingDueDiligenceSceneMock';
import { OrderCardMockDK } from '~/mocks/sceneRenderings/OrderCardMock';
import { OutboxPaymentApproveDK } from '~/mocks/sceneRenderings/OutboxPaymentApprove';
import { OutboxPaymentItemDetailsMockDK } from '~/mocks/sceneRenderings/OutboxPaymentItemDetailsMock';
import { OutboxPaymentMockDK } from '~/mocks/sceneRenderings/OutboxPaymentMock';
import { OverdraftAgreementListSceneMockDK } from '~/mocks/sceneRenderings/OverdraftAgreementListSceneMock';
import { OverdraftAgreementSceneMockDK } from '~/mocks/sceneRenderings/OverdraftAgreementSceneMock';
import { PaymentAgreementAutoGiroCreateEditSceneMockDK } from '~/mocks/sceneRenderings/PaymentAgreementAutoGiroCreateEditSceneMock';
import { PaymentAgreementAvtaleGiroCreateEditSceneMockDK } from '~/mocks/sceneRenderings/PaymentAgreementAvtaleGiroCreateEditSceneMock';
import { PaymentAgreementBsCreateSceneMockDK } from '~/mocks/sceneRenderings/PaymentAgreementBsCreateSceneMock';
import { PaymentAgreementBsEditSceneMockDK } from '~/mocks/sceneRenderings/PaymentAgreementBsEditSceneMock';
import { PaymentAgreementDetailsSceneMockDK } from '~/mocks/sceneRenderings/PaymentAgreementDetailsSceneMock';
import { PaymentAgreementListSceneMockDK } from '~/mocks/sceneRenderings/PaymentAgreementListSceneMock';
import { PaymentApproveMockDK } from '~/mocks/sceneRenderings/PaymentApproveMock';
import { PaymentCardDetailsMockDK } from '~/mocks/sceneRenderings/PaymentCardDetailsMock';
import { PaymentCardsOverviewSceneMockDK } from '~/mocks/sceneRenderings/PaymentCardsOverviewSceneMock';
import { PaymentCurrencyMockDK } from '~/mocks/sceneRenderings/PaymentCurrencyMock';
import { PaymentFileDetailsMockDK } from '~/mocks/sceneRenderings/PaymentFileDetailsMock';
import { PaymentFilePaymentItemDetailsMockDK } from '~/mocks/sceneRenderings/PaymentFilePaymentItemDetailsMock';
import { PaymentForeignBankInformationSceneMockDK } from '~/mocks/sceneRenderings/PaymentForeignBankInformationSceneMock';
import { PaymentForeignRecipientInformationSceneMockDK } from '~/mocks/sceneRenderings/PaymentForeignRecipientInformationSceneMock';
import { PaymentMockDK } from '~/mocks/sceneRenderings/PaymentMock';
import { PaymentOtpVerificationSceneMockDK } from '~/mocks/sceneRenderings/PaymentOtpVerificationSceneMock';
import { PaymentOverviewSceneMockDK } from '~/mocks/sceneRenderings/PaymentOverviewSceneMock';
import {
  PaymentRecurringTransferDetailSceneMockDK,
  PaymentRepeatingPensionDetailSceneMock,
} from '~/mocks/sceneRenderings/PaymentRecurringTransferDetailSceneMock';
import { PaymentRecurringTransferSceneMockDK } from '~/mocks/sceneRenderings/PaymentRecurringTransferSceneMock';
import { PaymentRootMockDK } from '~/mocks/sceneRenderings/PaymentRootMock';
import { PaymentScanPaySceneMockDK } from '~/mocks/sceneRenderings/PaymentScanPaySceneMock';
import { PaymentSummaryMockDK } from '~/mocks/sceneRenderings/PaymentSummaryMock';
import { PaymentVerificationMockDK } from '~/mocks/sceneRenderings/PaymentVerificationMock';
import { PinLoginMockDK } from '~/mocks/sceneRenderings/PinLoginMock';
import { PromotionOverlayMockDK } from '~/mocks/sceneRenderings/PromotionOverlayMock';
import { PSD2CredentialStatusMockDK } from '~/mocks/sceneRenderings/PSD2CredentialStatusMock';
import { PSD2SignupAdditionalBanksMockDK } from '~/mocks/sceneRenderings/PSD2SignupAdditionalBanksMock';
import { PSD2SignupBankListMockDK } from '~/mocks/sceneRenderings/PSD2SignupBankListMock';
import { PSD2SignupConsentMockDK } from '~/mocks/sceneRenderings/PSD2SignupConsentMock';
import { PSD2SignupCreateCredentialMockDK } from '~/mocks/sceneRenderings/PSD2SignupCreateCredentialMock';
import { PSD2SignupProviderGroupMockDK } from '~/mocks/sceneRenderings/PSD2SignupProviderGroupMock';
import { PskInsuranceCoverageDetailsMockDK } from '~/mocks/sceneRenderings/PskInsuranceCoverageDetailsMock';
import { PskInsuranceDetailsMockDK } from '~/mocks/sceneRenderings/PskInsuranceDetailsMock';
import { PskInsuranceMockDK } from '~/mocks/sceneRenderings/PskInsuranceMock';
import { PushNotificationListSceneMockDK } from '~/mocks/sceneRenderings/PushNotificationListSceneMock';
import { PushNotificationSubscriptionSceneMockDK } from '~/mocks/sceneRenderings/PushNotificationSubscriptionSceneMock';
import { RatingFeedbackMockDK } from '~/mocks/sceneRenderings/RatingFeedbackMock';
import { ReceiverEditMockDK } from '~/mocks/sceneRenderings/ReceiverEditMock';
import { ReceiversListMockDK } from '~/mocks/sceneRenderings/ReceiversListMock';
import { RecurringTransferCreateEditSceneMockDK } from '~/mocks/sceneRenderings/RecurringTransferCreateEditSceneMock';
import { ReleaseNotesMockDK } from '~/mocks/sceneRenderings/ReleaseNotesMock';
import { ReorderCardMockDK } from '~/mocks/sceneRenderings/ReorderCardMock';
import { SecurityDetailsMockDK } from '~/mocks/sceneRenderings/SecurityDetailsMock';
import { SecurityOrderDetailsSceneMockDK } from '~/mocks/sceneRenderings/SecurityOrderDetailsSceneMock';
import { SecurityOrderEditSceneMockDK } from '~/mocks/sceneRenderings/SecurityOrderEditSceneMock';
import { SecurityTradeMockDK } from '~/mocks/sceneRenderings/SecurityTradeMock';
import { SecurityTransactionDetailsSceneMockDK } from '~/mocks/sceneRenderings/SecurityTransactionDetailsSceneMock';
import { SelectCurrencySceneMockDK } from '~/mocks/sceneRenderings/SelectCurrencySceneMock';
import { SelectRecipientMockDK } from '~/mocks/sceneRenderings/SelectRecipientMock';
import { SelectSenderAccountMockDK } from '~/mocks/sceneRenderings/SelectSenderAccountMock';
import { ServicesSceneMockDK } from '~/mocks/sceneRenderings/ServicesSceneMock';
import { SigningMockDK } from '~/mocks/sceneRenderings/SigningMock';
import { SimpleActionReceiptMockDK } from '~/mocks/sceneRenderings/SimpleActionReceiptMock';
import { SortAccountsMockDK } from '~/mocks/sceneRenderings/SortAccountsMock';
import { SortSelfServiceAgreementsSceneMockDK } from '~/mocks/sceneRenderings/SortSelfServiceAgreementsSceneMock';
import { TermsSceneRenderingMockDK } from '~/mocks/sceneRenderings/TermsSceneRenderingMock';
import { TinkProviderConsentSceneMockDK } from '~/mocks/sceneRenderings/TinkProviderConsentSceneMock';
import { TKCompareSelectLoansMockDK } from '~/mocks/sceneRenderings/TKCompareSelectLoansMock';
import { TKLoanCalculationResultMockDK } from '~/mocks/sceneRenderings/TKLoanCalculationResultMock';
import { TKLoanCalculationUpdateMockDK } from '~/mocks/sceneRenderings/TKLoanCalculationUpdateMock';
import { TKPrepareCalculationMainEntryMockDK } from '~/mocks/sceneRenderings/TKPrepareCalculationMainEntryMock';
import { TKShareLoanCalculationMockDK } from '~/mocks/sceneRenderings/TKShareLoanCalculationMock';
import { TotalEngagementDataMockDK } from '~/mocks/sceneRenderings/TotalEngagementDataMock';
import { TotalEngagementMockDK } from '~/mocks/sceneRenderings/TotalEngagementMock';
import { TransferLimitMockDK } from '~/mocks/sceneRenderings/TransferLimitMock';
import { UserProfileEditMockDK } from '~/mocks/sceneRenderings/UserProfileEditMock';
import { UserProfileSceneMockDK } from '~/mocks/sceneRenderings/UserProfileSceneMock';
import { UserSettingsRenderingMockDK } from '~/mocks/sceneRenderings/UserSettingsRenderingMock';
import { WebviewContentMockDK } from '~/mocks/sceneRenderings/WebviewContentMock';

export const danishScenes: SceneRendering[] = [
  DefaultLoginSceneRenderingDK,
  LoginCompanySelectorRenderingDK,
  TermsSceneRenderingMockDK,
  OnboardingSceneRenderingMockDK,
  HomeSceneRenderingMockDK,
  FinancialOverviewRenderingMockDK,
  MenuRenderingMockDK,
  UserSettingsRenderingMockDK,
  UserProfileSceneMockDK,
  SelectSenderAccountMockDK,
  PaymentRootMockDK,
  AccountMockDK,
  PaymentVerificationMockDK,
  PaymentApproveMockDK,
  PaymentSummaryMockDK,
  SigningMockDK,
  PaymentOtpVerificationSceneMockDK,
  SelectRecipientMockDK,
  AccountNumberMockDK,
  AccountActivityDetailsMockDK,
  MortgageDetailsMockDK,
  PinLoginMockDK,
  ActivatePinRepeatMockDK,
  ActivatePinAcceptMockDK,
  ActivateBiometricMockDK,
  BiometricMigrationDisclaimerMockDK,
  AccountDetailsMockDK,
  AccountLoanDetailsMockDK,
  AccountDetailsEditNameDK,
  NotificationSceneMockDK,
  PSD2SignupAdditionalBanksMockDK,
  PSD2SignupBankListMockDK,
  PSD2SignupProviderGroupMockDK,
  PSD2SignupConsentMockDK,
  PSD2SignupCreateCredentialMockDK,
  PSD2CredentialStatusMockDK,
  ActionCenterEntryMockDK,
  ActionCenterMockDK,
  OutboxPaymentApproveDK,
  OutboxPaymentMockDK,
  ReceiversListMockDK,
  ReceiverEditMockDK,
  TransferLimitMockDK,
  ForeignTransferMockDK,
  PaymentCurrencyMockDK,
  PaymentForeignBankInformationSceneMockDK,
  PaymentForeignRecipientInformationSceneMockDK,
  PaymentScanPaySceneMockDK,
  CommunicationEntryMockDK,
  CommunicationThreadMockDK,
  CommunicationCreateThreadFormMockDK,
  DashboardSettingsModuleAccountMockDK,
  PaymentCardDetailsMockDK,
  DocumentMockDK,
  DocumentArchiveMockDK,
  DocumentViewerMockDK,
  PromotionOverlayMockDK,
  InvestmentOverviewMockDK,
  CompanySelectorMockDK,
  CustodyMockDK,
  MarketDetailsMockDK,
  PaymentCardsOverviewSceneMockDK,
  PaymentOverviewSceneMockDK,
  PaymentAgreementListSceneMockDK,
  PaymentRecurringTransferSceneMockDK,
  PaymentRecurringTransferDetailSceneMockDK,
  PaymentRepeatingPensionDetailSceneMock,
  SecurityDetailsMockDK,
  SecurityTradeMockDK,
  FundTradeMockDK,
  NumericKeyboardMockDK,
  EInvoiceViewerMockDK,
  NewsDetailsMockDK,
  MoreNewsMockDK,
  InvestmentCalendarMoreEventsMockDK,
  InstantPricesListGroupsMockDK,
  RecurringTransferCreateEditSceneMockDK,
  PaymentAgreementDetailsSceneMockDK,
  PaymentMockDK,
  ListConsentsSceneMockDK,
  ConsentSceneMockDK,
  ServicesSceneMockDK,
  PushNotificationListSceneMockDK,
  PushNotificationSubscriptionSceneMockDK,
  PaymentAgreementBsCreateSceneMockDK,
  TotalEngagementMockDK,
  TotalEngagementDataMockDK,
  GetPaymentCardPinSceneMockDK,
  OngoingDueDiligenceSceneMockDK,
  SortAccountsMockDK,
  FinancialOverviewSettingsSceneMockDK,
  SortSelfServiceAgreementsSceneMockDK,
  AccountOrderOverviewSceneMockDK,
  InvestmentAgreementMockDK,
  PaymentAgreementBsEditSceneMockDK,
  EFakturaMenuSceneMockDK,
  EFakturaAgreementsListSceneMockDK,
  EFakturaAgreementSignupSceneMockDK,
  EFakturaAgreementEditSceneMockDK,
  EFakturaSEAgreementsListSceneMockDK,
  EFakturaSEAgreementSignupSceneMockDK,
  InvestmentAgreementSecurityDetailsMockDK,
  PaymentAgreementAvtaleGiroCreateEditSceneMockDK,
  PaymentAgreementAutoGiroCreateEditSceneMockDK,
  EditTransactionTextMockDK,
  SecurityTransactionDetailsSceneMockDK,
  SecurityOrderDetailsSceneMockDK,
  ExpiredCustodyOrdersSceneMockDK,
  GiroScannerSceneMockDK,
  SecurityOrderEditSceneMockDK,
  CurrencyConverterSceneMockDK,
  SelectCurrencySceneMockDK,
  SimpleActionReceiptMockDK,
  TinkProviderConsentSceneMockDK,
  EditFutureMoneyTransferMockDK,
  EditFutureGiroPaymentNOMockDK,
  InvestmentSummaryMockDK,
  ApplePaySplashScreenSceneMockDK,
  DocumentSigningHubSpokeMockDK,
  DocumentHubSpokeMockDK,
  CustodyTransactionsDateRangeMockDK,
  CustodyTransactionsFilterMockDK,
  CalculateLoanPlanOptionMockDK,
  CalculateLoanPlanResultMockDK,
  CalculateLoanPlanMockDK,
  WebviewContentMockDK,
  PskInsuranceCoverageDetailsMockDK,
  PskInsuranceDetailsMockDK,
  PskInsuranceMockDK,
  ConfirmUserInformationMockDK,
  BankIdNorwayContactInformationMockDK,
  TKShareLoanCalculationMockDK,
  TKCompareSelectLoansMockDK,
  ReorderCardMockDK,
  TKLoanCalculationUpdateMockDK,
  TKLoanCalculationResultMockDK,
  TKPrepareCalculationMainEntryMockDK,
  DepositWithdrawalMockDK,
  InvestmentGeneralMeetingsMockDK,
  BankIdMockDK,
  OrderCardMockDK,
  FundDetailsMockDK,
  FundListBuyMockDK,
  ReleaseNotesMockDK,
  AccountLoanPaymentPlanMockDK,
  PaymentFilePaymentItemDetailsMockDK,
  PaymentFileDetailsMockDK,
  EInvoiceBulkApproveMockDK,
  OutboxPaymentItemDetailsMockDK,
  EFakturaSeAddCreditorMockDK,
  UserProfileEditMockDK,
  CreateAccountMockDK,
  RatingFeedbackMockDK,
  InvestmentInstantPricesListMockDK,
  EditFutureAvtaleGiroPaymentMockDK,
  OverdraftAgreementListSceneMockDK,
  OverdraftAgreementSceneMockDK,
];
