import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  type ListTransactionReservationsResponse,
  type TransactionReservation,
  type TransactionReservationDetails,
  TransactionReservationPermissions,
} from '~/api/types/transactions';
import { toDateTimeString } from '~/base/helpers/dates';
import { createFakerInstance, type FakeData } from '~/mocks/stubs/kit/FakeData';
import { acceptableMockNames } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

/** The two values of an amount are drawn apart. */
export const fakeAmount = (fake: FakeData) => ({
  amount: {
    integerValue: fake.whole(100_000, 10_000_000),
    decimalValue: fake.whole(10_000, 1_000_000),
    noOfDecimals: 2,
  },
  currencyCode: CurrencyCode.NOK,
});

const transactionReservationStub = stub<TransactionReservation>((fake, overrides) => ({
  accountCombinedKey: overrides.accountCombinedKey ?? fake.uuid(),
  reservationCombinedKey: fake.uuid(),
  accountAmount: fakeAmount(fake),
  accountBalance: fakeAmount(fake),
  nativeAmount: fakeAmount(fake),
  originalAmount: fakeAmount(fake),
  sortingKey: fake.whole(1, 10),
  paymentText: fake.words(5),
  permissions: [TransactionReservationPermissions.VIEW],
  creationDate: toDateTimeString(Date.now()),
  expirationDate: toDateTimeString(fake.future()),
}));

export const listTransactionReservationsResponseStub = ({
  accountCombinedKey,
}: Partial<
  Pick<TransactionReservation, 'accountCombinedKey'>
>): ListTransactionReservationsResponse => {
  const fake = createFakerInstance();
  return {
    reservations: Array.from({ length: 5 }, () =>
      transactionReservationStub({ accountCombinedKey }, fake),
    ),
  };
};

export const getTransactionReservationDetailsResponseStub = (): TransactionReservationDetails => {
  const fake = createFakerInstance();
  const debitorName = fake.pick(acceptableMockNames);
  const creditorName = fake.pick(acceptableMockNames);
  return {
    transactionText: fake.words(4),
    debitorAccount: {
      accountName: debitorName,
      accountNumber: '1234567890',
      clearingNumber: '6690',
    },
    creditorAccount: {
      accountName: creditorName,
      accountNumber: '9876543210',
      clearingNumber: '6691',
    },
    originalAmount: fakeAmount(fake),
    nativeAmount: fakeAmount(fake),
    creationDate: toDateTimeString(Date.now()),
    expirationDate: toDateTimeString(fake.future()),
  };
};
