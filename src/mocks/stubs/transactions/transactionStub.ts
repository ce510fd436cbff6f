/*
 * Makes up a transaction as it appears in an account's list, and holds the payment type and the
 * currency conversion that the stub for transaction details shares. The stub draws one value in
 * kroner and one date first, then fills the fields that depend on them. Overrides are spread last,
 * so callers can fix keys and dates where a list has to be in order.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { BonusType, type ExternalReferences, type TarnTransaction } from '~/api/types/transactions';
import { toDateTimeString } from '~/base/helpers/dates';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import type { FakeData } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

/** Part of every made-up transaction: the app knows no other type either. */
export const DEFAULT_PAYMENT_TYPE = 'UNKNOWN';

/** What each is worth in kroner. */
const getCurrencies = () =>
  [
    { currencyCode: getLocalCurrency(), rate: 1 },
    { currencyCode: CurrencyCode.EUR, rate: 7.5 },
    { currencyCode: CurrencyCode.USD, rate: 6.2 },
    { currencyCode: CurrencyCode.JPY, rate: 0.06 },
  ] as const;

/** A foreign currency, or none, and what the kroner are worth in hundredths of it. */
export const drawOriginalAmount = (fake: FakeData, kroner: number) => {
  // The local currency is among the choices with a rate of 1, so a transaction without any
  // exchange is drawn too.
  const { currencyCode, rate } = fake.pick(getCurrencies());
  // Rounded to whole hundredths so that the amount never has more than two decimals: 100 kroner at
  // 6.2 are 16.129, hence 1613 hundredths, which callers divide by 100 to get 16.13.
  return { currencyCode, hundredths: Math.round((kroner / rate) * 100) };
};

const drawExternalReferences = (fake: FakeData): ExternalReferences => {
  // The second draw happens only if the first one fails, so a transaction has at most one
  // reference, and often none.
  if (fake.whole(0, 100) > 80) {
    return { eFaktura: fake.uuid() };
  }
  return fake.whole(0, 100) > 80 ? { scanAndPay: fake.uuid() } : {};
};

export const transactionStub = stub<TarnTransaction>((fake, overrides) => {
  const value = fake.whole(-100_000, 100_000);
  // Shared by the four date fields below. The timestamp and the sorting key are drawn separately,
  // so they don't follow it; a caller who needs sorted transactions has to pass its own.
  const date = toDateTimeString(fake.past(3, END_OF_2017));
  const { currencyCode, hundredths } = drawOriginalAmount(fake, value);
  const balance = amount(fake.whole(-100_000, 5_000_000));
  const externalReferences = drawExternalReferences(fake);
  return {
    accountCombinedKey: fake.uuid(),
    availableDate: date,
    bookingDate: date,
    originalDate: date,
    valueDate: date,
    balance,
    isReconciled: fake.coin(),
    originalAmount: money(hundredths / 100, currencyCode),
    transactionCombinedKey: fake.uuid(),
    individualText: fake.words(4),
    customizedText: fake.words(4),
    statementText: fake.words(4),
    transactionText: fake.words(4),
    transactionAmount: money(value, currencyCode),
    isCombinedPosting: fake.coin(),
    combinedPostingIdentifier: fake.uuid(),
    transactionType: DEFAULT_PAYMENT_TYPE,
    corebankTimestamp: fake.past(1, END_OF_2017).toISOString(),
    sortingKey: fake.past(1, END_OF_2017).toISOString(),
    externalReferences,
    bonusInfo: { amount: amount(2 * fake.whole(0, 150)), type: BonusType.BONUS },
    ...overrides,
  };
});
