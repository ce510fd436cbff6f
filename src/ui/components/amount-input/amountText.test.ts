import {
  DAI18nLocale,
  ENI18nLocale,
  FOI18nLocale,
  SEI18nLocale,
} from '~/content/formatting/i18nLocales';
import { applyKey, outputFormatter } from './amountText';

const type = (keys: string, { start = '', digits = 2, locale = DAI18nLocale } = {}) => {
  let typed: { text: string; value: number } = { text: start, value: Number(start) };
  for (const key of keys.replaceAll('<', '\b')) {
    const name = key === '\b' ? 'Backspace' : key;
    typed = applyKey(typed.text, name, digits) ?? typed;
  }
  const formatted = locale.formatCurrency(typed.value, 'DKK', {
    intl: { style: 'decimal', maximumFractionDigits: digits },
  });
  const { decimalSeparator } = locale.numberSeparators();
  return [typed.text, outputFormatter(typed.text, formatted, decimalSeparator), typed.value];
};

test.each([
  ['0', {}, '0', '0', 0],
  ['5', {}, '05', '5', 5],
  [',', {}, '0.', '0,', 0],
  ['5,,', {}, '05.', '5,', 5],
  ['5,201', {}, '05.20', '5,20', 5.2],
  ['5,00', {}, '05.00', '5,00', 5],
  ['5,2<', {}, '05.', '5,', 5],
  ['5<<', {}, '0', '0', 0],
  ['<', { start: '-5' }, '0', '0', 0],
  ['3', { start: '-5' }, '-53', '-53', -53],
  ['5,7', { digits: 0 }, '05.', '5,', 5],
  ['9999999999999', {}, '099999999999', '99.999.999.999', 99999999999],
  ['99999999999,5', {}, '099999999999.', '99.999.999.999,', 99999999999],
  ['9999999999', { start: '100' }, '100999999999', '100.999.999.999', 100999999999],
  ['7', { start: '200.324' }, '200.324', '200,32', 200.324],
  ['<', { start: '200.324' }, '200.32', '200,32', 200.32],
  ['7<', { start: '0.30000000000000004' }, '0.30000000000000004', '0,3', 0.30000000000000004],
  ['1234.50', { locale: ENI18nLocale }, '01234.50', '1,234.50', 1234.5],
  ['1234,5', { locale: FOI18nLocale }, '01234.5', '1.234,5', 1234.5],
  ['1234,0', { locale: SEI18nLocale }, '01234.0', '1\u00a0234,0', 1234],
  ['1 2Enter3', {}, '0123', '123', 123],
])('the keys %s %j give the text %s, shown as %s', (keys, options, text, shown, value) => {
  expect(type(keys, options)).toEqual([text, shown, value]);
});
