import {
  calculatePanelPaddingBottom,
  getfirstEmptyFieldPanelIndex,
  hasInsufficientFunds,
  panelsAreValidUntil,
} from '../internal/paymentPanelRules';
import { filterPaymentSpeedOption } from '../internal/paymentSpeedOptions';
import { getBankDaysDatePickerOptions } from '../internal/useBankDaysDatePickerOptions';
import { getNextBankDayFromDate, mapForeignTransferDays } from './bankDays';
import type { PaymentPayload } from './PaymentPayload';

const fields = [
  { panelKey: 'Main', fields: ['amount'] },
  { panelKey: 'AccountFrom', fields: ['accountFrom'] },
  { panelKey: 'AccountTo', fields: ['accountNumber', 'clearingNumber'] },
  { panelKey: 'Approve', fields: ['transferDate'] },
];
const panels = [140, 70, 90, 80].map((headerHeight, index) => ({
  key: fields[index]?.panelKey ?? '',
  headerHeight,
  nextupHeight: 60,
}));

test.each<[string, PaymentPayload['values'], number]>([
  ['nothing', undefined, 0],
  ['the amount 0', { amount: 0, accountFrom: '1' }, 0],
  ['an amount and an account', { amount: 100, accountFrom: '1' }, 2],
  ['half an account number', { amount: 100, accountFrom: '1', clearingNumber: '1' }, 2],
  [
    'everything',
    { amount: 1, accountFrom: '1', accountNumber: '1', clearingNumber: '1', transferDate: '1' },
    3,
  ],
])(
  'with %s given, the customer goes on in the first panel that lacks something',
  (_, values, index) => {
    expect(getfirstEmptyFieldPanelIndex({ values }, panels, fields)).toBe(index);
  },
);

test('a panel can be reached once the panels before it have no error', () => {
  const errors = { clearingNumber: 'unknown' };
  expect(['AccountTo', 'Approve'].map((key) => panelsAreValidUntil(key, fields, errors))).toEqual([
    true,
    false,
  ]);
});

test('the end of a panel can be scrolled above those over it', () => {
  expect(calculatePanelPaddingBottom({ key: 'AccountFrom', panelConfigurations: panels })).toBe(
    230,
  );
});

test.each([
  [1000, 'DKK', false],
  [1000.01, 'DKK', true],
  [5000, 'EUR', false],
])('%d %s from an account with 1000 DKK: too much is %s', (amount, currencyCode, expected) => {
  const toBalance = (decimalValue: number) => ({
    decimalValue,
    integerValue: decimalValue * 100,
    noOfDecimals: 2,
  });
  // With what the bank lends.
  const accountBalance = {
    currencyCode: 'DKK',
    balance: toBalance(-500),
    balanceDisposable: toBalance(1000),
  };
  expect(hasInsufficientFunds({ accountBalance }, amount, currencyCode)).toBe(expected);
});

const speeds = ['NORMAL', 'SAME_DAY', 'EXPRESS'].map((type) => ({ type: type as 'NORMAL' }));

test.each([
  ['13:59:59', '14:00:00', '15:00:00', true],
  ['14:00:01', '14:00:00', '15:00:00', false],
  ['15:00:01', '14:00:00', '15:00:00', true],
  ['05:00:00', '14:00:00', '06:00:00', true],
  ['23:59:59', '14:00:00', '06:00:00', false],
  ['23:59:59', '14:00:00', '14:00:00', true],
  ['23:59:59', '14:00:00', undefined, false],
  ['23:59:59', undefined, undefined, true],
])(
  'at %s, closing at %s and opening at %s, transfers of the same day are offered: %s',
  (time, sameDayExpiresAfter, sameDayValidAfter, isOffered) => {
    const options = filterPaymentSpeedOption({
      paymentSpeedOptions: speeds,
      localTimeAtBankCountry: new Date(`2026-03-02T${time}`),
      sameDayExpiresAfter,
      sameDayValidAfter,
      paymentSpeedOptionFilter: ({ type }) => type !== 'EXPRESS',
    });
    expect(options.map(({ type }) => type)).toEqual(
      isOffered ? ['NORMAL', 'SAME_DAY'] : ['NORMAL'],
    );
  },
);

const monday = new Date('2026-03-02');
const friday = new Date('2026-02-27');

test.each([
  ['late on a bank day', '2026-02-27T23:30:00Z', friday],
  ['on a Saturday', '2026-02-28T00:00:00Z', monday],
  ['after the last known day', '2026-03-03T00:00:00Z', undefined],
])('the next bank day %s', (_, from, expected) => {
  expect(getNextBankDayFromDate([friday, monday], from)).toEqual(expected);
});

test('only payments to others wait for a bank day', () => {
  const bankDays = [
    { date: '2026-02-27', isBankDay: true },
    // Midnight where the bank is.
    { date: '2026-02-28T00:00:00+01:00', isBankDay: false },
  ] as const;
  expect(getBankDaysDatePickerOptions(bankDays, false)).toEqual({
    disabledDays: ['2026-02-28'],
    maxDate: '2026-02-28',
  });
  expect(getBankDaysDatePickerOptions(bankDays, true).disabledDays).toEqual([]);
});

test('money goes abroad on days with a priority for it', () => {
  const toDay = (date: `${number}-${number}-${number}`, transferPriorities: 'Urgent'[]) => ({
    date,
    transferPriorities,
    isBankDay: true,
  });
  const days = [toDay('2026-02-27', []), toDay('2026-03-02', ['Urgent'])];
  expect(mapForeignTransferDays(days, '2026-02-27')).toEqual({
    enabledDays: ['2026-03-02'],
    disabledDays: ['2026-02-27'],
    maxDate: '2026-03-02',
    nextAvailableTransferDate: monday,
    initialDate: monday,
  });
  expect(mapForeignTransferDays([]).nextAvailableTransferDate).toBeUndefined();
});
