import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { MortgageLoanFeesSection, NewMortgageLoan } from '~/api/types/mortgageLoans';
import type { I18n } from '~/content/formatting/i18n';
import { createFigureRows } from './createFigureRows';
import type { TKLoanCalculationLabels } from './TKLoanCalculationLabels';

type Labels = TKLoanCalculationLabels;

export const getMortgageLoanCalculationPayment = (
  { payment = {} }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => {
  const { money } = createFigureRows(i18n);
  return [
    money(labels.monthlyInstalmentPayment, payment.monthlyInstalmentPayment),
    money(labels.monthlyInstalmentPaymentAfterTax, payment.monthlyInstalmentPaymentAfterTax),
    money(labels.monthlyPrincipalRepayment, payment.monthlyPrincipalRepayment),
  ].flat();
};

export const getMortgageLoanCalculationKeyFigures = (
  { keyFigures: figures = {} }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => {
  const { text, money, duration, count, date, price, rate } = createFigureRows(i18n);
  return [
    text(labels.keyFiguresLoanProduct, figures.loanProduct),
    text(labels.keyFiguresCreditor, figures.creditor),
    money(labels.keyFiguresPrincipalAmount, figures.principalAmount),
    duration(labels.keyFiguresTenorPeriod, figures.tenorPeriod),
    count(labels.keyFiguresNumberOfInstalments, figures.numberOfInstalments),
    date(labels.keyFiguresInterestOnlyEndDate, figures.interestOnlyEndDate),
    price(labels.keyFiguresBondPrice, figures.bondPrice),
    text(labels.keyFiguresInterestRateVariabilityType, figures.interestRateVariabilityType),
    rate(labels.keyFiguresEffectiveInterestRate, figures.effectiveInterestRate),
    rate(labels.keyFiguresInterestMarginRate, figures.interestMarginRate),
    rate(labels.keyFiguresEffectiveAnnualPercentageRate, figures.effectiveAnnualPercentageRate),
    money(labels.keyFiguresSumOfInstalmentPayments, figures.sumOfInstalmentPayments),
    money(labels.keyFiguresSumOfInterestAndInterestMargin, figures.sumOfInterestAndInterestMargin),
    text(labels.keyFiguresInterestRateAdjustment, figures.interestRateAdjustment),
    date(labels.keyFiguresNextInterestRateResetDate, figures.nextInterestRateResetDate),
  ].flat();
};

export const getFeeRows = (
  { fees = [], feesSum }: MortgageLoanFeesSection,
  labels: Labels,
  i18n: I18n,
) => {
  const { money } = createFigureRows(i18n);
  return [
    ...fees.map(({ displayName, amount }) => money(displayName, amount)),
    money(labels.feesSum, feesSum),
  ].flat();
};

export const getMortgageLoanCalculationFees = (
  { feesSection = {} }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => getFeeRows(feesSection, labels, i18n);

export const getMortgageLoanCalculationExtraInformation = (
  { extraInformation = {} }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => {
  const { text, money, rate } = createFigureRows(i18n);
  const amount = extraInformation.netPresentValueAfterTax;
  return [
    money(labels.proceeds, extraInformation.proceeds),
    text(labels.bondProductId, extraInformation.bondProductId),
    money(labels.netPresentValueAfterTax, amount && { amount, currencyCode: CurrencyCode.DKK }),
    rate(labels.loanInterestRate, extraInformation.loanInterestRate),
  ].flat();
};
