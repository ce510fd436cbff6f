/*
 * Makes mock replies for lists of combined postings, both future and booked. Each list function
 * creates one fake instance and hands it to every posting stub in its reply. The stubs draw a
 * value for each field and spread the overrides last, so what a caller passes replaces what was
 * drawn.
 */
import type {
  FuturePaymentCombinedPosting,
  ListFuturePaymentCombinedPostingsResponse,
} from '~/api/types/futurePayments';
import type {
  CombinedPosting,
  ListTransactionCombinedPostingsPayload,
  ListTransactionCombinedPostingsResponse,
} from '~/api/types/transactions';
import { money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * Given to every past() call here as its second argument.
 */
const LAST_DAY = '2021-02-02';

const futurePaymentCombinedPostingStub = stub<FuturePaymentCombinedPosting>((fake, overrides) => ({
  paymentDate: fake.past(3, LAST_DAY).toISOString(),
  paymentText: fake.words(4),
  futurePaymentCombinedKey: fake.uuid(),
  originalAmount: money(fake.whole(10, 100_000), getLocalCurrency()),
  ...overrides,
}));

export const listFuturePaymentCombinedPostingsResponseStub =
  (): ListFuturePaymentCombinedPostingsResponse => {
    const fake = createFakerInstance();
    return {
      combinedPostings: Array.from({ length: 10 }, () =>
        futurePaymentCombinedPostingStub({}, fake),
      ),
    };
  };

/**
 * The three dates are drawn apart, so without overrides they need not agree or follow any order.
 */
export const combinedPostingStub = stub<CombinedPosting>((fake, overrides) => ({
  id: fake.uuid(),
  availableDate: fake.past(3, LAST_DAY).toISOString(),
  bookingDate: fake.past(3, LAST_DAY).toISOString(),
  valueDate: fake.past(3, LAST_DAY).toISOString(),
  individualText: fake.words(4),
  statementText: fake.words(4),
  transactionText: fake.words(4),
  transactionCombinedKey: fake.uuid(),
  postingAmount: money(fake.whole(10, 100_000), getLocalCurrency()),
  ...overrides,
}));

export const listCombinedPostingsResponseStub = ({
  bookingDate,
  numberOfTransactionsPerPage,
}: ListTransactionCombinedPostingsPayload): ListTransactionCombinedPostingsResponse => {
  const fake = createFakerInstance();
  // One requested booking date stands in for all three drawn dates, so the whole page belongs to a
  // single day.
  const dates = { availableDate: bookingDate, valueDate: bookingDate, bookingDate };
  // Without a page size, 300 postings are made; a size of 0 is kept and gives an empty list.
  return {
    combinedPostings: Array.from({ length: numberOfTransactionsPerPage ?? 300 }, () =>
      combinedPostingStub(dates, fake),
    ),
  };
};

export const updateTransactionReconciliationStatusResponseStub = () => ({});
