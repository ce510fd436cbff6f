import type { NumberLocale } from './numberLocales';

interface DecimalOptions {
  readonly minimumFractionDigits: number;
  readonly maximumFractionDigits: number;
  /** Moves the decimal point to the right, without the error of a multiplication. */
  readonly shift?: number;
}

/** "199" to "200", "99" to "100", and nothing to "1". */
const increment = (digits: string): string =>
  digits.replace(
    /(\d?)(9*)$/,
    (_, digit: string, nines: string) => `${Number(digit) + 1}${'0'.repeat(nines.length)}`,
  );

/**
 * The number without its sign. It rounds the shortest decimal text of the number, half up: 1.005
 * gives 1.01, although the binary number lies a little below it.
 */
export const formatDecimal = (
  value: number,
  { groupingSeparator, decimalSeparator }: NumberLocale,
  { minimumFractionDigits, maximumFractionDigits, shift = 0 }: DecimalOptions,
): string => {
  if (Number.isNaN(value)) {
    return 'NaN';
  }
  if (!Number.isFinite(value)) {
    return '∞';
  }
  const [mantissa = '', exponent] = Math.abs(value).toExponential().split('e');
  const digits = mantissa.replace('.', '');
  const kept = 1 + Number(exponent) + shift + maximumFractionDigits;
  const truncated = digits.slice(0, Math.max(kept, 0)).padEnd(kept, '0');
  const roundsUp = kept >= 0 && (digits[kept] ?? '0') >= '5';

  const units = (roundsUp ? increment(truncated) : truncated)
    .replace(/^0+/, '')
    .padStart(maximumFractionDigits + 1, '0');
  const pointIndex = units.length - maximumFractionDigits;
  const integer = units.slice(0, pointIndex).replace(/\B(?=(\d{3})+$)/g, groupingSeparator);
  const fraction = units.slice(pointIndex).replace(/0+$/, '').padEnd(minimumFractionDigits, '0');
  return fraction === '' ? integer : `${integer}${decimalSeparator}${fraction}`;
};
