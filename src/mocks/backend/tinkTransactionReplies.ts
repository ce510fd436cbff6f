import type {
  QueryTinkTransactionsPayload,
  QueryTinkTransactionsResponse,
  RawTinkTransaction,
} from '~/api/types/tink';
import type { TarnTransaction } from '~/api/types/transactions';
import { assertExists } from '~/base/assertExists';
import { dateUtc } from '~/base/helpers/dates';
import { getBookings } from '~/mocks/customer/bookings';
import { queryTransactionsResponseMock } from '~/mocks/stubs/tink/tinkTransactions';
import type { MakeReply } from './MockRoute';

const describe = (booking: TarnTransaction): Partial<RawTinkTransaction> => {
  const { amount, currencyCode } = assertExists(booking.transactionAmount);
  const { integerValue: unscaledValue, noOfDecimals: scale, decimalValue } = assertExists(amount);
  return {
    id: booking.transactionCombinedKey,
    amount: decimalValue,
    currencyDenominatedAmount: { unscaledValue, scale, currencyCode },
    originalDate: dateUtc(booking.bookingDate).valueOf(),
    description: booking.transactionText,
    formattedDescription: booking.transactionText,
  };
};

/** Accounts at other banks have a past of the same kind. */
export const queryTinkTransactions: MakeReply = () => async (request) => {
  const payload: QueryTinkTransactionsPayload = JSON.parse(String(request.data));
  const [status, body] = await queryTransactionsResponseMock(request);
  const reply = body as QueryTinkTransactionsResponse;
  const results = reply.results ?? [];
  const { accounts, offset = 0 } = payload;
  const bookings = getBookings(accounts[0] ?? '').slice(offset, offset + results.length);
  return [
    status,
    {
      ...reply,
      query: { ...reply.query, offset },
      results: bookings.map(({ transaction: booking }, index) => ({
        ...results[index],
        transaction: { ...results[index]?.transaction, ...describe(booking) },
      })),
    },
  ];
};
