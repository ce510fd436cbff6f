import type { FuturePayment } from '~/api/types/futurePayments';
import type { LoanAccountDetails } from '~/api/types/loans';
import type { TarnTransaction, TransactionReservation } from '~/api/types/transactions';
import type { AccountTransactionType } from './AccountTransactionType';

type Type = typeof AccountTransactionType;

/** What every row shows, written for the customer's language. */
export interface ActivityTexts {
  readonly listItemKey: string;
  readonly textFormatted: string;
  readonly dateFormatted: string;
  readonly amountFormatted: string;
  readonly accessibilityLabelFormatted: string;
}

export interface TransactionListItem
  extends ActivityTexts,
    Pick<
      TarnTransaction,
      | 'transactionCombinedKey'
      | 'isReconciled'
      | 'isCombinedPosting'
      | 'combinedPostingIdentifier'
      | 'customizedText'
      | 'transactionText'
      | 'bookingDate'
    > {
  readonly type: Type['STANDARD'];
  readonly balanceFormatted: string;
  readonly incoming: boolean;
  readonly iconUrl: string;
}

export interface ReservationListItem extends ActivityTexts, TransactionReservation {
  readonly type: Type['RESERVATION'];
  readonly balanceFormatted: string;
  readonly incoming: false;
  readonly isCombinedPosting: false;
}

export interface LoanRepaymentListItem extends ActivityTexts, LoanAccountDetails {
  readonly type: Type['LOAN_NEXT_REPAYMENT'];
  readonly balanceFormatted: string;
}

export interface CombinedPostingListItem extends ActivityTexts {
  readonly type: Type['STANDARD_COMBINED_POST'];
  readonly incoming: boolean;
  readonly transactionCombinedKey?: string;
  readonly transactionText: string;
  readonly customizedText: '';
  readonly bookingDate: string;
}

export interface FuturePaymentListItem
  extends ActivityTexts,
    Pick<
      FuturePayment,
      | 'futurePaymentCombinedKey'
      | 'permissions'
      | 'paymentType'
      | 'scheduledPaymentType'
      | 'isCombinedPosting'
      | 'externalReferences'
    > {
  readonly type: Type['FUTURE'];
  /** Empty when the bank states none. */
  readonly balanceFormatted: string;
  readonly incoming: boolean;
  readonly iconUrl: string;
  readonly paymentTypeLabelFormatted?: string;
  readonly hasEInvoiceSupport: boolean;
  readonly showContextMenu: boolean;
  /** The day that the payment is listed under. */
  readonly bookingDate: string;
}

export interface CombinedFuturePaymentListItem extends ActivityTexts {
  readonly type: Type['FUTURE_COMBINED_PAYMENT'];
  readonly incoming: boolean;
  readonly futurePaymentCombinedKey?: string;
}

/** A transaction at another bank. */
export interface TinkTransactionListItem extends ActivityTexts {
  readonly type: Type['TINK'];
  readonly transactionCombinedKey: string;
  readonly incoming: boolean;
}

export type AccountActivityItem =
  | TransactionListItem
  | ReservationListItem
  | LoanRepaymentListItem
  | CombinedPostingListItem
  | FuturePaymentListItem
  | CombinedFuturePaymentListItem
  | TinkTransactionListItem;

export interface AccountListSection<Item = AccountActivityItem> {
  readonly type: AccountTransactionType;
  readonly sectionTitle?: string;
  readonly data: readonly Item[];
  /** "YYYY-MM"; only sections of one month have it. */
  readonly sectionDateSortkey?: string;
}
