import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { CustodyAccount } from '~/api/types/custody';
import { DocumentType } from '~/api/types/securities';
import { toDateTimeString } from '~/base/helpers/dates';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { stub } from '~/mocks/stubs/kit/stub';

const { DKK, SEK } = CurrencyCode;

export const custodyAccountStub = stub<CustodyAccount>((fake, overrides) => {
  const change = amount(fake.whole(-10, 10));
  const marketValue = money(fake.whole(100, 10_000_000), DKK);
  const drawBalance = () => money(fake.whole(-100_000, 5_000_000), DKK);
  return {
    accountName: fake.accountName(),
    accountNumber: String(fake.whole(1_000_000_000, 9_999_999_999)),
    agreementCombinedKey: fake.uuid(),
    balance: drawBalance(),
    custodyAccountCombinedKey: fake.uuid(),
    availableBalance: drawBalance(),
    isFavourite: false,
    marketValue,
    delta: { percentage: change },
    changeToday: { percentage: change, value: drawBalance() },
    dataProvider: 'Thomson Reuters',
    ...overrides,
  };
});

const createDeclaration = (
  fund: string,
  shares: number,
  [purchasePrice, currentValue, profitLoss]: readonly [number, number, number],
) => ({
  tradeDate: '2022-09-22T00:00:00+02:00',
  fund,
  shares: amount(shares, 6),
  purchasePrice: amount(purchasePrice),
  currentValue: amount(currentValue),
  profitLoss: amount(profitLoss),
});

export const getTaxDeclarationsResponseStub = () => ({
  taxDeclarations: [
    createDeclaration('NORDIC GROWTH FUND', 21.15783, [2811.45, 21.16, -2790.32]),
    createDeclaration('GLOBAL BALANCE FUND', 55.057314, [2715.43, 55.06, -2660.43]),
  ],
  sum: amount(-5450.75),
});

export const Frequency = { Q: 'Q', M: 'M' } as const;

export const listFundSavingsAgreementsResponseStub = () => {
  const fake = createFakerInstance();
  const pauseStartDate = toDateTimeString(fake.past(2, '2020-05-05'));
  const pauseEndDate = toDateTimeString(fake.future());
  const endDate = toDateTimeString(fake.past(2, '2022-05-05'));
  return [
    { debitAccountNumber: '100001', pauseStartDate: '', pauseEndDate: '', endDate: '' },
    { debitAccountNumber: '100002', pauseStartDate, pauseEndDate, endDate: '' },
    { debitAccountNumber: '100003', pauseStartDate: '', pauseEndDate: '', endDate },
  ].map((agreement) => ({
    ...agreement,
    amount: money(fake.whole(1, 500_000), SEK),
    paymentFrom: 'string',
    frequency: Frequency.M,
    paymentDate: toDateTimeString(fake.past(2, '2020-05-05')),
    accountNumber: Number(fake.digits(8)),
    accountName: fake.accountName(),
    fund: [1, 2, 3, 4, 5].map((position) => ({
      name: `Fund${position}`,
      percentage: amount(20),
      links: [{ type: DocumentType.CI_DOCUMENT, url: fake.url() }],
    })),
  }));
};
