import type {
  LoanPeriod,
  MortgageInstalment,
  MortgageLoanDetails,
} from '~/api/types/mortgageLoans';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import type { compileYearsAndMonthsMessage } from '~/content/labels/labelTemplates';
import { findNextInstalment } from './findNextInstalment';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { rowsInOrder } from './rowsInOrder';

type LoanOptions = {
  mortgageDetails?: MortgageLoanDetails;
  i18n: I18n;
  labels: MortgageDetailsLabels;
  compileYearsAndMonthsMessage: typeof compileYearsAndMonthsMessage;
  loanDetailsOrder?: readonly string[];
};

export const getTkLoanDetailsInformation = ({
  mortgageDetails,
  i18n,
  labels,
  compileYearsAndMonthsMessage,
  loanDetailsOrder,
}: LoanOptions) => {
  if (!mortgageDetails) {
    return [];
  }
  const { outstandingAmount, principalAmount, interestRate, interestMargin } = mortgageDetails;
  const formatPeriod = ({ years = 0, months = 0 }: LoanPeriod) =>
    compileYearsAndMonthsMessage(labels.tkYearsAndMonthsMessageLabel, {
      years: String(years),
      months: String(months),
    });
  return rowsInOrder(
    {
      productName: { term: labels.tkLoanLabel, detail: mortgageDetails.productName },
      loanNumber: { term: labels.tkLoanNumberLabel, detail: mortgageDetails.loanNumber },
      outstandingAmount: {
        term: labels.tkOutstandingAmountLabel,
        detail: formatMoney(i18n, outstandingAmount),
      },
      principalAmount: {
        term: labels.tkPrincipalAmountLabel,
        detail: formatMoney(i18n, principalAmount),
      },
      interestRate: {
        term: labels.tkInterestRateLabel,
        detail: i18n.formatPercentage(interestRate),
      },
      interestMargin: {
        term: labels.tkInterestMarginDetailsLabel,
        detail: i18n.formatPercentage(interestMargin),
      },
      originalPeriod: mortgageDetails.originalPeriod && {
        term: labels.tkOriginalPeriodLabel,
        detail: formatPeriod(mortgageDetails.originalPeriod),
      },
      remainingPeriod: mortgageDetails.remainingPeriod && {
        term: labels.tkRemainingPeriodLabel,
        detail: formatPeriod(mortgageDetails.remainingPeriod),
      },
    },
    loanDetailsOrder,
  );
};

type InstalmentOptions = {
  mortgageinstalmentDetails?: readonly MortgageInstalment[];
  i18n: I18n;
  labels: MortgageDetailsLabels;
  instalmentDetailsOrder?: readonly string[];
};

/** Interest margin and discount are part of other figures, and are shown only where asked for. */
const defaultInstalmentOrder = [
  'endDate',
  'fundingPrincipalAmountOutstanding',
  'principalRepayment',
  'interest',
  'taxDeductibles',
  'payment',
  'loanPrincipalAmountOutstanding',
];

export const getNextMortgageInstalmentsDetailsInformation = ({
  mortgageinstalmentDetails,
  i18n,
  labels,
  instalmentDetailsOrder = defaultInstalmentOrder,
}: InstalmentOptions) => {
  const instalment = findNextInstalment(mortgageinstalmentDetails ?? [], ({ endDate }) => endDate);
  if (!instalment) {
    return [];
  }
  const amountTerms = {
    payment: labels.tkInstalmentPaymentLabel,
    principalRepayment: labels.tkInstalmentPrincipalRepaymentLabel,
    interest: labels.tkInstalmentInterestLabel,
    interestMargin: labels.tkInstalmentInterestMarginInstalmentLabel,
    fundingPrincipalAmountOutstanding: labels.tkFundingPrincipalAmountOutstanding,
    loanPrincipalAmountOutstanding: labels.tkInstalmentLoanPrincipalAmountOutstandingLabel,
    discount: labels.tkInstalmentDiscountLabel,
    taxDeductibles: labels.tkTaxDeductiblesLabel,
  };
  const amountRows = Object.entries(amountTerms).map(([key, term]) => [
    key,
    { term, detail: formatMoney(i18n, instalment[key as keyof typeof amountTerms]) },
  ]);
  return rowsInOrder(
    {
      endDate: {
        term: labels.tkInstalmentPaymentDateLabel,
        detail: i18n.formatShortDate(instalment.endDate),
      },
      ...Object.fromEntries(amountRows),
    },
    instalmentDetailsOrder,
  );
};
