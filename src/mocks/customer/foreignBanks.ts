import type { ForeignBank } from '~/api/types/foreignTransfers';

const known: Readonly<Record<string, Required<Pick<ForeignBank, 'name' | 'bicSwift'>>>> = {
  DE: { name: 'Kieler Hafenbank', bicSwift: 'KIELDEHH' },
  GB: { name: 'Old Harbour Bank', bicSwift: 'OHBKGB2L' },
  US: { name: 'First Lakeside Bank', bicSwift: 'FLSBUS44' },
};

const getBankOf = (countryCode: string) =>
  known[countryCode] ?? {
    name: `International Bank ${countryCode}`,
    bicSwift: `INTB${countryCode}2X`,
  };

const toDigits = (text: string) =>
  text.replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));

export const withoutBlanks = (number: string | undefined) =>
  (number ?? '').replaceAll(' ', '').toUpperCase();

/** Begins with a country and check digits, whether they are right or not. */
export const looksLikeIban = (accountNumber: string) =>
  /^[A-Z]{2}\d{2}[A-Z0-9]{10,30}$/.test(accountNumber);

export const isIban = (accountNumber: string) =>
  looksLikeIban(accountNumber) &&
  BigInt(toDigits(accountNumber.slice(4) + accountNumber.slice(0, 4))) % 97n === 1n;

/** The bank behind an IBAN. */
export const findBankOfIban = (accountNumber: string) => getBankOf(accountNumber.slice(0, 2));

/** The bank that a BIC stands for; its fifth and sixth letters are the country. */
export const findBankOfBic = (bicSwift: string) =>
  /^[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?$/.test(bicSwift)
    ? { ...getBankOf(bicSwift.slice(4, 6)), bicSwift }
    : undefined;
