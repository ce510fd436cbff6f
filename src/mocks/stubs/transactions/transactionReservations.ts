/*
 * Makes the mock reply for the details of a reserved amount. Each call creates its own fake
 * instance and draws the texts, names and amounts from it, while the account numbers are fixed.
 * The reservation is created at the moment of the call and expires at a drawn later time.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { TransactionReservationDetails } from '~/api/types/transactions';
import { toDateTimeString } from '~/base/helpers/dates';
import { createFakerInstance, type FakeData } from '~/mocks/stubs/kit/FakeData';
import { acceptableMockNames } from '~/mocks/stubs/kit/sampleValues';

/** The two values of an amount are drawn apart. */
export const fakeAmount = (fake: FakeData) => ({
  amount: {
    integerValue: fake.whole(100_000, 10_000_000),
    decimalValue: fake.whole(10_000, 1_000_000),
    noOfDecimals: 2,
  },
  currencyCode: CurrencyCode.NOK,
});

export const getTransactionReservationDetailsResponseStub = (): TransactionReservationDetails => {
  const fake = createFakerInstance();
  // Both names come from the same list in separate draws, so debitor and creditor can turn out to
  // be the same.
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
