import type { DateTimeString } from '~/api/types/dates';
import type { DecimalDescription } from '~/api/types/money';
import type { BrfLoanDetails, BrfPaymentPlanItem } from '~/api/types/mortgageLoans';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import { findNextInstalment } from './findNextInstalment';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { rowsInOrder } from './rowsInOrder';

const createDateRow =
  ({ formatShortDate }: I18n) =>
  (term: string, date: DateTimeString | undefined) =>
    date ? { term, detail: formatShortDate(date) } : undefined;

type LoanOptions = {
  BRFLoanDetails?: BrfLoanDetails;
  i18n: I18n;
  labels: MortgageDetailsLabels;
  loanDetailsOrder?: readonly string[];
};

export const getBRFLoanDetailsInformation = ({
  BRFLoanDetails: loan,
  i18n,
  labels,
  loanDetailsOrder,
}: LoanOptions) => {
  if (!loan) {
    return [];
  }
  const dateRow = createDateRow(i18n);
  return rowsInOrder(
    {
      loanNumber: { term: labels.brfLoanNumberLabel, detail: loan.loanNumber },
      referenceNumber: { term: labels.brfReferenceLabel, detail: loan.referenceNumber },
      type: {
        term: labels.brfLoanTypeLabel,
        detail: getLabelMapping(labels.brfLoanTypes, loan.type),
      },
      outstandingDebt: loan.outstandingDebt && {
        term: labels.brfOutstandingDebtLabel,
        detail: formatMoney(i18n, loan.outstandingDebt),
      },
      created: dateRow(labels.brfCreatedDateLabel, loan.created),
      expirationDate: dateRow(labels.brfExpirationDateLabel, loan.expirationDate),
      interestRate: loan.interestRate && {
        term: labels.brfInterestRateLabel,
        detail: i18n.formatPercentage(loan.interestRate),
      },
      interestStatus: loan.interestStatus
        ? {
            term: labels.brfInterestStatusLabel,
            detail: getLabelMapping(labels.brfInterestStatus, loan.interestStatus),
          }
        : undefined,
      refinancingDate: dateRow(labels.brfRefinancingDateLabel, loan.refinancingDate),
      lastUpdated: dateRow(labels.brfLastUpdatedDateLabel, loan.lastUpdated),
    },
    loanDetailsOrder,
  );
};

type InstallmentOptions = {
  BRFLoanInstallments?: readonly BrfPaymentPlanItem[];
  /** Of the loan: the lender's plan has bare amounts. */
  currency: string;
  i18n: I18n;
  labels: MortgageDetailsLabels;
  loanDetailsOrder?: readonly string[];
};

export const getNextBRFLoanInstallmentInformation = ({
  BRFLoanInstallments,
  currency,
  i18n,
  labels,
  loanDetailsOrder,
}: InstallmentOptions) => {
  const installment = findNextInstalment(BRFLoanInstallments ?? [], ({ toDate }) => toDate);
  if (!installment) {
    return [];
  }
  const dateRow = createDateRow(i18n);
  const amountRow = (term: string, amount: DecimalDescription | undefined) =>
    amount ? { term, detail: formatMoney(i18n, { amount, currencyCode: currency }) } : undefined;
  return rowsInOrder(
    {
      fromDate: dateRow(labels.brfInstallmentFromDateLabel, installment.fromDate),
      toDate: dateRow(labels.brfInstallmentToDateLabel, installment.toDate),
      interest: amountRow(labels.brfInstallmentInterestAmountLabel, installment.interest),
      contribution: amountRow(labels.brfInstallmentContributionsLabel, installment.contribution),
      nextPayment: amountRow(labels.brfInstallmentNextPaymentLabel, installment.nextPayment),
      outstandingDebt: amountRow(
        labels.brfInstallmentOutstandingDebtLabel,
        installment.outstandingDebt,
      ),
    },
    loanDetailsOrder,
  );
};
