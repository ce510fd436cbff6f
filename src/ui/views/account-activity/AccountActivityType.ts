import type { TinkTransaction } from '~/api/types/tink';

/** What the details screen can show. */
export const AccountActivityType = {
  FUTURE_PAYMENT: 'FuturePayment',
  TARN_TRANSACTION: 'TarnTransaction',
  TINK_TRANSACTION: 'TinkTransaction',
  TRANSACTION_RESERVATION: 'TransactionReservation',
} as const;
export type AccountActivityType = (typeof AccountActivityType)[keyof typeof AccountActivityType];

export type AccountActivity =
  | {
      readonly type: typeof AccountActivityType.FUTURE_PAYMENT;
      readonly futurePaymentCombinedKey: string;
    }
  | {
      readonly type: typeof AccountActivityType.TARN_TRANSACTION;
      readonly transactionCombinedKey: string;
    }
  | {
      readonly type: typeof AccountActivityType.TINK_TRANSACTION;
      readonly transaction: TinkTransaction;
    }
  | {
      readonly type: typeof AccountActivityType.TRANSACTION_RESERVATION;
      readonly reservationCombinedKey: string;
    };

/** What the details screen is opened with. */
export type AccountActivityDetailsPayload = {
  readonly accountCombinedKey: string;
  readonly activity: AccountActivity;
  readonly isPartOfCombinedPosting?: boolean;
};
