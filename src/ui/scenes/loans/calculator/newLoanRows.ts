import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { MortgageLoanFeesSection, NewMortgageLoan } from '~/api/types/mortgageLoans';
import type { I18n } from '~/content/formatting/i18n';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';
import { formatMoney } from '../formatMoney';
import type { TKLoanCalculationLabels } from './TKLoanCalculationLabels';

type Labels = TKLoanCalculationLabels;

export const getMortgageLoanCalculationPayment = (
  { payment }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) =>
  detailsBuilder()
    .addIf(payment.monthlyInstalmentPayment, (money) => ({
      term: labels.monthlyInstalmentPayment,
      detail: formatMoney(i18n, money),
    }))
    .addIf(payment.monthlyInstalmentPaymentAfterTax, (money) => ({
      term: labels.monthlyInstalmentPaymentAfterTax,
      detail: formatMoney(i18n, money),
    }))
    .addIf(payment.monthlyPrincipalRepayment, (money) => ({
      term: labels.monthlyPrincipalRepayment,
      detail: formatMoney(i18n, money),
    }))
    .details();

export const getMortgageLoanCalculationKeyFigures = (
  { keyFigures }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) =>
  detailsBuilder()
    .addIf(keyFigures.loanProduct, (detail) => ({ term: labels.keyFiguresLoanProduct, detail }))
    .addIf(keyFigures.creditor, (detail) => ({ term: labels.keyFiguresCreditor, detail }))
    .addIf(keyFigures.principalAmount, (money) => ({
      term: labels.keyFiguresPrincipalAmount,
      detail: formatMoney(i18n, money),
    }))
    .addIf(keyFigures.tenorPeriod, (period) => ({
      term: labels.keyFiguresTenorPeriod,
      detail: i18n.formatDuration(period),
    }))
    .addIf(keyFigures.numberOfInstalments, (count) => ({
      term: labels.keyFiguresNumberOfInstalments,
      detail: String(count),
    }))
    .addIf(keyFigures.interestOnlyEndDate, (date) => ({
      term: labels.keyFiguresInterestOnlyEndDate,
      detail: i18n.formatShortDate(date),
    }))
    .addIf(keyFigures.bondPrice, ({ decimalValue }) => ({
      term: labels.keyFiguresBondPrice,
      detail: i18n.formatNumber({ value: decimalValue }),
    }))
    .addIf(keyFigures.interestRateVariabilityType, (detail) => ({
      term: labels.keyFiguresInterestRateVariabilityType,
      detail,
    }))
    .addIf(keyFigures.effectiveInterestRate, (rate) => ({
      term: labels.keyFiguresEffectiveInterestRate,
      detail: i18n.formatPercentage(rate),
    }))
    .addIf(keyFigures.interestMarginRate, (rate) => ({
      term: labels.keyFiguresInterestMarginRate,
      detail: i18n.formatPercentage(rate),
    }))
    .addIf(keyFigures.effectiveAnnualPercentageRate, (rate) => ({
      term: labels.keyFiguresEffectiveAnnualPercentageRate,
      detail: i18n.formatPercentage(rate),
    }))
    .addIf(keyFigures.sumOfInstalmentPayments, (money) => ({
      term: labels.keyFiguresSumOfInstalmentPayments,
      detail: formatMoney(i18n, money),
    }))
    .addIf(keyFigures.sumOfInterestAndInterestMargin, (money) => ({
      term: labels.keyFiguresSumOfInterestAndInterestMargin,
      detail: formatMoney(i18n, money),
    }))
    .addIf(keyFigures.interestRateAdjustment, (detail) => ({
      term: labels.keyFiguresInterestRateAdjustment,
      detail,
    }))
    .addIf(keyFigures.nextInterestRateResetDate, (date) => ({
      term: labels.keyFiguresNextInterestRateResetDate,
      detail: i18n.formatShortDate(date),
    }))
    .details();

export const getFeeRows = (
  { fees, feesSum }: MortgageLoanFeesSection,
  labels: Labels,
  i18n: I18n,
) =>
  detailsBuilder()
    .addEachIf(fees, ({ displayName, amount }) => ({
      term: displayName,
      detail: formatMoney(i18n, amount),
    }))
    .addIf(feesSum, (money) => ({ term: labels.feesSum, detail: formatMoney(i18n, money) }))
    .details();

export const getMortgageLoanCalculationFees = (
  { feesSection }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => getFeeRows(feesSection, labels, i18n);

export const getMortgageLoanCalculationExtraInformation = (
  { extraInformation }: NewMortgageLoan,
  labels: Labels,
  i18n: I18n,
) =>
  detailsBuilder()
    .addIf(extraInformation.proceeds, (money) => ({
      term: labels.proceeds,
      detail: formatMoney(i18n, money),
    }))
    .addIf(extraInformation.bondProductId, (detail) => ({ term: labels.bondProductId, detail }))
    .addIf(extraInformation.netPresentValueAfterTax, (amount) => ({
      term: labels.netPresentValueAfterTax,
      detail: formatMoney(i18n, { amount, currencyCode: CurrencyCode.DKK }),
    }))
    .addIf(extraInformation.loanInterestRate, (rate) => ({
      term: labels.loanInterestRate,
      detail: i18n.formatPercentage(rate),
    }))
    .details();
