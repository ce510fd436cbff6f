import { getDecimalDescription } from '~/api/types/getDecimalDescription';
import {
  type Amount,
  type CurrencyFormatOptions,
  formatWithCurrencyCode,
  formatWithCurrencySymbol,
} from './formatCurrency';
import { formatMoney } from './formatMoney';
import {
  DAI18nLocale,
  ENI18nLocale,
  FOI18nLocale,
  GLI18nLocale,
  NBI18nLocale,
  NNI18nLocale,
  SEI18nLocale,
} from './i18nLocales';
import { CurrencyDisplay } from './numberFormat';

/** An underscore stands for a no-break space. */
const visible = (text: string) => text.replaceAll('\u00a0', '_');

describe.each([
  { formats: DAI18nLocale, grouping: '.', decimal: ',', amount: '-4.567,50', percent: '2,50_%' },
  { formats: FOI18nLocale, grouping: '.', decimal: ',', amount: '-4.567,50', percent: '2,50_%' },
  { formats: GLI18nLocale, grouping: '.', decimal: ',', amount: '-4.567,50', percent: '2,50_%' },
  { formats: NBI18nLocale, grouping: '_', decimal: ',', amount: '-4_567,50', percent: '2,50_%' },
  { formats: NNI18nLocale, grouping: '_', decimal: ',', amount: '-4_567,50', percent: '2,50_%' },
  { formats: SEI18nLocale, grouping: '_', decimal: ',', amount: '-4_567,50', percent: '2,50_%' },
  { formats: ENI18nLocale, grouping: ',', decimal: '.', amount: '-4,567.50', percent: '2.50%' },
])('$formats.locale', ({ formats, grouping, decimal, amount, percent }) => {
  test('amounts, percentages and separators', () => {
    expect(visible(formats.formatCurrency(-4567.5, 'DKK'))).toBe(amount);
    expect(visible(formats.formatCurrency(-4567.5, 'DKK', { showCurrencyDisplay: true }))).toBe(
      `${amount} DKK`,
    );
    const rate = { decimalValue: 2.5, integerValue: 250, noOfDecimals: 2 };
    expect(visible(formats.formatPercentage(rate))).toBe(percent);
    expect(formats.formatPercentage(rate, false)).toBe(`2${decimal}50`);
    const none = { decimalValue: 0, integerValue: 0, noOfDecimals: 2 };
    expect(formats.formatPercentage(none, false)).toBe(`0${decimal}00`);
    expect(formats.formatPercentage({ decimalValue: 2.5 } as never)).toBe('');
    const { groupingSeparator, decimalSeparator } = formats.numberSeparators();
    expect([visible(groupingSeparator), decimalSeparator]).toEqual([grouping, decimal]);
  });
});

const inDecimalStyle: CurrencyFormatOptions = {
  intl: { style: 'decimal', maximumFractionDigits: 2 },
};

test.each<{ amount: Amount; currency?: string; options?: CurrencyFormatOptions; text: string }>([
  { amount: 0, text: '0,00' },
  { amount: 1.005, text: '1,01' },
  { amount: 0.005, text: '0,01' },
  { amount: 0.004, text: '0,00' },
  { amount: 999.995, text: '1.000,00' },
  { amount: 0.1 + 0.2, text: '0,30' },
  { amount: 1e21, text: '1.000.000.000.000.000.000.000,00' },
  { amount: 1234567.891, currency: 'JPY', text: '1.234.568' },
  { amount: 0.5, currency: 'ISK', text: '1' },
  { amount: 12.5, currency: 'KWD', text: '12,500' },
  { amount: 12.5, currency: 'HUF', text: '12,50' },
  { amount: '1234.5 kr', text: '1.234,50' },
  { amount: 'kr 5', text: 'NaN' },
  { amount: 10, currency: '', text: '' },
  { amount: getDecimalDescription(10, 4), text: '10,00' },
  { amount: 10, options: { intl: { minimumFractionDigits: 4 } }, text: '10,0000' },
  { amount: 10.5, options: { intl: { maximumFractionDigits: 0 } }, text: '11' },
  { amount: 1234.5, options: inDecimalStyle, text: '1.234,5' },
  { amount: 1234.567, options: inDecimalStyle, text: '1.234,57' },
  { amount: 12, options: { ...inDecimalStyle, showCurrencyDisplay: true }, text: '12 DKK' },
  { amount: -12, options: formatWithCurrencyCode('SEK'), text: '-12,00 SEK' },
  { amount: -12, options: formatWithCurrencySymbol('DKK'), text: '-12,00_kr.' },
])(
  'the Danish amount of $amount $currency is $text',
  ({ amount, currency = 'DKK', options, text }) => {
    expect(visible(DAI18nLocale.formatCurrency(amount, currency, options))).toBe(text);
  },
);

test.each([
  { formats: DAI18nLocale, currency: 'DKK', symbol: 'kr.', text: '-1.234,50_kr.' },
  { formats: NBI18nLocale, currency: 'NOK', symbol: 'kr', text: '-1_234,50_kr' },
  { formats: SEI18nLocale, currency: 'SEK', symbol: 'SEK', text: '-1_234,50_SEK' },
  { formats: SEI18nLocale, currency: 'NOK', symbol: 'NOK', text: '-1_234,50_NOK' },
  { formats: ENI18nLocale, currency: 'EUR', symbol: '€', text: '-€1,234.50' },
  { formats: ENI18nLocale, currency: 'DKK', symbol: 'DKK', text: '-DKK_1,234.50' },
])('$currency in $formats.locale has the symbol $symbol', ({ formats, currency, symbol, text }) => {
  expect(formats.getCurrencySymbol(currency)).toBe(symbol);
  const options = formatWithCurrencySymbol(currency);
  expect(visible(formats.formatCurrency(-1234.5, currency, options))).toBe(text);
});

test.each([
  [{ amount: 0, currencyCode: 'SEK' }, '0,00 SEK'],
  [{ amount: getDecimalDescription(-12, 2), currencyCode: 'DKK' }, '-12,00 DKK'],
  [{ currencyCode: 'DKK' }, ''],
  [undefined, ''],
])('the money %j is written as "%s"', (money, text) => {
  expect(formatMoney(DAI18nLocale, money)).toBe(text);
});

test.each([
  { value: 1111, text: '1.111' },
  { value: 0.12345, text: '0,123' },
  { value: 0.0005, text: '0,001' },
  { value: 1e-9, text: '0' },
  { value: 12, formatOptions: { minimumFractionDigits: 2 }, text: '12,00' },
  { value: 1.23456, formatOptions: { minimumFractionDigits: 4 }, text: '1,2346' },
  {
    value: 7,
    formatOptions: { currency: 'DKK', currencyDisplay: CurrencyDisplay.Code },
    text: '7',
  },
])('the Danish number $value is $text', ({ value, formatOptions, text }) => {
  expect(DAI18nLocale.formatNumber({ value, formatOptions })).toBe(text);
});

test('a currency code that is none is refused', () => {
  expect(() => DAI18nLocale.formatCurrency(1, 'kr')).toThrow(RangeError);
  expect(() =>
    DAI18nLocale.formatNumber({ value: 1, formatOptions: { style: 'currency' } }),
  ).toThrow(TypeError);
});
