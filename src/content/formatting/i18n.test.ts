import { BalanceType } from '~/api/types/BalanceType';
import { Country } from '~/api/types/Country';
import { GiroSystemTypeSE, ProductType } from '~/api/types/enums';
import { getDecimalDescription } from '~/api/types/getDecimalDescription';
import type { GiroData } from '~/api/types/giro';
import { Locale } from '~/api/types/Locale';
import type { AccountWithBalances } from './CountryDescription';
import { i18n } from './i18n';

const { DK, FO, NO, SE } = Country;
const formatsOf = (country: Country) => i18n(country, Locale.EN_US);

test.each([DK, FO, NO, SE])('in %s what the bank does not know is no text', (country) => {
  const formats = formatsOf(country);
  expect([
    formats.formatAccountNumber(undefined),
    formats.formatAccountAndClearingNumber(undefined, undefined),
    formats.formatAccountAndClearingNumber(undefined, '1234').trim(),
    formats.formatCurrency(undefined, 'DKK'),
    formats.formatCurrency(1, undefined),
    formats.formatCurrency(1, ''),
    formats.formatPercentage(undefined),
    formats.formatNumber({ value: undefined }),
  ]).toEqual(['', '', expect.stringMatching(/^(1234)?$/), '', '', '', '', '']);
});

test.each<{
  country: Country;
  account: string;
  shortForm?: boolean;
  clearing?: string;
  text: string;
}>([
  { country: DK, account: '1234567', text: '0001234567' },
  { country: DK, account: '123456789012', text: '123456789012' },
  { country: DK, account: '1234567', clearing: '9570', text: '9570 0001234567' },
  { country: FO, account: '1234567', clearing: '9181', text: '9181 0001234567' },
  { country: NO, account: '12345678901', text: '1234.56.78901' },
  { country: NO, account: '1234567', text: '1234.56.7' },
  { country: NO, account: '123456', text: '123456' },
  { country: NO, account: '', text: '' },
  { country: NO, account: '5678901', clearing: '1234', text: '1234.56.78901' },
  { country: NO, account: '12345678901', clearing: '1234', text: '1234.56.78901' },
  { country: NO, account: '5678901', clearing: '', text: '5678.90.1' },
  { country: SE, account: '1234567890', text: '123 456 789 0' },
  { country: SE, account: '1234567', text: '000 123 456 7' },
  { country: SE, account: '1234567', shortForm: true, text: '123 456 7' },
  { country: SE, account: '12345678', shortForm: true, text: '001 234 567 8' },
  { country: SE, account: '123456789012', text: '123 456 789 012 ' },
  { country: SE, account: '12345', clearing: '9020', shortForm: true, text: '9020 001 234 5' },
])(
  'in $country account $clearing $account is written "$text"',
  ({ country, account, clearing, shortForm, text }) => {
    const formats = formatsOf(country);
    expect(
      clearing === undefined
        ? formats.formatAccountNumber(account, shortForm)
        : formats.formatAccountAndClearingNumber(account, clearing, shortForm),
    ).toBe(text);
  },
);

test.each<Omit<GiroData, 'giroNumber'> & { country: Country; text: string }>([
  { country: DK, giroType: '71', ocr: '42', text: '+71 < 000000000000042 + 87654321' },
  { country: DK, giroType: '04', ocr: '42', text: '+04 < 0000000000000042 + 87654321' },
  { country: FO, giroType: '73', ocr: '5', text: '+73 < 5 + 87654321' },
  { country: DK, giroType: '01', text: '+01 < 87654321' },
  {
    country: DK,
    giroType: '71',
    ocr: '12345678901234567',
    text: '+71 < 12345678901234567 + 87654321',
  },
  // The form passes a blank while nothing is typed: the separators show, and no zeros.
  { country: DK, giroType: '71', ocr: ' ', text: '+71 <   + 87654321' },
  { country: DK, text: ' 87654321' },
  { country: NO, ocr: '42', text: '8765.43.21' },
  { country: SE, giroType: GiroSystemTypeSE.BANKGIRO, text: '8765-4321' },
  { country: SE, giroType: GiroSystemTypeSE.PLUSGIRO, text: '8765432-1' },
  { country: SE, text: '' },
])('in $country giro $giroType $ocr is written "$text"', ({ country, text, ...giro }) => {
  expect(formatsOf(country).formatGiroNumber({ giroNumber: '87654321', ...giro })).toBe(text);
});

test.each([
  { country: DK, productType: ProductType.LOAN, first: 'booked', second: 'disposable' },
  { country: FO, productType: ProductType.DPAR, first: 'booked', second: 'disposable' },
  { country: NO, productType: ProductType.DPAR, first: 'disposable', second: 'booked' },
  { country: NO, productType: ProductType.LOAN, first: 'booked', second: 'disposable' },
  { country: SE, productType: ProductType.DPAR, first: 'disposable', second: 'booked' },
])(
  'in $country a $productType account shows the $first balance first',
  ({ country, productType, first, second }) => {
    const balances = (booked: number, disposable: number) => ({
      balance: getDecimalDescription(booked),
      balanceDisposable: getDecimalDescription(disposable),
      currencyCode: 'EUR',
    });
    const account: AccountWithBalances = {
      productType,
      accountBalance: balances(100, 150),
      nativeBalance: balances(746, 1119),
    };
    const { getPrimaryBalance, getSecondaryBalance } = formatsOf(country);
    const values = { booked: 100, disposable: 150 } as Record<string, number>;
    expect(getPrimaryBalance(account)?.decimalValue).toBe(values[first]);
    expect(getSecondaryBalance(account)?.decimalValue).toBe(values[second]);
    expect(getPrimaryBalance(account, BalanceType.nativeBalance)?.decimalValue).toBe(
      first === 'booked' ? 746 : 1119,
    );
  },
);

test('an account at another bank keeps the number as it came', () => {
  const account = { accountNumber: '1234567' };
  const ownAccount = { ...account, accountClearingNumber: '9020', ownerList: [] };
  const { formatAccountIdentifier } = formatsOf(SE);
  expect(formatAccountIdentifier(account)).toBe('1234567');
  expect(formatAccountIdentifier(ownAccount)).toBe('9020 000 123 456 7');
  expect(formatAccountIdentifier(ownAccount, true)).toBe('9020 123 456 7');
});

test('rebuilding the set keeps the formatters, so that cached work stays valid', () => {
  const { formatAccountIdentifier: _first, ...before } = i18n(NO, Locale.NN_NO);
  const { formatAccountIdentifier: _second, ...after } = i18n(NO, Locale.NN_NO);
  for (const [name, member] of Object.entries(before)) {
    expect(after[name as keyof typeof after]).toBe(member);
  }
});

test('a country without a bank is refused', () => {
  expect(() => i18n(Country.US, Locale.EN_US)).toThrow('Provided country not supported: US');
});
