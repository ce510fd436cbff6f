import type { NewMortgageLoan } from '~/api/types/mortgageLoans';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';
import type { TKLoanCalculationLabels } from './TKLoanCalculationLabels';

export type ComparisonKey = keyof NonNullable<NewMortgageLoan['comparison']>;

type Change = {
  readonly key: ComparisonKey;
  readonly term: keyof TKLoanCalculationLabels;
  readonly sign: '+' | '-';
  /** Paying less and owing less is good, and so is paying off more. */
  readonly isGood: boolean;
};

const changes: readonly Change[] = [
  {
    key: 'monthlyInstalmentPaymentAfterTaxIncreased',
    term: 'monthlyInstalmentPaymentAfterTax',
    sign: '+',
    isGood: false,
  },
  {
    key: 'monthlyInstalmentPaymentAfterTaxDecreased',
    term: 'monthlyInstalmentPaymentAfterTax',
    sign: '-',
    isGood: true,
  },
  {
    key: 'monthlyPrincipalRepaymentIncreased',
    term: 'monthlyPrincipalRepayment',
    sign: '+',
    isGood: true,
  },
  {
    key: 'monthlyPrincipalRepaymentDecreased',
    term: 'monthlyPrincipalRepayment',
    sign: '-',
    isGood: false,
  },
  {
    key: 'principalAmountOutstandingIncreased',
    term: 'principalAmountOutstanding',
    sign: '+',
    isGood: false,
  },
  {
    key: 'principalAmountOutstandingDecreased',
    term: 'principalAmountOutstanding',
    sign: '-',
    isGood: true,
  },
];

/** How a new loan differs from those that it replaces, with a sign and the colour that suits it. */
export const getMortgageLoanCalculationComparisonTarnApp = (
  { comparison = {} }: NewMortgageLoan,
  labels: TKLoanCalculationLabels,
  i18n: I18n,
) =>
  changes
    .reduce(
      (rows, { key, term, sign, isGood }) =>
        rows.addIf(comparison[key], (money) => ({
          term: labels[term],
          detail: `${sign} ${formatMoney(i18n, money)}`,
          dataAttr: isGood ? 'label-green' : 'label-red',
        })),
      detailsBuilder(),
    )
    .details();

/** The same in words alone: the terms say what rose and what fell. */
export const getMortgageLoanCalculationComparison = (
  { comparison = {} }: NewMortgageLoan,
  labels: Readonly<Record<ComparisonKey, string>>,
  i18n: I18n,
) =>
  changes
    .reduce(
      (rows, { key, isGood }) =>
        rows.addIf(comparison[key], (money) => ({
          term: labels[key],
          detail: formatMoney(i18n, money),
          dataAttr: isGood ? 'label-green' : 'label-red',
        })),
      detailsBuilder(),
    )
    .details();
