import type { FuturePayment } from '~/api/types/futurePayments';
import type { TransactionReservation } from '~/api/types/transactions';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { transactionStub } from '~/mocks/stubs/transactions/transactionStub';
import { type SelectableActivity, selectRow, sumSelection } from './sumSelection';

const book = (key: string, value: number, noOfDecimals = 2) =>
  transactionStub({
    transactionCombinedKey: key,
    transactionAmount: { amount: amount(value, noOfDecimals), currencyCode: 'EUR' },
  });

const activity: SelectableActivity = {
  transactions: [
    book('a', 0.1),
    book('b', 0.2),
    book('c', -0.3),
    book('whole', 5, 0),
    transactionStub({ transactionCombinedKey: 'unknown', transactionAmount: undefined }),
  ],
  futurePayments: [
    { futurePaymentCombinedKey: 'future', accountAmount: money(-10, 'EUR') } as FuturePayment,
  ],
  reservations: [
    {
      reservationCombinedKey: 'reserved',
      accountAmount: money(-100, 'EUR'),
      nativeAmount: money(-746, 'DKK'),
    } as TransactionReservation,
  ],
  currencyCode: 'EUR',
};

test.each([
  ['nothing', [], {}, 0],
  ['cents that cancel each other out', ['a', 'b', 'c'], {}, 0],
  ['amounts with and without decimals', ['a', 'whole'], {}, 5.1],
  ['what lies ahead, in the currency of the account', ['a', 'future', 'reserved'], {}, -109.9],
  ['no bookings, as none are loaded', ['future'], { transactions: [] }, -10],
  ['a booking without its amount', ['a', 'unknown'], {}, undefined],
])('%s', (_name, keys, changes, expected) => {
  const rows = keys.map((key) => selectRow(key, { ...activity, ...changes }));
  expect(sumSelection(rows)).toBe(expected);
});
