import type { ExistingMortgageLoan } from '~/api/types/mortgageLoans';
import type { I18n } from '~/content/formatting/i18n';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';
import { formatMoney } from '../formatMoney';
import { getFeeRows } from './newLoanRows';
import type { TKLoanCalculationLabels } from './TKLoanCalculationLabels';

type Labels = TKLoanCalculationLabels;

export const getExistingMortgageLoanCalculationKeyFigures = (
  { keyFigures }: ExistingMortgageLoan,
  labels: Labels,
  i18n: I18n,
) =>
  detailsBuilder()
    .addIf(keyFigures.loanProduct, (detail) => ({ term: labels.keyFiguresLoanProduct, detail }))
    .addIf(keyFigures.creditor, (detail) => ({ term: labels.keyFiguresCreditor, detail }))
    .addIf(keyFigures.principalAmountOutstanding, (money) => ({
      term: labels.principalAmountOutstanding,
      detail: formatMoney(i18n, money),
    }))
    .addIf(keyFigures.effectiveInterestRate, (rate) => ({
      term: labels.keyFiguresEffectiveInterestRate,
      detail: i18n.formatPercentage(rate),
    }))
    .addIf(keyFigures.interestMarginRate, (rate) => ({
      term: labels.keyFiguresInterestMarginRate,
      detail: i18n.formatPercentage(rate),
    }))
    .addIf(keyFigures.remainingPeriodToMaturity, (period) => ({
      term: labels.remainingPeriodToMaturity,
      detail: i18n.formatDuration(period),
    }))
    .addIf(keyFigures.bondPrice, ({ decimalValue }) => ({
      term: labels.keyFiguresBondPrice,
      detail: i18n.formatNumber({ value: decimalValue }),
    }))
    .addIf(keyFigures.netPresentValueAfterTax, (money) => ({
      term: labels.netPresentValueAfterTax,
      detail: formatMoney(i18n, money),
    }))
    .details();

export const getExistingMortgageLoanCalculationExtraInfo = (
  { extraInformation }: ExistingMortgageLoan,
  labels: Labels,
  i18n: I18n,
) =>
  detailsBuilder()
    .addIf(extraInformation.monthlyInstalmentPayment, (money) => ({
      term: labels.monthlyInstalmentPayment,
      detail: formatMoney(i18n, money),
    }))
    .addIf(extraInformation.monthlyInstalmentPaymentAfterTax, (money) => ({
      term: labels.monthlyInstalmentPaymentAfterTax,
      detail: formatMoney(i18n, money),
    }))
    .addIf(extraInformation.monthlyPrincipalRepayment, (money) => ({
      term: labels.monthlyPrincipalRepayment,
      detail: formatMoney(i18n, money),
    }))
    .addIf(extraInformation.bondProductIds, (detail) => ({ term: labels.bondProductId, detail }))
    .addIf(extraInformation.interestRate, (rate) => ({
      term: labels.loanInterestRate,
      detail: i18n.formatPercentage(rate),
    }))
    .details();

/** Nothing where the lender tells no costs. */
export const getMortgageLoanCalculationRedemptionCosts = (
  { feesSection }: ExistingMortgageLoan,
  labels: Labels,
  i18n: I18n,
) => feesSection && getFeeRows(feesSection, labels, i18n);
