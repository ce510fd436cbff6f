import { CurrencyCode } from '~/api/types/CurrencyCode';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import {
  type FuturePayment,
  FuturePaymentPermissions,
  FuturePaymentType,
  type ListFuturePaymentsPayload,
  type ListFuturePaymentsResponse,
} from '~/api/types/futurePayments';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { randomEnumValue } from '~/mocks/stubs/kit/randomEnum';
import { END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

export const futurePaymentStub = stub<FuturePayment>((fake, overrides) => {
  const value = fake.whole(-100_000, 100_000);
  const amount = money(value, getLocalCurrency());
  const lastRetryDate = fake.future(3, END_OF_2017).toISOString();
  const paymentDate = fake.future(4, END_OF_2017).toISOString();
  const creationDate = fake.past(1, END_OF_2017).toISOString();
  return {
    futurePaymentCombinedKey: fake.uuid(),
    lastRetryDate,
    nativeAmount: amount,
    originalAmount: money(value, CurrencyCode.EUR),
    accountBalance: amount,
    disposableAccountBalance: amount,
    accountAmount: amount,
    accountCombinedKey: accountStub().accountCombinedKey,
    paymentDate,
    creationDate,
    paymentText: fake.words(),
    receiver: fake.words(),
    paymentStatus: fake.words(),
    paymentType: fake.pick([
      FuturePaymentType.AUTO_GIRO,
      FuturePaymentType.BS_AGREEMENT,
      FuturePaymentType.REGULAR_PAYMENT,
      FuturePaymentType.RESERVATION,
      FuturePaymentType.SCHEDULED_PAYMENT,
      FuturePaymentType.REPEATING_PENSION,
      FuturePaymentType.UNKNOWN,
    ]),
    permissions: [
      fake.pick([
        FuturePaymentPermissions.EDIT,
        FuturePaymentPermissions.VIEW,
        FuturePaymentPermissions.REJECT,
      ]),
    ],
    scheduledPaymentType: randomEnumValue(FutureScheduledPaymentDetailsType),
    sortingKey: fake.whole(0, 100),
    transactionType: fake.words(),
    isCombinedPosting: fake.coin(),
    ...overrides,
  };
});

const fake = createFakerInstance();

const makePayments = (count: number, overrides: Partial<FuturePayment>) =>
  Array.from({ length: count }, () => futurePaymentStub(overrides, fake));

export const listFuturePaymentsResponse = ({
  accountCombinedKey,
}: ListFuturePaymentsPayload): ListFuturePaymentsResponse => ({
  futurePayments: [
    ...makePayments(fake.whole(1, 20), { accountCombinedKey }),
    ...makePayments(fake.whole(1, 3), {
      accountCombinedKey,
      paymentType: FuturePaymentType.REPEATING_PENSION,
      permissions: [FuturePaymentPermissions.VIEW],
    }),
  ],
});
