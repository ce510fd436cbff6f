import type { KidFormat } from '~/api/types/accounts';

const MIN_LENGTH = 4;
const MAX_LENGTH = 25;

/** The digits before the check character, the last one first. */
const getReversedBody = (kid: string) => [...kid.slice(0, -1)].reverse().map(Number);

export const validateModulus10 = (kid: string) => {
  if (!/^\d+$/.test(kid)) {
    return false;
  }
  const sum = getReversedBody(kid).reduce((total, digit, index) => {
    const product = digit * (index % 2 === 0 ? 2 : 1);
    return total + (product > 9 ? product - 9 : product);
  }, 0);
  return (10 - (sum % 10)) % 10 === Number(kid.at(-1));
};

/** A remainder of 1 has no check digit: "-" takes its place. */
export const validateModulus11 = (kid: string) => {
  if (!/^\d+[\d-]$/.test(kid)) {
    return false;
  }
  const sum = getReversedBody(kid).reduce(
    (total, digit, index) => total + digit * (2 + (index % 6)),
    0,
  );
  const remainder = sum % 11;
  const expected = remainder === 1 ? '-' : String((11 - remainder) % 11);
  return kid.endsWith(expected);
};

export const validateKid = (kid: string, modulus: number) =>
  kid.length >= MIN_LENGTH &&
  kid.length <= MAX_LENGTH &&
  (modulus === 10 ? validateModulus10(kid) : validateModulus11(kid));

/** Each receiver says which lengths its KIDs have, and how they are checked. */
export const validateKidFromFormats = (kid: string, formats: readonly KidFormat[]) => {
  const format = formats.find(({ length }) => length === kid.length);
  return format !== undefined && validateKid(kid, format.modulus);
};
