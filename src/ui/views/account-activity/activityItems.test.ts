import { Country } from '~/api/types/Country';
import {
  type FuturePayment,
  FuturePaymentPermissions,
  FuturePaymentType,
} from '~/api/types/futurePayments';
import { Locale } from '~/api/types/Locale';
import type { LoanAccountDetails } from '~/api/types/loans';
import type {
  CombinedPosting,
  TarnTransaction,
  TransactionReservation,
} from '~/api/types/transactions';
import { i18n } from '~/content/formatting/i18n';
import { createCombinedFuturePaymentItem, createFuturePaymentItem } from './futurePaymentItems';
import {
  createCombinedPostingItem,
  createLoanRepaymentItem,
  createReservationItem,
  createTransactionItem,
} from './transactionItems';
import { type ActivityLabels, createActivityFormats } from './useActivityFormats';

const labels = new Proxy({} as ActivityLabels, {
  get: (_target, key: string) =>
    key.replace(
      /^accessibilityLabelTransactionItem.*/,
      (label) => `${label.slice(33)} {{text}} {{date}} {{amount}}`,
    ),
});
const createFormats = (country: Country = Country.DK) =>
  createActivityFormats(i18n(country, Locale.DA_DK), labels, '');
const formats = createFormats();

const money = (decimalValue: number, currencyCode = 'DKK') => ({
  amount: { decimalValue, integerValue: decimalValue * 100, noOfDecimals: 2 },
  currencyCode,
});

const transaction = {
  transactionCombinedKey: 'a',
  bookingDate: '2024-03-31',
  transactionAmount: money(-100, 'EUR'),
  balance: money(2500).amount,
  customizedText: '',
  individualText: 'Rent',
  statementText: 'TRANSFER 7',
  transactionText: 'Transfer',
} as TarnTransaction;

test('a booked transaction is written in its own currency, with the text closest to the customer', () => {
  expect(createTransactionItem(transaction, formats)).toMatchObject({
    textFormatted: 'Rent',
    dateFormatted: '31.03.2024',
    amountFormatted: '-100,00',
    balanceFormatted: '2.500,00',
    incoming: false,
    accessibilityLabelFormatted: 'Outgoing Rent 31.03.2024 -100,00 EUR',
  });
});

test.each([
  [-1, false],
  [0, false],
  [0.01, true],
])('an amount of %d is incoming: %s', (value, incoming) => {
  const row = createTransactionItem({ ...transaction, transactionAmount: money(value) }, formats);
  expect(row.incoming).toBe(incoming);
  expect(row.accessibilityLabelFormatted.startsWith('Incoming')).toBe(incoming);
});

test('a reservation is never shown as incoming', () => {
  const reservation = {
    reservationCombinedKey: 'r',
    creationDate: '2024-03-01',
    nativeAmount: money(5),
    accountBalance: money(10),
    paymentText: 'Hotel',
  } as TransactionReservation;
  expect(createReservationItem(reservation, formats)).toMatchObject({
    listItemKey: 'r',
    incoming: false,
    amountFormatted: '5,00',
    balanceFormatted: '10,00',
  });
});

test('a loan without a next repayment still shows what is to be paid', () => {
  const loan = {
    accountCombinedKey: 'loan',
    paymentBankAccountNumber: { accountNumber: '1' },
    loanInformation: { amountToPay: money(900) },
  } as LoanAccountDetails;
  expect(createLoanRepaymentItem(loan, formats)).toMatchObject({
    textFormatted: 'loanNextPaymentLabel',
    dateFormatted: '-',
    amountFormatted: '-',
    balanceFormatted: '900,00',
    accessibilityLabelFormatted: '',
  });
});

test('a posting without a key is known by its text', () => {
  const posting = {
    bookingDate: '2024-03-01',
    transactionText: '',
    statementText: 'Salary 4',
    postingAmount: money(5),
  } as CombinedPosting;
  expect(createCombinedPostingItem(posting, formats)).toMatchObject({
    listItemKey: 'Salary 4',
    textFormatted: 'Salary 4',
    incoming: true,
  });
});

const payment = {
  futurePaymentCombinedKey: 'f',
  creationDate: '2024-03-01',
  paymentText: 'Electricity',
  paymentType: FuturePaymentType.AUTO_GIRO,
  permissions: [],
  accountAmount: money(-50),
} as Partial<FuturePayment> as FuturePayment;

test('a future payment is listed by the day it is due, else by the day it was made', () => {
  const due = { ...payment, paymentDate: '2024-05-01' };
  expect(createFuturePaymentItem(due, formats).dateFormatted).toBe('01.05.2024');
  expect(createFuturePaymentItem(payment, formats)).toMatchObject({
    dateFormatted: '01.03.2024',
    balanceFormatted: '',
    paymentTypeLabelFormatted: undefined,
  });
});

test('of payments booked as one, one without its day is listed too', () => {
  const posting = { paymentText: 'Salary 4', originalAmount: money(-5) };
  expect(createCombinedFuturePaymentItem(posting, formats)).toMatchObject({
    textFormatted: 'Salary 4',
    dateFormatted: '',
  });
});

test.each([undefined, { currencyCode: 'DKK' }])(
  'rows of which the bank tells the amount %j are listed',
  (amount) => {
    const posting = { bookingDate: '2024-03-01', postingAmount: amount } as CombinedPosting;
    const rows = [
      createFuturePaymentItem({ ...payment, accountAmount: amount }, formats),
      createCombinedPostingItem(posting, formats),
    ];
    expect(rows).toMatchObject([
      { amountFormatted: '', incoming: false },
      { amountFormatted: '', incoming: false },
    ]);
  },
);

test.each<[string, Country, Partial<FuturePayment>, boolean]>([
  ['nothing to do', Country.DK, {}, false],
  ['viewing', Country.DK, { permissions: [FuturePaymentPermissions.VIEW] }, false],
  ['deleting', Country.DK, { permissions: [FuturePaymentPermissions.REJECT] }, true],
  [
    'editing',
    Country.NO,
    { permissions: [FuturePaymentPermissions.EDIT], scheduledPaymentType: 'GiroPayment' },
    true,
  ],
  ['no form', Country.NO, { permissions: [FuturePaymentPermissions.EDIT] }, false],
  ['the invoice', Country.SE, {}, true],
  ['no invoice', Country.SE, { paymentType: FuturePaymentType.REGULAR_PAYMENT }, false],
])('the menu of a future payment: %s (%s)', (_name, country, fields, showContextMenu) => {
  expect(createFuturePaymentItem({ ...payment, ...fields }, createFormats(country))).toMatchObject({
    showContextMenu,
  });
});
