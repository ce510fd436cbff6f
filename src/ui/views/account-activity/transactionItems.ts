import type { LoanAccountDetails } from '~/api/types/loans';
import type {
  CombinedPosting,
  TarnTransaction,
  TransactionReservation,
} from '~/api/types/transactions';
import { toLocalDay } from '~/base/helpers/dates';
import { getTransactionLogoUrl, MerchantLogoSize } from '~/ui/views/logos/logoUrls';
import type {
  CombinedPostingListItem,
  LoanRepaymentListItem,
  ReservationListItem,
  TransactionListItem,
} from './AccountListSection';
import { AccountTransactionType } from './AccountTransactionType';
import { getTransactionItemAccessibilityLabel } from './getTransactionItemAccessibilityLabel';
import { isIncoming } from './isIncoming';
import type { ActivityFormats } from './useActivityFormats';

const NO_VALUE = '-';

export const getTransactionAmount = ({ transactionAmount }: TarnTransaction) => transactionAmount;

export const createTransactionItem = (
  transaction: TarnTransaction,
  { i18n, texts, logoTemplate }: ActivityFormats,
): TransactionListItem => {
  const { customizedText, individualText, statementText, bookingDate } = transaction;
  const amount = getTransactionAmount(transaction);
  return {
    type: AccountTransactionType.STANDARD,
    listItemKey: transaction.transactionCombinedKey,
    ...texts(customizedText || individualText || statementText || '', bookingDate, amount),
    balanceFormatted: i18n.formatCurrency(transaction.balance?.decimalValue, amount?.currencyCode),
    incoming: isIncoming(amount),
    iconUrl: getTransactionLogoUrl(logoTemplate, transaction, MerchantLogoSize.Large),
    transactionCombinedKey: transaction.transactionCombinedKey,
    isReconciled: transaction.isReconciled,
    isCombinedPosting: transaction.isCombinedPosting,
    combinedPostingIdentifier: transaction.combinedPostingIdentifier,
    customizedText,
    transactionText: transaction.transactionText,
    bookingDate,
  };
};

export const createReservationItem = (
  reservation: TransactionReservation,
  { money, texts }: ActivityFormats,
): ReservationListItem => ({
  type: AccountTransactionType.RESERVATION,
  listItemKey: reservation.reservationCombinedKey,
  ...texts(reservation.paymentText, toLocalDay(reservation.creationDate), reservation.nativeAmount),
  balanceFormatted: money(reservation.accountBalance),
  incoming: false,
  isCombinedPosting: false,
  ...reservation,
});

export const createLoanRepaymentItem = (
  loan: LoanAccountDetails,
  { i18n, labels, money }: ActivityFormats,
): LoanRepaymentListItem => {
  const { nextRepayment, paymentBankAccountNumber, loanInformation } = loan;
  const { accountNumber, clearingNumber } = paymentBankAccountNumber ?? {};
  const amount = nextRepayment?.amountToPay;
  const shortDate = nextRepayment?.dueDate ? i18n.formatShortDate(nextRepayment.dueDate) : NO_VALUE;
  return {
    type: AccountTransactionType.LOAN_NEXT_REPAYMENT,
    listItemKey: loanInformation.expirationDate ?? loan.accountCombinedKey,
    textFormatted:
      accountNumber && clearingNumber
        ? i18n.formatAccountAndClearingNumber(accountNumber, clearingNumber)
        : labels.loanNextPaymentLabel,
    dateFormatted: shortDate,
    amountFormatted: amount ? money(amount) : NO_VALUE,
    balanceFormatted: loanInformation.amountToPay ? money(loanInformation.amountToPay) : NO_VALUE,
    accessibilityLabelFormatted: amount
      ? getTransactionItemAccessibilityLabel({
          text: labels.futurePaymentsSectionHeader,
          money: amount,
          shortDate,
          labels,
          i18n,
        })
      : '',
    ...loan,
  };
};

export const createCombinedPostingItem = (
  posting: CombinedPosting,
  { texts }: ActivityFormats,
): CombinedPostingListItem => {
  const { transactionText, individualText, statementText, bookingDate, postingAmount } = posting;
  const text = transactionText || individualText || statementText || '';
  return {
    type: AccountTransactionType.STANDARD_COMBINED_POST,
    listItemKey: posting.transactionCombinedKey ?? text,
    ...texts(text, bookingDate, postingAmount),
    incoming: isIncoming(postingAmount),
    transactionCombinedKey: posting.transactionCombinedKey,
    transactionText,
    customizedText: '',
    bookingDate,
  };
};
