import type { TarnAccount } from '~/api/types/accounts';
import type {
  FutureAvtaleGiroPayment,
  FutureGiroPayment,
  FutureMoneyTransfer,
} from '~/api/types/futurePayments';
import type { DateValue } from '~/base/helpers/dates';
import type { RecurringTransferRecipient } from '~/ui/scenes/payment-agreements/shared/RecurringTransferRecipient';
import { getOriginalAmount } from '../shared/getOriginalAmount';

type CommonFormValues = {
  amount: number;
  /** Absent while the customer has not chosen another one for an account that can't pay any more. */
  fromAccount?: TarnAccount;
  transactionNoteSender?: string;
};

export type AvtaleGiroFormValues = CommonFormValues & { transferDate: DateValue };

export type GiroPaymentFormValues = CommonFormValues & {
  paymentDate: DateValue;
  giroNumber?: string;
  kid?: string;
  transactionNoteReceiver?: string;
};

export type MoneyTransferFormValues = {
  amount: number;
  sender?: TarnAccount;
  recipient?: RecurringTransferRecipient;
  transferDate: DateValue;
  transactionNoteSender?: string;
  transactionNoteReceiver?: string;
};

type Accounts = readonly TarnAccount[];

const getCommonValues = (
  payment: FutureAvtaleGiroPayment | FutureGiroPayment | FutureMoneyTransfer,
  accounts: Accounts,
) => ({
  amount: Math.abs(getOriginalAmount(payment).amount?.decimalValue ?? 0),
  fromAccount: accounts.find(
    ({ accountCombinedKey }) => accountCombinedKey === payment.accountCombinedKey,
  ),
});

export const toAvtaleGiroFormValues = (
  payment: FutureAvtaleGiroPayment,
  accounts: Accounts,
): AvtaleGiroFormValues => ({
  ...getCommonValues(payment, accounts),
  transferDate: payment.paymentDate,
  transactionNoteSender: payment.transactionNoteSender,
});

/** An invoice says itself who is paid, and for what. */
export const toGiroPaymentFormValues = (
  payment: FutureGiroPayment,
  accounts: Accounts,
  isEFakturaPayment: boolean,
): GiroPaymentFormValues => {
  const { paymentDate, transactionNoteSender, giroData } = payment;
  const { giroNumber, kid, advisText } = giroData;
  return {
    ...getCommonValues(payment, accounts),
    paymentDate,
    ...(!isEFakturaPayment && {
      giroNumber,
      kid,
      transactionNoteReceiver: advisText,
      transactionNoteSender,
    }),
  };
};

export const toMoneyTransferFormValues = (
  transfer: FutureMoneyTransfer,
  accounts: Accounts,
  recipient: RecurringTransferRecipient | undefined,
): MoneyTransferFormValues => {
  const { amount, fromAccount: sender } = getCommonValues(transfer, accounts);
  const { transferDate, transactionNoteSender, transactionNoteReceiver } = transfer;
  return {
    amount,
    sender,
    recipient,
    transferDate,
    transactionNoteSender,
    transactionNoteReceiver,
  };
};
