import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { AccountActivityDetailsMockNO } from '~/mocks/sceneRenderings/AccountActivityDetailsMock';
import { AccountDetailsEditNameMockNO } from '~/mocks/sceneRenderings/AccountDetailsEditName';
import { AccountDetailsMockNO } from '~/mocks/sceneRenderings/AccountDetailsMock';
import { AccountLoanDetailsMockNO } from '~/mocks/sceneRenderings/AccountLoanDetailsMock';
import { AccountLoanPaymentPlanMockNO } from '~/mocks/sceneRenderings/AccountLoanPaymentPlanMock';
import { AccountMockNO } from '~/mocks/sceneRenderings/AccountMock';
import { AccountNumberMockNO } from '~/mocks/sceneRenderings/AccountNumberMock';
import { AccountOrderOverviewSceneMockNO } from '~/mocks/sceneRenderings/AccountOrderOverviewSceneMock';
import { ActionCenterEntryMockNO } from '~/mocks/sceneRenderings/ActionCenterEntryMock';
import { ActionCenterMockNO } from '~/mocks/sceneRenderings/ActionCenterMock';
import { ActivateBiometricMockNO } from '~/mocks/sceneRenderings/ActivateBiometricMock';
import { ActivatePinAcceptMockNO } from '~/mocks/sceneRenderings/ActivatePinAcceptMock';
import { ActivatePinRepeatMockNO } from '~/mocks/sceneRenderings/ActivatePinRepeatMock';
import { ApplePaySplashScreenSceneMockNO } from '~/mocks/sceneRenderings/ApplePaySplashScreenSceneMock';
import { BankIdMockNO } from '~/mocks/sceneRenderings/BankIdMock';
import { BankIdNorwayContactInformationMockNO } from '~/mocks/sceneRenderings/BankIdNorwayContactInformationMock';
import { BiometricMigrationDisclaimerMockNO } from '~/mocks/sceneRenderings/BiometricMigrationDisclaimerMock';
import { CalculateLoanPlanMockNO } from '~/mocks/sceneRenderings/CalculateLoanPlanMock';
import { CalculateLoanPlanOptionMockNO } from '~/mocks/sceneRenderings/CalculateLoanPlanOptionMock';
import { CalculateLoanPlanResultMockNO } from '~/mocks/sceneRenderings/CalculateLoanPlanResultMock';
import { CommunicationCreateThreadFormMockNO } from '~/mocks/sceneRenderings/CommunicationCreateThreadFormMock';
import { CommunicationEntryMockNO } from '~/mocks/sceneRenderings/CommunicationEntryMock';
import { CommunicationThreadMockNO } from '~/mocks/sceneRenderings/CommunicationThreadMock';
import { CompanySelectorMockNO } from '~/mocks/sceneRenderings/CompanySelectorMock';
import { ConfirmUserInformationMockNO } from '~/mocks/sceneRenderings/ConfirmUserInformationMock';
import { ConsentSceneMockNO } from '~/mocks/sceneRenderings/ConsentSceneMock';
import { CreateAccountMockNO } from '~/mocks/sceneRenderings/CreateAccountMock';
import { CurrencyConverterSceneMockNO } from '~/mocks/sceneRenderings/CurrencyConverterSceneMock';
import { CustodyMockNO } from '~/mocks/sceneRenderings/CustodyMock';
import { CustodyTransactionsDateRangeMockNO } from '~/mocks/sceneRenderings/CustodyTransactionsDateRangeMock';
import { CustodyTransactionsFilterMockNO } from '~/mocks/sceneRenderings/CustodyTransactionsFilterMock';
import { DashboardSettingsModuleAccountMockNO } from '~/mocks/sceneRenderings/DashboardSettingsModuleAccountMock';
import { DefaultLoginSceneRenderingNO } from '~/mocks/sceneRenderings/DefaultLoginSceneRendering';
import { DepositWithdrawalMockNO } from '~/mocks/sceneRenderings/DepositWithdrawalMock';
import { DocumentArchiveMockNO } from '~/mocks/sceneRenderings/DocumentArchiveMock';
import { DocumentHubSpokeMockNO } from '~/mocks/sceneRenderings/DocumentHubSpokeMock';
import { DocumentMockNO } from '~/mocks/sceneRenderings/DocumentMock';
import { DocumentSigningHubSpokeMockNO } from '~/mocks/sceneRenderings/DocumentSigningHubSpokeMock';
import { DocumentViewerMockNO } from '~/mocks/sceneRenderings/DocumentViewerMock';
import { EditFutureAvtaleGiroPaymentMockNO } from '~/mocks/sceneRenderings/EditFutureAvtaleGiroPaymentMock';
import { EditFutureGiroPaymentNOMockNO } from '~/mocks/sceneRenderings/EditFutureGiroPaymentNOMock';
import { EditFutureMoneyTransferMockNO } from '~/mocks/sceneRenderings/EditFutureMoneyTransferMock';
import { EditTransactionTextMockNO } from '~/mocks/sceneRenderings/EditTransactionTextMock';
import { EFakturaAgreementEditSceneMockNO } from '~/mocks/sceneRenderings/EFakturaAgreementEditSceneMock';
import { EFakturaAgreementSignupSceneMockNO } from '~/mocks/sceneRenderings/EFakturaAgreementSignupSceneMock';
import { EFakturaAgreementsListSceneMockNO } from '~/mocks/sceneRenderings/EFakturaAgreementsListSceneMock';
import { EFakturaMenuSceneMockNO } from '~/mocks/sceneRenderings/EFakturaMenuSceneMock';
import { EFakturaSEAgreementSignupSceneMockNO } from '~/mocks/sceneRenderings/EFakturaSEAgreementSignupSceneMock';
import { EFakturaSEAgreementsListSceneMockNO } from '~/mocks/sceneRenderings/EFakturaSEAgreementsListSceneMock';
import { EFakturaSeAddCreditorMockNO } from '~/mocks/sceneRenderings/EFakturaSeAddCreditorMock';
import { EInvoiceBulkApproveMockNO } from '~/mocks/sceneRenderings/EInvoiceBulkApproveMock';
import { EInvoiceViewerMockNO } from '~/mocks/sceneRenderings/EInvoiceViewerMock';
import { ExpiredCustodyOrdersSceneMockNO } from '~/mocks/sceneRenderings/ExpiredCustodyOrdersSceneMock';
import { FinancialOverviewRenderingMockNO } from '~/mocks/sceneRenderings/FinancialOverviewRenderingMock';
import { FinancialOverviewSettingsSceneMockNO } from '~/mocks/sceneRenderings/FinancialOverviewSettingsSceneMock';
import { ForeignTransferMockNO } from '~/mocks/sceneRenderings/ForeignTransferMock';
import { FundDetailsMockNO } from '~/mocks/sceneRenderings/FundDetailsMock';
import { FundListBuyMockNO } from '~/mocks/sceneRenderings/FundListBuyMock';
import { FundTradeMockNO } from '~/mocks/sceneRenderings/FundTradeMock';
import { GetPaymentCardPinSceneMockNO } from '~/mocks/sceneRenderings/GetPaymentCardPinSceneMock';
import { GiroScannerSceneMockNO } from '~/mocks/sceneRenderings/GiroScannerSceneMock';
import { HomeSceneRenderingMockNO } from '~/mocks/sceneRenderings/HomeSceneRenderingMock';
import { InstantPricesListGroupsMockNO } from '~/mocks/sceneRenderings/InstantPricesListGroupsMock';
import { InvestmentAgreementMockNO } from '~/mocks/sceneRenderings/InvestmentAgreementMock';
import { InvestmentAgreementSecurityDetailsMockNO } from '~/mocks/sceneRenderings/InvestmentAgreementSecurityDetailsMock';
import { InvestmentCalendarMoreEventsMockNO } from '~/mocks/sceneRenderings/InvestmentCalendarMoreEventsMock';
import { InvestmentGeneralMeetingsMockNO } from '~/mocks/sceneRenderings/InvestmentGeneralMeetingsMock';
import { InvestmentInstantPricesListMockNO } from '~/mocks/sceneRenderings/InvestmentInstantPricesListMock';
import { InvestmentOverviewMockNO } from '~/mocks/sceneRenderings/InvestmentOverviewMock';
import { InvestmentSummaryMockNO } from '~/mocks/sceneRenderings/InvestmentSummaryMock';
import { ListConsentsSceneMockNO } from '~/mocks/sceneRenderings/ListConsentsSceneMock';
import { LoginCompanySelectorRenderingNO } from '~/mocks/sceneRenderings/LoginCompanySelectorRendering';
import { MarketDetailsMockNO } from '~/mocks/sceneRenderings/MarketDetailsMock';
import { MenuRenderingMockNO } from '~/mocks/sceneRenderings/MenuRenderingMock';
import { MoreNewsMockNO } from '~/mocks/sceneRenderings/MoreNewsMock';
import { MortgageDetailsMockNO } from '~/mocks/sceneRenderings/MortgageDetailsMock';
import { NewsDetailsMockNO } from '~/mocks/sceneRenderings/NewsDetailsMock';
import { NotificationSceneMockNO } from '~/mocks/sceneRenderings/NotificationSceneMock';
import { NumericKeyboardMockNO } from '~/mocks/sceneRenderings/NumericKeyboardMock';
import { OnboardingSceneRenderingMockNO } from '~/mocks/sceneRenderings/OnboardingSceneRenderingMock';
import { OngoingDueDiligenceSceneMockNO } from '~/mocks/sceneRenderings/OngoingDueDiligenceSceneMock';
import { OrderCardMockNO } from '~/mocks/sceneRenderings/OrderCardMock';
import { OutboxPaymentApproveNO } from '~/mocks/sceneRenderings/OutboxPaymentApprove';
import { OutboxPaymentItemDetailsMockNO } from '~/mocks/sceneRenderings/OutboxPaymentItemDetailsMock';
import { OutboxPaymentMockNO } from '~/mocks/sceneRenderings/OutboxPaymentMock';
import { OverdraftAgreementListSceneMockNO } from '~/mocks/sceneRenderings/OverdraftAgreementListSceneMock';
import { OverdraftAgreementSceneMockNO } from '~/mocks/sceneRenderings/OverdraftAgreementSceneMock';
import { PaymentAgreementAutoGiroCreateEditSceneMockNO } from '~/mocks/sceneRenderings/PaymentAgreementAutoGiroCreateEditSceneMock';
import { PaymentAgreementAvtaleGiroCreateEditSceneMockNO } from '~/mocks/sceneRenderings/PaymentAgreementAvtaleGiroCreateEditSceneMock';
import { PaymentAgreementBsCreateSceneMockNO } from '~/mocks/sceneRenderings/PaymentAgreementBsCreateSceneMock';
import { PaymentAgreementDetailsSceneMockNO } from '~/mocks/sceneRenderings/PaymentAgreementDetailsSceneMock';
import { PaymentAgreementListSceneMockNO } from '~/mocks/sceneRenderings/PaymentAgreementListSceneMock';
import { PaymentApproveMockNO } from '~/mocks/sceneRenderings/PaymentApproveMock';
import { PaymentCardDetailsMockNO } from '~/mocks/sceneRenderings/PaymentCardDetailsMock';
import { PaymentCardsOverviewSceneMockNO } from '~/mocks/sceneRenderings/PaymentCardsOverviewSceneMock';
import { PaymentCurrencyMockNO } from '~/mocks/sceneRenderings/PaymentCurrencyMock';
import { PaymentFileDetailsMockNO } from '~/mocks/sceneRenderings/PaymentFileDetailsMock';
import { PaymentFilePaymentItemDetailsMockNO } from '~/mocks/sceneRenderings/PaymentFilePaymentItemDetailsMock';
import { PaymentForeignBankInformationSceneMockNO } from '~/mocks/sceneRenderings/PaymentForeignBankInformationSceneMock';
import { PaymentForeignRecipientInformationSceneMockNO } from '~/mocks/sceneRenderings/PaymentForeignRecipientInformationSceneMock';
import { PaymentMockNO } from '~/mocks/sceneRenderings/PaymentMock';
import { PaymentOtpVerificationSceneMockNO } from '~/mocks/sceneRenderings/PaymentOtpVerificationSceneMock';
import { PaymentOverviewSceneMockNO } from '~/mocks/sceneRenderings/PaymentOverviewSceneMock';
import {
  PaymentRecurringTransferDetailSceneMockNO,
  PaymentRepeatingPensionDetailSceneMock,
} from '~/mocks/sceneRenderings/PaymentRecurringTransferDetailSceneMock';
import { PaymentRecurringTransferSceneMockNO } from '~/mocks/sceneRenderings/PaymentRecurringTransferSceneMock';
import { PaymentRootMockNO } from '~/mocks/sceneRenderings/PaymentRootMock';
import { PaymentSummaryMockNO } from '~/mocks/sceneRenderings/PaymentSummaryMock';
import { PaymentVerificationMockNO } from '~/mocks/sceneRenderings/PaymentVerificationMock';
import { PinLoginMockNO } from '~/mocks/sceneRenderings/PinLoginMock';
import { PromotionOverlayMockNO } from '~/mocks/sceneRenderings/PromotionOverlayMock';
import { PSD2CredentialStatusMockNO } from '~/mocks/sceneRenderings/PSD2CredentialStatusMock';
import { PSD2SignupAdditionalBanksMockNO } from '~/mocks/sceneRenderings/PSD2SignupAdditionalBanksMock';
import { PSD2SignupBankListMockNO } from '~/mocks/sceneRenderings/PSD2SignupBankListMock';
import { PSD2SignupConsentMockNO } from '~/mocks/sceneRenderings/PSD2SignupConsentMock';
import { PSD2SignupCreateCredentialMockNO } from '~/mocks/sceneRenderings/PSD2SignupCreateCredentialMock';
import { PSD2SignupProviderGroupMockNO } from '~/mocks/sceneRenderings/PSD2SignupProviderGroupMock';
import { PskInsuranceCoverageDetailsMockNO } from '~/mocks/sceneRenderings/PskInsuranceCoverageDetailsMock';
import { PskInsuranceDetailsMockNO } from '~/mocks/sceneRenderings/PskInsuranceDetailsMock';
import { PskInsuranceMockNO } from '~/mocks/sceneRenderings/PskInsuranceMock';
import { PushNotificationListSceneMockNO } from '~/mocks/sceneRenderings/PushNotificationListSceneMock';
import { PushNotificationSubscriptionSceneMockNO } from '~/mocks/sceneRenderings/PushNotificationSubscriptionSceneMock';
import { RatingFeedbackMockNO } from '~/mocks/sceneRenderings/RatingFeedbackMock';
import { ReceiverEditMockNO } from '~/mocks/sceneRenderings/ReceiverEditMock';
import { ReceiversListMockNO } from '~/mocks/sceneRenderings/ReceiversListMock';
import { RecurringTransferCreateEditSceneMockNO } from '~/mocks/sceneRenderings/RecurringTransferCreateEditSceneMock';
import { ReleaseNotesMockNO } from '~/mocks/sceneRenderings/ReleaseNotesMock';
import { ReorderCardMockNO } from '~/mocks/sceneRenderings/ReorderCardMock';
import { SecurityDetailsMockNO } from '~/mocks/sceneRenderings/SecurityDetailsMock';
import { SecurityOrderDetailsSceneMockNO } from '~/mocks/sceneRenderings/SecurityOrderDetailsSceneMock';
import { SecurityOrderEditSceneMockNO } from '~/mocks/sceneRenderings/SecurityOrderEditSceneMock';
import { SecurityTradeMockNO } from '~/mocks/sceneRenderings/SecurityTradeMock';
import { SecurityTransactionDetailsSceneMockNO } from '~/mocks/sceneRenderings/SecurityTransactionDetailsSceneMock';
import { SelectCurrencySceneMockNO } from '~/mocks/sceneRenderings/SelectCurrencySceneMock';
import { SelectRecipientMockNO } from '~/mocks/sceneRenderings/SelectRecipientMock';
import { SelectSenderAccountMockNO } from '~/mocks/sceneRenderings/SelectSenderAccountMock';
import { ServicesSceneMockNO } from '~/mocks/sceneRenderings/ServicesSceneMock';
import { SigningMockNO } from '~/mocks/sceneRenderings/SigningMock';
import { SimpleActionReceiptMockNO } from '~/mocks/sceneRenderings/SimpleActionReceiptMock';
import { SortAccountsMockNO } from '~/mocks/sceneRenderings/SortAccountsMock';
import { SortSelfServiceAgreementsSceneMockNO } from '~/mocks/sceneRenderings/SortSelfServiceAgreementsSceneMock';
import { TermsSceneRenderingMockNO } from '~/mocks/sceneRenderings/TermsSceneRenderingMock';
import { TinkProviderConsentSceneMockNO } from '~/mocks/sceneRenderings/TinkProviderConsentSceneMock';
import { TKCompareSelectLoansMockNO } from '~/mocks/sceneRenderings/TKCompareSelectLoansMock';
import { TKLoanCalculationResultMockNO } from '~/mocks/sceneRenderings/TKLoanCalculationResultMock';
import { TKLoanCalculationUpdateMockNO } from '~/mocks/sceneRenderings/TKLoanCalculationUpdateMock';
import { TKPrepareCalculationMainEntryMockNO } from '~/mocks/sceneRenderings/TKPrepareCalculationMainEntryMock';
import { TKShareLoanCalculationMockNO } from '~/mocks/sceneRenderings/TKShareLoanCalculationMock';
import { TotalEngagementDataMockNO } from '~/mocks/sceneRenderings/TotalEngagementDataMock';
import { TotalEngagementMockNO } from '~/mocks/sceneRenderings/TotalEngagementMock';
import { TransferLimitMockNO } from '~/mocks/sceneRenderings/TransferLimitMock';
import { UserProfileEditMockNO } from '~/mocks/sceneRenderings/UserProfileEditMock';
import { UserProfileSceneMockNO } from '~/mocks/sceneRenderings/UserProfileSceneMock';
import { UserSettingsRenderingMockNO } from '~/mocks/sceneRenderings/UserSettingsRenderingMock';
import { WebviewContentMockNO } from '~/mocks/sceneRenderings/WebviewContentMock';

export const norwegianScenes: SceneRendering[] = [
  DefaultLoginSceneRenderingNO,
  LoginCompanySelectorRenderingNO,
  TermsSceneRenderingMockNO,
  OnboardingSceneRenderingMockNO,
  HomeSceneRenderingMockNO,
  FinancialOverviewRenderingMockNO,
  MenuRenderingMockNO,
  UserSettingsRenderingMockNO,
  UserProfileSceneMockNO,
  SelectSenderAccountMockNO,
  PaymentRootMockNO,
  AccountMockNO,
  PaymentVerificationMockNO,
  PaymentApproveMockNO,
  PaymentSummaryMockNO,
  SigningMockNO,
  PaymentOtpVerificationSceneMockNO,
  SelectRecipientMockNO,
  AccountNumberMockNO,
  AccountActivityDetailsMockNO,
  MortgageDetailsMockNO,
  PinLoginMockNO,
  ActivatePinRepeatMockNO,
  ActivatePinAcceptMockNO,
  ActivateBiometricMockNO,
  BiometricMigrationDisclaimerMockNO,
  AccountDetailsMockNO,
  AccountLoanDetailsMockNO,
  AccountDetailsEditNameMockNO,
  NotificationSceneMockNO,
  PSD2SignupAdditionalBanksMockNO,
  PSD2SignupBankListMockNO,
  PSD2SignupProviderGroupMockNO,
  PSD2SignupConsentMockNO,
  PSD2SignupCreateCredentialMockNO,
  PSD2CredentialStatusMockNO,
  ActionCenterEntryMockNO,
  ActionCenterMockNO,
  OutboxPaymentApproveNO,
  OutboxPaymentMockNO,
  ReceiversListMockNO,
  ReceiverEditMockNO,
  TransferLimitMockNO,
  ForeignTransferMockNO,
  PaymentCurrencyMockNO,
  PaymentForeignBankInformationSceneMockNO,
  PaymentForeignRecipientInformationSceneMockNO,
  CommunicationEntryMockNO,
  CommunicationThreadMockNO,
  CommunicationCreateThreadFormMockNO,
  DashboardSettingsModuleAccountMockNO,
  PaymentCardDetailsMockNO,
  DocumentMockNO,
  DocumentArchiveMockNO,
  DocumentViewerMockNO,
  PromotionOverlayMockNO,
  InvestmentOverviewMockNO,
  CompanySelectorMockNO,
  CustodyMockNO,
  MarketDetailsMockNO,
  PaymentCardsOverviewSceneMockNO,
  PaymentOverviewSceneMockNO,
  PaymentAgreementListSceneMockNO,
  PaymentRecurringTransferSceneMockNO,
  PaymentRecurringTransferDetailSceneMockNO,
  PaymentRepeatingPensionDetailSceneMock,
  SecurityDetailsMockNO,
  SecurityTradeMockNO,
  FundTradeMockNO,
  NumericKeyboardMockNO,
  EInvoiceViewerMockNO,
  NewsDetailsMockNO,
  MoreNewsMockNO,
  InvestmentCalendarMoreEventsMockNO,
  InstantPricesListGroupsMockNO,
  RecurringTransferCreateEditSceneMockNO,
  PaymentAgreementDetailsSceneMockNO,
  PaymentMockNO,
  ListConsentsSceneMockNO,
  ConsentSceneMockNO,
  ServicesSceneMockNO,
  PushNotificationListSceneMockNO,
  PushNotificationSubscriptionSceneMockNO,
  PaymentAgreementBsCreateSceneMockNO,
  TotalEngagementMockNO,
  TotalEngagementDataMockNO,
  GetPaymentCardPinSceneMockNO,
  OngoingDueDiligenceSceneMockNO,
  SortAccountsMockNO,
  FinancialOverviewSettingsSceneMockNO,
  SortSelfServiceAgreementsSceneMockNO,
  AccountOrderOverviewSceneMockNO,
  InvestmentAgreementMockNO,
  EFakturaMenuSceneMockNO,
  EFakturaAgreementsListSceneMockNO,
  EFakturaAgreementSignupSceneMockNO,
  EFakturaAgreementEditSceneMockNO,
  EFakturaSEAgreementsListSceneMockNO,
  EFakturaSEAgreementSignupSceneMockNO,
  InvestmentAgreementSecurityDetailsMockNO,
  PaymentAgreementAvtaleGiroCreateEditSceneMockNO,
  PaymentAgreementAutoGiroCreateEditSceneMockNO,
  EditTransactionTextMockNO,
  SecurityTransactionDetailsSceneMockNO,
  SecurityOrderDetailsSceneMockNO,
  ExpiredCustodyOrdersSceneMockNO,
  GiroScannerSceneMockNO,
  SecurityOrderEditSceneMockNO,
  CurrencyConverterSceneMockNO,
  SelectCurrencySceneMockNO,
  SimpleActionReceiptMockNO,
  TinkProviderConsentSceneMockNO,
  EditFutureMoneyTransferMockNO,
  EditFutureGiroPaymentNOMockNO,
  InvestmentSummaryMockNO,
  ApplePaySplashScreenSceneMockNO,
  DocumentSigningHubSpokeMockNO,
  DocumentHubSpokeMockNO,
  CustodyTransactionsDateRangeMockNO,
  CustodyTransactionsFilterMockNO,
  CalculateLoanPlanOptionMockNO,
  CalculateLoanPlanResultMockNO,
  CalculateLoanPlanMockNO,
  WebviewContentMockNO,
  PskInsuranceCoverageDetailsMockNO,
  PskInsuranceDetailsMockNO,
  PskInsuranceMockNO,
  ConfirmUserInformationMockNO,
  BankIdNorwayContactInformationMockNO,
  TKShareLoanCalculationMockNO,
  TKCompareSelectLoansMockNO,
  ReorderCardMockNO,
  TKLoanCalculationUpdateMockNO,
  TKLoanCalculationResultMockNO,
  TKPrepareCalculationMainEntryMockNO,
  DepositWithdrawalMockNO,
  InvestmentGeneralMeetingsMockNO,
  BankIdMockNO,
  OrderCardMockNO,
  FundDetailsMockNO,
  FundListBuyMockNO,
  ReleaseNotesMockNO,
  AccountLoanPaymentPlanMockNO,
  PaymentFilePaymentItemDetailsMockNO,
  PaymentFileDetailsMockNO,
  EInvoiceBulkApproveMockNO,
  OutboxPaymentItemDetailsMockNO,
  EFakturaSeAddCreditorMockNO,
  UserProfileEditMockNO,
  CreateAccountMockNO,
  RatingFeedbackMockNO,
  InvestmentInstantPricesListMockNO,
  EditFutureAvtaleGiroPaymentMockNO,
  OverdraftAgreementListSceneMockNO,
  OverdraftAgreementSceneMockNO,
];
