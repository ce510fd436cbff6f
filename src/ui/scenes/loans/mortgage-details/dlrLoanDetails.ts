import dayjs from 'dayjs';
import type { DateTimeString } from '~/api/types/dates';
import type { AmountWithCurrency, DecimalDescription } from '~/api/types/money';
import type { DlrLoan, DlrLoanData } from '~/api/types/mortgageLoans';
import { getDateInstance, readInUtc } from '~/base/helpers/dates';
import { formatMoney } from '~/content/formatting/formatMoney';
import { formatPeriod } from '~/content/formatting/formatPeriod';
import type { I18n } from '~/content/formatting/i18n';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';

type DlrDetailRow = {
  readonly label: string;
  readonly value?: string;
  /** The layouts that have this row. */
  readonly layoutIds: readonly number[];
};

/** A day without a time is the same day everywhere; a point in time is told by the phone's clock. */
export const formatDlrDate = (value: DateTimeString, dateFormat: string) => {
  const isDay = /^\d{4}-\d{2}-\d{2}$/.test(value);
  const date = isDay ? readInUtc(value) : dayjs(getDateInstance(value));
  return date.isValid() ? date.format(dateFormat) : '';
};

/** Those figures that count for a loan of its kind. */
export const getDlrAmountsFilteredByLayout = ({ layoutId, data }: DlrLoan) => {
  switch (layoutId) {
    case 1:
    case 2:
    case 5:
    case 6:
    case 9:
      return { outstandingAmount: data.cashOutstandingDebt, principalAmount: data.cashPrincipal };
    case 3:
    case 4:
    case 7:
    case 8:
      return { outstandingAmount: data.bondOutstandingDebt, principalAmount: data.bondPrincipal };
    case 10:
      return { principalAmount: data.cashPrincipal };
    default:
      return {};
  }
};

const createRows = (
  data: DlrLoanData,
  labels: MortgageDetailsLabels,
  i18n: I18n,
  dateFormat: string,
): readonly DlrDetailRow[] => {
  const day = (value: DateTimeString | undefined) => value && formatDlrDate(value, dateFormat);
  const money = (value: AmountWithCurrency | undefined) => formatMoney(i18n, value) || undefined;
  const rate = (value: DecimalDescription | undefined) => value && i18n.formatPercentage(value);
  const withText = (label: string, text: string | undefined) => `${label} ${text ?? ''}`.trim();
  const ratePeriod = formatPeriod(day(data.interestRateValidFrom), day(data.interestRateValidTo));
  return [
    {
      label: withText(labels.dlrLoanNameLabel, data.loanNumber),
      value: data.loanName,
      layoutIds: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
    },
    {
      label: labels.dlrCashPrincipalLabel,
      value: money(data.cashPrincipal),
      layoutIds: [1, 2, 5, 6, 9, 10],
    },
    {
      label: labels.dlrBondPrincipalLabel,
      value: money(data.bondPrincipal),
      layoutIds: [3, 4, 7, 8],
    },
    {
      label: withText(labels.dlrCashOutstandingDebtLabel, day(data.outstandingDebtDate)),
      value: money(data.cashOutstandingDebt),
      layoutIds: [1, 2, 5, 6, 9],
    },
    {
      label: withText(labels.dlrBondOutstandingDebtLabel, day(data.outstandingDebtDate)),
      value: money(data.bondOutstandingDebt),
      layoutIds: [1, 2, 3, 4, 5, 6, 7, 8],
    },
    {
      label: labels.dlrRemainingMaturityTextLabel,
      value: data.remainingMaturityText,
      layoutIds: [1, 2, 3, 4, 5, 6, 7, 8, 9],
    },
    {
      label: withText(labels.dlrTotalPaymentLabel, day(data.dueDate)),
      value: money(data.totalPayment),
      layoutIds: [1, 2, 3, 4, 5, 6, 7, 8, 9],
    },
    {
      label: withText(labels.dlrCashLoanInterestRateLabel, ratePeriod),
      value: rate(data.cashLoanInterestRate),
      layoutIds: [1, 2, 5, 6],
    },
    {
      label: withText(labels.dlrCouponRateLabel, ratePeriod),
      value: rate(data.couponRate),
      layoutIds: [3, 4, 7, 8, 9, 10],
    },
    {
      label: labels.dlrContributionRateLabel,
      value: rate(data.contributionRate),
      layoutIds: [1, 2, 3, 4, 5, 6, 7, 8],
    },
    {
      label: labels.dlrNextRefinancingDateLabel,
      value: day(data.nextRefinancingDate),
      layoutIds: [5, 6, 7, 8],
    },
    {
      label: labels.dlrGracePeriodExpiryLabel,
      value: day(data.gracePeriodExpiry),
      layoutIds: [2, 4, 6, 8],
    },
  ];
};

/** Without those for which the lender sent nothing. */
export const getDlrLoanDetailsInformation = (
  { layoutId, data }: DlrLoan,
  labels: MortgageDetailsLabels,
  i18n: I18n,
  dateFormat = 'DD/MM/YYYY',
): readonly DlrDetailRow[] =>
  createRows(data, labels, i18n, dateFormat).filter(
    ({ layoutIds, value }) => layoutIds.includes(layoutId) && value !== undefined,
  );

export const formatDlrLoanForDescriptionList = (rows: readonly DlrDetailRow[]) =>
  rows.map(({ label, value, ...row }) => ({ ...row, term: label, detail: value ?? '' }));
