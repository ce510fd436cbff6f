import { getBankDay } from '~/api/queries/payments/bankClock';
import type { DateString } from '~/api/types/dates';
import type { PaymentItemSource } from '~/api/types/enums';
import type { CreateForeignTransferPayload } from '~/api/types/foreignTransfers';
import type { CreateGiroPaymentRequest, CreateMoneyTransferRequest } from '~/api/types/payments';
import { toDateTimeString } from '~/base/helpers/dates';
import { MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B } from '~/mocks/stubs/agreements/mockAgreements';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { findAccountOfNumber, getAccount } from './accounts';
import { book } from './bookings';
import { removeEInvoice } from './eInvoices';
import { planPayment } from './futurePayments';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import type { Movement } from './movements';
import { findCreditorName } from './receivers';
import { getForeignCharge, toAccountCurrency } from './toAccountCurrency';
import { createWaitingPayments, getNoMoneyText } from './waitingPayments';

export type OrderedPayment =
  | { readonly transfer: CreateMoneyTransferRequest }
  | { readonly slip: CreateGiroPaymentRequest }
  | { readonly abroad: CreateForeignTransferPayload };

/** A payment that the customer has made out, and not yet signed. */
export type WaitingPayment = OrderedPayment & {
  readonly key: string;
  readonly agreementCombinedKey: string;
  /** Of what isn't simply made out: a scanned bill, or a payment that came back. */
  readonly source?: typeof PaymentItemSource.SCAN_PAY | typeof PaymentItemSource.REJECTED_PAYMENT;
  /** Why the bank didn't carry it out when the customer had signed. */
  refusal?: string;
  /** One of two persons has signed. */
  isHalfSigned?: boolean;
};

const noAddress = ['', ''] as const;

type NewPayment = OrderedPayment & Pick<WaitingPayment, 'source' | 'refusal'>;

const wait = (payment: NewPayment, key: string): WaitingPayment => ({
  ...payment,
  key,
  agreementCombinedKey: getAccount(getRequest(payment).accountCombinedKey).agreementCombinedKey,
});

/** The latest comes last. */
export const getOutbox = keep((): WaitingPayment[] =>
  createWaitingPayments().map((payment, index) => wait(payment, `outbox-${index + 1}`)),
);

const getSigned = keep((): Set<string> => new Set());

/** A transfer abroad as the others are written, with the amount that it takes from the account. */
const readAbroad = ({
  foreignTransfer,
  action,
  acceptDuplicate,
}: CreateForeignTransferPayload) => ({
  ...foreignTransfer,
  action,
  acceptDuplicate,
  accountCombinedKey: foreignTransfer.debitor ?? '',
  amount: getForeignCharge(foreignTransfer).value,
  transactionNoteSender: foreignTransfer.ownText,
});

export const getRequest = (payment: OrderedPayment) => {
  if ('abroad' in payment) {
    return readAbroad(payment.abroad);
  }
  return 'transfer' in payment ? payment.transfer : payment.slip;
};

/** As the customer has written it, and in their own money. The fees of banks abroad come on top. */
export const getAmounts = (payment: OrderedPayment) => {
  const { currency } = getDemoCustomer();
  if ('abroad' in payment) {
    const { foreignTransfer } = payment.abroad;
    const { amount: written = 0, currencyCode = currency } = foreignTransfer;
    return {
      originalAmount: { amount: amount(written), currencyCode },
      nativeAmount: money(toAccountCurrency(foreignTransfer).value, currency),
    };
  }
  const total = money(getRequest(payment).amount, currency);
  return { originalAmount: total, nativeAmount: total };
};

export const getPaymentDay = (payment: OrderedPayment): DateString => {
  if ('abroad' in payment) {
    return payment.abroad.foreignTransfer.transferDate ?? toDateTimeString(Date.now());
  }
  return 'transfer' in payment ? payment.transfer.transferDate : payment.slip.paymentDate;
};

/** What the bank knows the receiver by. */
const getReceiver = (payment: OrderedPayment) => {
  if ('abroad' in payment) {
    return payment.abroad.foreignTransfer.recipient?.accountNumber;
  }
  return 'transfer' in payment ? payment.transfer.creditAccount : payment.slip.giroData;
};

/** An account abroad has no clearing number. */
export const getCreditAccount = (payment: Exclude<OrderedPayment, { slip: unknown }>) =>
  'transfer' in payment
    ? payment.transfer.creditAccount
    : {
        accountNumber: payment.abroad.foreignTransfer.recipient?.accountNumber ?? '',
        clearingNumber: '',
      };

const findOwnAccount = ({ creditAccount }: CreateMoneyTransferRequest) =>
  findAccountOfNumber(creditAccount);

export const isBetweenOwnAccounts = (payment: OrderedPayment) =>
  'transfer' in payment && findOwnAccount(payment.transfer) !== undefined;

/** What the bank takes for the same payment, made again. */
const describe = (payment: OrderedPayment) => {
  const { accountCombinedKey, amount } = getRequest(payment);
  return JSON.stringify([accountCombinedKey, amount, getPaymentDay(payment), getReceiver(payment)]);
};

export const isSignedAlready = (payment: OrderedPayment) => getSigned().has(describe(payment));

export const takeFromOutbox = (key: string | undefined) => {
  const outbox = getOutbox();
  const index = outbox.findIndex((payment) => payment.key === key);
  return index < 0 ? undefined : outbox.splice(index, 1)[0];
};

const findPaymentOfEInvoice = (eInvoiceId: string | undefined) =>
  getOutbox().find(
    (payment) => eInvoiceId && getRequest(payment).externalReferences?.eFaktura === eInvoiceId,
  );

/**
 * Takes the place of the payment that the customer has opened from the outbox, and of one that they have
 * made out for the same e-invoice and not signed.
 */
export const putIntoOutbox = (payment: OrderedPayment): WaitingPayment => {
  const { outboxCombinedKey, externalReferences } = getRequest(payment);
  takeFromOutbox(outboxCombinedKey);
  takeFromOutbox(findPaymentOfEInvoice(externalReferences?.eFaktura)?.key);
  const waiting = wait(payment, `outbox-${Date.now()}-${getOutbox().length}`);
  getOutbox().push(waiting);
  return waiting;
};

const toMovement = (payment: OrderedPayment): Movement => {
  const { amount, transactionNoteSender, receiverName, externalReferences } = getRequest(payment);
  const value = -amount;
  if ('abroad' in payment) {
    const { foreignTransfer: transfer } = payment.abroad;
    const text = transactionNoteSender || (transfer.recipient?.name ?? '');
    return { text, value, way: { kind: 'abroad', transfer } };
  }
  if ('slip' in payment) {
    const { giroData } = payment.slip;
    const { giroNumber } = giroData;
    const creditor = receiverName || findCreditorName(giroNumber) || giroNumber;
    return {
      text: transactionNoteSender || creditor,
      value,
      way: { kind: 'slip', creditor, giroData, request: payment.slip },
      externalReferences,
    };
  }
  const { transfer: request } = payment;
  const { creditAccount, transactionNoteReceiver: message } = request;
  const name =
    findOwnAccount(request)?.accountName ?? (receiverName || creditAccount.accountNumber);
  const to = { ...creditAccount, name, addressLines: noAddress };
  return {
    text: transactionNoteSender || name,
    value,
    way: { kind: 'transfer', to, message, request },
  };
};

/** The customer has signed: the money moves, today or on the day that they have chosen. */
export const carryOut = (key: string) => {
  const payment = takeFromOutbox(key);
  if (!payment) {
    return;
  }
  getSigned().add(describe(payment));
  removeEInvoice(getRequest(payment).externalReferences?.eFaktura);
  const { accountCombinedKey, amount } = getRequest(payment);
  const day = getPaymentDay(payment);
  if (day > getBankDay()) {
    planPayment(accountCombinedKey, day, toMovement(payment));
    return;
  }
  book(accountCombinedKey, toMovement(payment));
  const ownAccount = 'transfer' in payment && findOwnAccount(payment.transfer);
  if (ownAccount) {
    const { accountName, accountNumber, clearingNumber } = getAccount(accountCombinedKey);
    const from = { name: accountName, accountNumber, clearingNumber, addressLines: noAddress };
    const text = payment.transfer.transactionNoteReceiver || accountName;
    book(ownAccount.accountCombinedKey, { text, value: amount, way: { kind: 'income', from } });
  }
};

/** The same for one of several payments. What can't be carried out goes on waiting. */
export const approve = (payment: WaitingPayment) => {
  const { accountCombinedKey, amount } = getRequest(payment);
  const { balanceDisposable } = getAccount(accountCombinedKey).accountBalance;
  payment.refusal = amount > balanceDisposable.decimalValue ? getNoMoneyText() : undefined;
  if (payment.refusal) {
    return;
  }
  if (payment.agreementCombinedKey === MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B) {
    payment.isHalfSigned = true;
  } else {
    carryOut(payment.key);
  }
};
