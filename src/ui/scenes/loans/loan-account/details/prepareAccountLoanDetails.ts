/*
 * Turns a loan's details into the rows of the details scene. Each value passes through `addIf`,
 * which hands it to a callback that pairs a label with a readable text, so the callbacks need no
 * null checks of their own. Loan type and frequency go through label mappings, money and dates
 * through `i18n`. The instalment comes from the next repayment, which may be absent, and the rest
 * from the loan information.
 */
import type { LoanAccountDetails } from '~/api/types/loans';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';

export type AccountLoanDetailsLabels = Readonly<
  Record<
    | 'accountAndClearingNumberLabel'
    | 'detailsSectionTitle'
    | 'loanTypeHeader'
    | 'remainingDebt'
    | 'instalment'
    | 'frequencyHeader'
    | 'expirationDate',
    string
  >
> & {
  /**
   * Optional, unlike the plain labels above: `getLabelMapping` is handed undefined if the content
   * has no mapping.
   */
  readonly loanType?: readonly LabelMapping[];
  readonly frequency?: readonly LabelMapping[];
};

/** What the bank tells of a loan; what it doesn't tell has no row. */
export const prepareAccountLoanDetails = (
  { loanInformation, nextRepayment }: LoanAccountDetails,
  labels: AccountLoanDetailsLabels,
  i18n: I18n,
) =>
  detailsBuilder()
    .addIf(loanInformation.loanType, (loanType) => ({
      term: labels.loanTypeHeader,
      detail: getLabelMapping(labels.loanType, loanType),
    }))
    .addIf(loanInformation.remainingDebt, (money) => ({
      term: labels.remainingDebt,
      detail: formatMoney(i18n, money),
    }))
    .addIf(nextRepayment?.amountToPay, (money) => ({
      term: labels.instalment,
      detail: formatMoney(i18n, money),
    }))
    .addIf(loanInformation.frequency, (frequency) => ({
      term: labels.frequencyHeader,
      detail: getLabelMapping(labels.frequency, frequency),
    }))
    .addIf(loanInformation.expirationDate, (date) => ({
      term: labels.expirationDate,
      detail: i18n.formatShortDate(date),
    }))
    .details();
