/*
 * Answers requests for an account's transactions with twenty new ones each time. The key counter
 * and the running date live in the module and are shared by all replies, so each transaction gets
 * the next key and a date ten days before the last. Nothing resets them, and asking again never
 * gives the same page.
 */
import type {
  ListTransactionsPayload,
  ListTransactionsResponse,
  TarnTransaction,
} from '~/api/types/transactions';
import { toDateTimeString } from '~/base/helpers/dates';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { BANK_NAME } from '~/mocks/stubs/kit/sampleValues';
import { transactionStub } from './transactionStub';

const TEN_DAYS = 10 * 24 * 60 * 60 * 1000;

const fake = createFakerInstance();
let lastKey = 0;
let date = Date.now();

const makeCardDetails = () => ({
  cardProductType: '69-2',
  cardTransactionTime: '2018-10-30T09:01:01',
  terminalId: '59510003',
  merchant: {
    id: fake.uuid(),
    categoryCode: '7512',
    name: BANK_NAME,
    city: 'Hamburg',
    country: 'DNK',
  },
});

const makeNextTransaction = (accountCombinedKey: string): TarnTransaction => {
  // Raised before use, so the first key is 1.
  lastKey += 1;
  const key = String(lastKey);
  const transaction = transactionStub(
    {
      transactionCombinedKey: key,
      sortingKey: key,
      accountCombinedKey,
      originalDate: toDateTimeString(date),
    },
    fake,
  );
  // Moved back only after the date was used: the newest transaction keeps the time at which the
  // module was loaded.
  date -= TEN_DAYS;
  // About half the transactions are card payments.
  return fake.coin() ? { ...transaction, cardDetails: makeCardDetails() } : transaction;
};

/** Keys and dates go on from reply to reply, whichever account is asked for. */
export const transactionsResponse = ({
  accountCombinedKey,
}: ListTransactionsPayload): ListTransactionsResponse => ({
  transactionList: Array.from({ length: 20 }, () => makeNextTransaction(accountCombinedKey)),
});
