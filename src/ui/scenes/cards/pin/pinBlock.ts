// What the bank and the app agree on about keys and PINs. All of it is text in hexadecimal digits.

export const PARSE_PIN_FORMAT_ERROR_MESSAGE = 'Only format 1 of ISO 9564 PIN allowed';

const toHex = (byte: number) => byte.toString(16).padStart(2, '0');

const toBytes = (hex: string) => (hex.match(/../g) ?? []).map((pair) => Number.parseInt(pair, 16));

/** The last bit says nothing: it makes the number of ones odd. */
const setParity = (byte: number) => {
  const ones = (byte >> 1).toString(2).replaceAll('0', '').length;
  return (byte & 0xfe) | (ones % 2 === 0 ? 1 : 0);
};

/** Makes a key for triple DES of 16 random bytes. */
export const createTransportKey = (randomBytes: Uint8Array): string =>
  Array.from(randomBytes, (byte) => toHex(setParity(byte))).join('');

export const xorHex = (first: string, second: string): string => {
  const others = toBytes(second);
  return toBytes(first)
    .map((byte, index) => toHex(byte ^ (others[index] ?? 0)))
    .join('')
    .toUpperCase();
};

/** Finds the PIN in its block: "1", the PIN's length, the PIN, and a filling. */
export const parsePin = (block: string): string => {
  if (!block.startsWith('1')) {
    throw new Error(PARSE_PIN_FORMAT_ERROR_MESSAGE);
  }
  return block.slice(2, 2 + Number.parseInt(block.charAt(1), 16));
};
