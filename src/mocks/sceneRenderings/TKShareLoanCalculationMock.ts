import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const TKShareLoanCalculationMockDK: SceneRendering = {
  id: SceneType.TK_SHARE_LOAN_CALCULATION,
  type: SceneType.TK_SHARE_LOAN_CALCULATION,
  contextModel: {
    sceneTitle: 'Send til rådgiver',
    informationText:
      'Del din låneberegning med {{bankName}}. Din rådgiver modtager den og kontakter dig hurtigst muligt.',
    shareLoanSubmitButton: 'Send',
    loanCalculationLabel: 'Låneberegning {{count}}',
    receiptTitle: 'Dine beregninger er sendt',
    receiptMessage: 'Vi giver besked, når vi kontakter dig. Det sker som regel inden for 48 timer.',
    calculationCategory: 'Beregning',
    calculationCategoryRemortgage: 'Omlægning',
    calculationCategoryRemortgageCash: 'Omlægning med udbetaling',
    calculationCategorySupplementary: 'Tillægslån',
    propertyAddress: 'Boligens adresse',
    propertyValue: 'Boligens værdi',
    proceeds: 'Udbetalt beløb',
    existingLoan: 'Nuværende lån',
    keyFiguresLoanProduct: 'Låneprodukt',
    keyFiguresPrincipalAmount: 'Hovedstol',
    interestOnlyPeriod: 'Afdragsfri periode',
    tenorPeriod: 'Løbetid',
    monthlyInstalmentPaymentAfterTaxIncreased: 'Højere månedlig ydelse efter skat',
    monthlyInstalmentPaymentAfterTaxDecreased: 'Lavere månedlig ydelse efter skat',
    monthlyPrincipalRepaymentIncreased: 'Højere månedligt afdrag det første år',
    monthlyPrincipalRepaymentDecreased: 'Lavere månedligt afdrag det første år',
    principalAmountOutstandingIncreased: 'Højere restgæld',
    principalAmountOutstandingDecreased: 'Lavere restgæld',
    durationYearValue: '{{year}} år',
  },
  ...unusedSections,
};
export const TKShareLoanCalculationMockFO = TKShareLoanCalculationMockDK;
export const TKShareLoanCalculationMockNO = TKShareLoanCalculationMockDK;
export const TKShareLoanCalculationMockSE = TKShareLoanCalculationMockDK;
