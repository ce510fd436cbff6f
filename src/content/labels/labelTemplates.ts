import { safelyCompileTemplate } from './compileTemplate';

type LabelTemplate<Keys extends string> = (
  template: string | undefined,
  values: Record<Keys, string>,
) => string;

export const compileAmountLabel: LabelTemplate<'amount'> = safelyCompileTemplate;
export const compileAttachmentMaxSizeMessage: LabelTemplate<'mb'> = safelyCompileTemplate;
export const compileAvoidOverdraftAccountIsAlreadyUsedForCoverageLabel: LabelTemplate<'productAndServicesMenuItemLabel'> =
  safelyCompileTemplate;
export const compileBlockEFakturaCreditorLabel: LabelTemplate<'creditor'> = safelyCompileTemplate;
export const compileChangeNemKontoSuccessText: LabelTemplate<'accountAndClearingNumberFormatted'> =
  safelyCompileTemplate;
export const compileCount: LabelTemplate<'count'> = safelyCompileTemplate;
export const compileCountLabel: LabelTemplate<'count'> = safelyCompileTemplate;
export const compileCountryLabel: LabelTemplate<'country'> = safelyCompileTemplate;
export const compileDeactivateEFakturaCreditorLabel: LabelTemplate<'creditor'> =
  safelyCompileTemplate;
export const compileFeeAmountLabel: LabelTemplate<'feeAmount'> = safelyCompileTemplate;
export const compileForeignPaymentBanknameMessage: LabelTemplate<'bankname'> =
  safelyCompileTemplate;
export const compileFundBuyMinMax: LabelTemplate<'minimum' | 'maximum'> = safelyCompileTemplate;
export const compileHoldToCopyTitleLabel: LabelTemplate<'fieldName'> = safelyCompileTemplate;
export const compileLastLoginLabel: LabelTemplate<'timestamp'> = safelyCompileTemplate;
export const compileMinimumValue: LabelTemplate<'minimum'> = safelyCompileTemplate;
export const compileNumberOfFundsLabel: LabelTemplate<'numberOfFunds'> = safelyCompileTemplate;
export const compileNumberOfPaymentsLabelPlural: LabelTemplate<'numberOfPayments'> =
  safelyCompileTemplate;
export const compileNumberOfPaymentsLabelSingular: LabelTemplate<'numberOfPayments'> =
  safelyCompileTemplate;
export const compileOutboxPaymentItemsPlural: LabelTemplate<'counter'> = safelyCompileTemplate;
export const compileOutboxPaymentSelectedItemsSingular: LabelTemplate<'counter'> =
  safelyCompileTemplate;
export const compilePaymentAccessibilityPanelNavigationButton: LabelTemplate<'panel'> =
  safelyCompileTemplate;
export const compileReceiptStatus: LabelTemplate<'count'> = safelyCompileTemplate;
export const compileSearchResult: LabelTemplate<'searchText'> = safelyCompileTemplate;
export const compileSecurityMinMax: LabelTemplate<'minimum' | 'maximum'> = safelyCompileTemplate;
export const compileSecurityOrderQuantity: LabelTemplate<'quantity'> = safelyCompileTemplate;
export const compileTemplateAccountItemAccessibilityLabel: LabelTemplate<
  'accountName' | 'primaryBalance' | 'accountNumber'
> = safelyCompileTemplate;
export const compileTemplateAutoFillMessageLabel: LabelTemplate<'message'> = safelyCompileTemplate;
export const compileTemplateLoanSurveillanceWidget: LabelTemplate<
  'categoryEvaluation' | 'currentLoan' | 'suggestedLoan'
> = safelyCompileTemplate;
export const compileTemplateTextInputErrorAccessibilityLabel: LabelTemplate<
  'fieldLabel' | 'error'
> = safelyCompileTemplate;
export const compileTemplateTextInputInformationAccessibilityLabel: LabelTemplate<
  'fieldLabel' | 'informationText'
> = safelyCompileTemplate;
export const compileTemplateTextPaymentDateCalenderAccessibilityValue: LabelTemplate<'transferDate'> =
  safelyCompileTemplate;
export const compileTemplateTextPaymentDateCalenderWithSpeedOptionsAccessibilityValue: LabelTemplate<
  'transferDate' | 'paymentSpeedOption'
> = safelyCompileTemplate;
export const compileTemplateTextSelectedPaymentSpeedOptionAccessibilityLabel: LabelTemplate<'selectedPaymentSpeedOption'> =
  safelyCompileTemplate;
export const compileTemplateTransactionAccessibilityLabel: LabelTemplate<
  'text' | 'date' | 'amount'
> = safelyCompileTemplate;
export const compileUnblockEFakturaCreditorLabel: LabelTemplate<'creditor'> = safelyCompileTemplate;
export const compileWithBankName: LabelTemplate<'bankName'> = safelyCompileTemplate;
export const compileWithNumber: LabelTemplate<'number'> = safelyCompileTemplate;
export const compileYearsAndMonthsMessage: LabelTemplate<'years' | 'months'> =
  safelyCompileTemplate;
