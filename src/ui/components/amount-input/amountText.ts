/** Keys beside the digits, as the app's own keyboard sends them. */
export const AmountInputKey = {
  BACKSPACE: 'Backspace',
  ENTER: 'Enter',
  SPACE: ' ',
  COMMA: ',',
  DOT: '.',
} as const;

const LONGEST_TEXT = 12;

const readNumber = (text: string) => Number.parseFloat(text) || 0;

const withoutNothing = (text: string) => (text === '' || text === '-' ? '0' : text);

/**
 * The typed text after a key. It holds digits, at most one separator, which is a dot in every
 * language, and a leading minus where the amount was negative from the start.
 */
export const charInputFilter = (text: string, key: string, maximumFractionDigits: number) => {
  const base = withoutNothing(text);
  if (key === AmountInputKey.BACKSPACE) {
    return withoutNothing(base.slice(0, -1));
  }
  const isSeparator = key === AmountInputKey.COMMA || key === AmountInputKey.DOT;
  if (!isSeparator && !/^\d$/.test(key)) {
    return base;
  }
  if (isSeparator) {
    return base.includes('.') ? base : `${base}.`;
  }
  const [, fraction] = base.split('.');
  return fraction !== undefined && fraction.length >= maximumFractionDigits ? base : base + key;
};

/** What was typed, and the number that it stands for. */
export type TypedAmount = { text: string; value: number | string };

/** An amount that was set by the owner. */
export const toTypedAmount = (value: number | string): TypedAmount => ({
  text: value === 0 ? '' : String(value),
  value,
});

/**
 * Nothing for a key after which the text is too long: it is as if it hadn't been pressed. So an owner's
 * amount that is longer still stays until the owner sets another one.
 */
export const applyKey = (text: string, key: string, maximumFractionDigits: number) => {
  const filtered = charInputFilter(text, key, maximumFractionDigits);
  const normalized = /^[0.]/.test(filtered) ? `0${filtered.replace(/^0+/, '')}` : filtered;
  return normalized.replace('.', '').length > LONGEST_TEXT
    ? undefined
    : { text: normalized, value: readNumber(filtered) };
};

/**
 * The text to show: the formatted number, and behind it what a number can't hold, a separator at the
 * end or zeros after it.
 */
export const outputFormatter = (text: string, formatted: string, decimalSeparator: string) => {
  if (text.endsWith('.')) {
    return formatted + decimalSeparator;
  }
  if (/^(0*|-*)$/.test(text)) {
    return '0';
  }
  const [, fraction = ''] = text.split('.');
  const zeros = fraction.match(/0+$/)?.[0] ?? '';
  return formatted + (zeros && zeros === fraction ? decimalSeparator : '') + zeros;
};
