import type { ExistingMortgageLoan } from '~/api/types/mortgageLoans';
import type { I18n } from '~/content/formatting/i18n';
import { createFigureRows } from './createFigureRows';
import { getFeeRows } from './newLoanRows';
import type { TKLoanCalculationLabels } from './TKLoanCalculationLabels';

type Labels = TKLoanCalculationLabels;

export const getExistingMortgageLoanCalculationKeyFigures = (
  { keyFigures: figures = {} }: ExistingMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => {
  const { text, money, duration, price, rate } = createFigureRows(i18n);
  return [
    text(labels.keyFiguresLoanProduct, figures.loanProduct),
    text(labels.keyFiguresCreditor, figures.creditor),
    money(labels.principalAmountOutstanding, figures.principalAmountOutstanding),
    rate(labels.keyFiguresEffectiveInterestRate, figures.effectiveInterestRate),
    rate(labels.keyFiguresInterestMarginRate, figures.interestMarginRate),
    duration(labels.remainingPeriodToMaturity, figures.remainingPeriodToMaturity),
    price(labels.keyFiguresBondPrice, figures.bondPrice),
    money(labels.netPresentValueAfterTax, figures.netPresentValueAfterTax),
  ].flat();
};

export const getExistingMortgageLoanCalculationExtraInfo = (
  { extraInformation: extra = {} }: ExistingMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => {
  const { text, money, rate } = createFigureRows(i18n);
  return [
    money(labels.monthlyInstalmentPayment, extra.monthlyInstalmentPayment),
    money(labels.monthlyInstalmentPaymentAfterTax, extra.monthlyInstalmentPaymentAfterTax),
    money(labels.monthlyPrincipalRepayment, extra.monthlyPrincipalRepayment),
    text(labels.bondProductId, extra.bondProductIds),
    rate(labels.loanInterestRate, extra.interestRate),
  ].flat();
};

/** Nothing where the lender tells no costs. */
export const getMortgageLoanCalculationRedemptionCosts = (
  { feesSection }: ExistingMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => feesSection && getFeeRows(feesSection, labels, i18n);
