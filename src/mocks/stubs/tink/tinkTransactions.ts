/*
 * Answers queries for transactions on accounts at other banks, with twenty drawn transactions at a
 * time. The dates come from a counter shared by all queries, which moves one day back per
 * transaction, so repeated queries read like pages going further into the past. Of the request,
 * only the first account id is used; paging, sorting and search values are not looked at.
 */
import {
  type QueryTinkTransactionsPayload,
  type RawTinkTransaction,
  TinkQueryOrder,
  TinkQuerySort,
} from '~/api/types/tink';
import { assertExists } from '~/base/assertExists';
import type { MockReply, MockRequest } from '~/mocks/backend/MockRequest';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { stub } from '~/mocks/stubs/kit/stub';

export const TinkTransactionCategory = {
  EXPENSES: 'EXPENSES',
  INCOME: 'INCOME',
  TRANSFERS: 'TRANSFERS',
} as const;

export const TinkTransactionType = {
  DEFAULT: 'DEFAULT',
  CREDIT_CARD: 'CREDIT_CARD',
  TRANSFER: 'TRANSFER',
  PAYMENT: 'PAYMENT',
  WITHDRAWAL: 'WITHDRAWAL',
} as const;

const DAY = 24 * 60 * 60 * 1000;
/**
 * Months count from zero, so 5 is June.
 */
const END_OF_JUNE_2019 = new Date(2019, 5, 30);

/**
 * Set when the module loads and not reset between queries or accounts. The first query covers 1 to
 * 20 days before that moment, the next one 21 to 40, even for another account.
 */
let date = Date.now();

/** One day earlier on every call, for as long as the app runs. */
const decDate = () => {
  // Subtracts before returning, so the starting moment itself is never given out.
  date -= DAY;
  return date;
};

/** Sent by the aggregator, but of no use to the app. */
const unusedFields = {
  categoryType: TinkTransactionCategory.EXPENSES,
  inserted: 1557305575378,
  timestamp: 1557305575378,
  lastModified: 1557305591560,
  internalPayload: {},
  payload: {},
  partnerPayload: {},
  merchantId: null,
  notes: null,
  pending: false,
  upcoming: false,
  userModified: false,
  userModifiedAmount: false,
  userModifiedCategory: false,
  userModifiedDate: false,
  userModifiedDescription: false,
  userModifiedLocation: false,
  type: TinkTransactionType.DEFAULT,
};

/**
 * Adds the date that is sent along with originalDate.
 */
type SentTransaction = RawTinkTransaction & { readonly date: number };

/**
 * On its own, this draws a past date; the query below replaces it with the counter's. Overrides
 * come last and don't reach derived values: a new amount leaves the denominated amounts as drawn,
 * and a new description leaves formattedDescription.
 */
export const tinkTransactionStub = stub<SentTransaction>((fake, overrides) => {
  const accountId = fake.uuid();
  const amount = fake.whole(-100_000, 5_000_000);
  const categoryId = fake.uuid();
  const credentialsId = fake.uuid();
  const originalDate = fake.past(30, END_OF_JUNE_2019).getTime();
  const words = fake.words(3);
  // Only the first letter is raised: 'alpha beta gamma' becomes 'Alpha beta gamma'.
  const description = words.charAt(0).toUpperCase() + words.slice(1);
  // With scale 0 the unscaled value is the amount itself. The same object serves as the current
  // and the original amount.
  const denominated = { unscaledValue: amount, scale: 0, currencyCode: getLocalCurrency() };
  const moreUnusedFields = {
    categoryId,
    originalDescription: description,
    originalAmount: amount,
    dispensableAmount: amount,
    currencyDenominatedOriginalAmount: denominated,
  };
  return {
    ...unusedFields,
    ...moreUnusedFields,
    accountId,
    amount,
    credentialsId,
    date: originalDate,
    originalDate,
    description,
    formattedDescription: description,
    id: fake.uuid(),
    userId: fake.uuid(),
    currencyDenominatedAmount: denominated,
    ...overrides,
  };
});

const queryTransactionsResults = (accountId: string | undefined) =>
  Array.from({ length: 20 }, () => {
    // Read once per transaction: calling decDate for each of the two date fields would make them
    // differ and skip every other day.
    const day = decDate();
    return {
      transaction: tinkTransactionStub({ accountId, date: day, originalDate: day }),
      type: 'TRANSACTION',
    };
  });

/**
 * The body arrives as JSON text. Since the function is async, a body that can't be parsed rejects
 * the promise instead of throwing at the call. The count in the answer is written out, so change
 * it together with the length of the results; net is fixed as well and isn't their sum.
 */
export const queryTransactionsResponseMock = async ({ data }: MockRequest): Promise<MockReply> => {
  const { accounts }: Partial<QueryTinkTransactionsPayload> = JSON.parse(String(data));
  const [accountId] = assertExists(accounts, 'No Tink accounts specified');
  return [
    200,
    {
      count: 20,
      net: -22238274.19999991,
      periodAmounts: [],
      query: {
        accounts: [],
        categories: null,
        credentials: null,
        externalIds: null,
        endDate: null,
        limit: 0,
        offset: 0,
        order: TinkQueryOrder.DESC,
        queryString: null,
        sort: TinkQuerySort.SCORE,
        startDate: null,
        includeUpcoming: false,
      },
      results: queryTransactionsResults(accountId),
    },
  ];
};
