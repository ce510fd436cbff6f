import type { SbabLoanDetails } from '~/api/types/mortgageLoans';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { rowsInOrder } from './rowsInOrder';

/** Everybody may know somebody's birthday, but not the rest of their personal number. */
const maskPersonalNumber = (personalNumber = '') => personalNumber.replace(/\d{4}$/, '****');

type Options = {
  sbabLoanDetails?: SbabLoanDetails;
  i18n: I18n;
  labels: MortgageDetailsLabels;
  loanDetailsOrder?: readonly string[];
};

export const getSbabLoanDetailsInformation = ({
  sbabLoanDetails: loan,
  i18n,
  labels,
  loanDetailsOrder,
}: Options) =>
  loan
    ? rowsInOrder(
        {
          accountNumber: { term: labels.sbabAccountNumberLabel, detail: loan.accountNumber },
          accountName: { term: labels.sbabAccountNameLabel, detail: loan.accountName },
          fixedInterestRatePeriod: {
            term: labels.sbabFixedInterestRatePeriodLabel,
            detail: i18n.formatNumber({ value: loan.fixedInterestRatePeriod }),
          },
          interestRateChangeDate: {
            term: labels.sbabInterestRateChangeDateLabel,
            detail: i18n.formatShortDate(loan.interestRateChangeDate),
          },
          currentInterestRate: {
            term: labels.sbabCurrentInterestRateLabel,
            detail: i18n.formatPercentage(loan.currentInterestRate),
          },
          currentDebt: {
            term: labels.sbabCurrentDebtLabel,
            detail: formatMoney(i18n, loan.currentDebt),
          },
          originalDebt: {
            term: labels.sbabOriginalDebtLabel,
            detail: formatMoney(i18n, loan.originalDebt),
          },
          amortizationAmount: {
            term: labels.sbabAmortizationAmountLabel,
            detail: formatMoney(i18n, loan.amortizationAmount),
          },
          apartmentShare: { term: labels.sbabApartmentShareLabel, detail: loan.apartmentShare },
          debitorSsn: {
            term: labels.sbabDebitorSsnLabel,
            detail: maskPersonalNumber(loan.debitorSsn),
          },
          codebitorSsns: (loan.codebitorSsns ?? []).map((personalNumber) => ({
            term: labels.sbabCodebitorSsnsLabel,
            detail: maskPersonalNumber(personalNumber),
          })),
        },
        loanDetailsOrder,
      )
    : [];
