import type { AccountListSection } from '~/ui/views/account-activity/AccountListSection';

type Sections = {
  showFuturePayments: boolean;
  hasTransactionReservations: boolean;
  isLoanAccount: boolean;
  nextLoanPaymentSection: AccountListSection;
  futurePaymentsSection: AccountListSection;
  /** Tells customers who can't see it that the past begins. */
  accessibilitySectionHeader: AccountListSection;
  transactionReservationsSection: AccountListSection;
  /** The months. */
  transactionSections: readonly AccountListSection[];
};

/** What lies ahead, then what is reserved, then the past. */
export const constructAccountListSections = ({
  showFuturePayments,
  hasTransactionReservations,
  isLoanAccount,
  nextLoanPaymentSection,
  futurePaymentsSection,
  accessibilitySectionHeader,
  transactionReservationsSection,
  transactionSections,
}: Sections): AccountListSection[] => {
  if (showFuturePayments && isLoanAccount) {
    return [nextLoanPaymentSection, accessibilitySectionHeader, ...transactionSections];
  }
  return [
    ...(showFuturePayments ? [futurePaymentsSection, accessibilitySectionHeader] : []),
    ...(hasTransactionReservations ? [transactionReservationsSection] : []),
    ...transactionSections,
  ];
};
