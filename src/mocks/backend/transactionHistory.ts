import type {
  ListTransactionsPayload,
  ListTransactionsResponse,
  TarnTransaction,
} from '~/api/types/transactions';
import { dateUtc } from '~/base/helpers/dates';
import { findAccount } from '~/mocks/customer/accounts';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { transactionsResponse } from '~/mocks/stubs/transactions/transactionsResponse';

const includes = (text: string | undefined, searched: string) =>
  text?.toLowerCase().includes(searched.toLowerCase());

const isFound = (
  { customizedText, individualText, bookingDate }: TarnTransaction,
  {
    searchString = '',
    fromDate = '',
    toDate = '9',
  }: ListTransactionsPayload['searchArguments'] = {},
) =>
  includes(customizedText || individualText, searchString) &&
  bookingDate >= fromDate &&
  bookingDate <= toDate;

/** Gives transactions page by page, and only those that are searched for. */
export const createTransactionsReply =
  (transactions: readonly TarnTransaction[]) =>
  ({
    searchArguments,
    scrollKey = '0',
    numTransPerPage = 20,
  }: ListTransactionsPayload): ListTransactionsResponse => {
    const found = transactions.filter((transaction) => isFound(transaction, searchArguments));
    const end = Number(scrollKey) + numTransPerPage;
    return {
      transactionList: found.slice(Number(scrollKey), end),
      scrollKey: end < found.length ? String(end) : undefined,
    };
  };

const STUB_REPLIES = 12;
const DAYS_BETWEEN = 2;

export type Entry = readonly [text: string, lowest: number, highest: number];

const cardPayments: readonly Entry[] = [
  ['Parkering', -90, -15],
  ['Delebil', -450, -80],
  ['Bilvask', -199, -79],
  ['Værksted', -4200, -600],
];

const otherEntries: readonly Entry[] = [
  ['Løn', 21_000, 24_000],
  ['Husleje', -9800, -9800],
  ['Dagligvarer', -900, -40],
  ['Telefon og internet', -399, -149],
  ['El og varme', -1800, -700],
  ['Kontingent', -350, -100],
  ['Feriepenge', 500, 6000],
];

/** What a collection stands for. */
export const collectedPayments = [
  ['Husleje', -5200],
  ['El og varme', -1900],
  ['Telefon og internet', -850],
  ['Kontingent', -450],
] as const;
export const collection: Entry = ['Budgetbetalinger', -8400, -8400];
const BOOKINGS_PER_COLLECTION = 9;

/** What has happened on an account until today, when it holds its balance; the latest comes first. */
export const createTransactionHistory = (accountCombinedKey: string): TarnTransaction[] => {
  const account = findAccount(accountCombinedKey);
  const seed = account ? Number(account.accountNumber) : Number.parseInt(accountCombinedKey, 36);
  const fake = createFakerInstance(seed || 0);
  const today = dateUtc();
  let balance = account?.accountBalance.balance.decimalValue ?? 0;

  return Array.from({ length: STUB_REPLIES }, () => transactionsResponse({ accountCombinedKey }))
    .flatMap(({ transactionList = [] }) => transactionList)
    .map((transaction, index) => {
      const isCombinedPosting = index % BOOKINGS_PER_COLLECTION === BOOKINGS_PER_COLLECTION - 1;
      const [text, lowest, highest] = isCombinedPosting
        ? collection
        : fake.pick(transaction.cardDetails ? cardPayments : otherEntries)!;
      const value = fake.decimal(lowest, highest);
      const date = today.subtract(index * DAYS_BETWEEN, 'day').format('YYYY-MM-DD');
      const booked = {
        ...transaction,
        isCombinedPosting,
        availableDate: date,
        bookingDate: date,
        originalDate: date,
        valueDate: date,
        sortingKey: date,
        customizedText: '',
        individualText: text,
        statementText: text,
        transactionText: text,
        originalAmount: money(value, getLocalCurrency()),
        transactionAmount: money(value, getLocalCurrency()),
        balance: amount(balance),
      };
      balance -= value;
      return booked;
    });
};

/** The payments that one booking stands for. */
export const createCollectedTransactions = (booking: TarnTransaction): TarnTransaction[] =>
  collectedPayments.map(([text, value], index) => ({
    ...booking,
    transactionCombinedKey: `${booking.transactionCombinedKey}-${index}`,
    isCombinedPosting: false,
    individualText: text,
    statementText: text,
    transactionText: text,
    originalAmount: money(value, getLocalCurrency()),
    transactionAmount: money(value, getLocalCurrency()),
  }));
