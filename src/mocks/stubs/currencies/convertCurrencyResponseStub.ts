import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';

const fake = createFakerInstance();

/** Whatever the amount. */
export const convertCurrencyResponseStub = ({ currencyCodeTo }: { currencyCodeTo: string }) => {
  const integerValue = fake.whole(1000, 100_000);
  return {
    convertedAmount: {
      amount: { decimalValue: integerValue / 100, integerValue, noOfDecimals: 2 },
      currencyCode: currencyCodeTo,
    },
    exchangeRate: fake.whole(100, 1000),
  };
};
