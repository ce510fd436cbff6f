import type { LoanAccountDetails } from '~/api/types/loans';
import type { TarnTransaction, TransactionReservation } from '~/api/types/transactions';
import type { I18n } from '~/content/formatting/i18n';
import type {
  AccountListSection,
  LoanRepaymentListItem,
  ReservationListItem,
  TransactionListItem,
} from './AccountListSection';
import { AccountTransactionType } from './AccountTransactionType';
import {
  formatSectionDate,
  groupTransactionByYearMonth,
  sortSectionEntriesByDate,
  sortTransactions,
} from './monthSections';
import {
  createCombinedPostingItem,
  createLoanRepaymentItem,
  createReservationItem,
  createTransactionItem,
} from './transactionItems';
import { useActivityFormats } from './useActivityFormats';
import { useItemFormatter } from './useItemFormatter';

/** For one posting of a booking that stands for several. */
export const useTarnCombinedTransactionItemFormatter = () =>
  useItemFormatter(createCombinedPostingItem);

const fromPairToTransactionSection = (
  [month, transactions]: [string, TarnTransaction[]],
  formatItem: (transaction: TarnTransaction) => TransactionListItem,
  getDateParts: I18n['getDateParts'],
): AccountListSection<TransactionListItem> => ({
  type: AccountTransactionType.STANDARD,
  sectionTitle: formatSectionDate(month, getDateParts),
  data: transactions.toSorted(sortTransactions).map(formatItem),
  sectionDateSortkey: month,
});

/** A section for each month with bookings, the newest first. */
export const useConvertTarnTransactionsToSectionList = (
  transactions: readonly TarnTransaction[],
): AccountListSection<TransactionListItem>[] => {
  const { i18n } = useActivityFormats();
  const formatItem = useItemFormatter(createTransactionItem);
  return Object.entries(groupTransactionByYearMonth(transactions))
    .toSorted(sortSectionEntriesByDate)
    .map((month) => fromPairToTransactionSection(month, formatItem, i18n.getDateParts));
};

export const useConvertTransactionReservationsToSection = (
  reservations: readonly TransactionReservation[],
): AccountListSection<ReservationListItem> => {
  const { labels } = useActivityFormats();
  const formatItem = useItemFormatter(createReservationItem);
  return {
    type: AccountTransactionType.RESERVATION,
    sectionTitle: labels.reservationsSectionTitle,
    data: reservations.map(formatItem),
  };
};

export const useConvertNextLoanPaymentToSection = (
  loan: LoanAccountDetails | undefined,
): AccountListSection<LoanRepaymentListItem> => {
  const formatItem = useItemFormatter(createLoanRepaymentItem);
  return {
    type: AccountTransactionType.LOAN_NEXT_REPAYMENT,
    data: loan ? [formatItem(loan)] : [],
  };
};
