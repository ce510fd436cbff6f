import { Country } from '~/api/types/Country';
import type { DemoCountry } from './demoCountry';

/** The last digit of a Norwegian number checks the others; a few numbers have none. */
const findNorwegianCheckDigit = (digits: string) => {
  const weights = [5, 4, 3, 2, 7, 6, 5, 4, 3, 2];
  const sum = weights.reduce((total, weight, index) => total + weight * Number(digits[index]), 0);
  return (11 - (sum % 11)) % 11;
};

/** An account's number, as the banks of the country write it. */
export const createAccountNumber = (
  country: DemoCountry,
  clearingNumber: string,
  serial: number,
): string => {
  if (country !== Country.NO) {
    return String(serial).padStart(10, '0');
  }
  const digits = `${clearingNumber}${String(serial).slice(-6).padStart(6, '0')}`;
  const checkDigit = findNorwegianCheckDigit(digits);
  return checkDigit === 10
    ? createAccountNumber(country, clearingNumber, serial + 1)
    : `${digits}${checkDigit}`;
};

const toDomesticPart = (country: DemoCountry, clearingNumber: string, accountNumber: string) => {
  switch (country) {
    case Country.NO:
      return accountNumber;
    case Country.SE:
      return `${clearingNumber.slice(0, 3)}${`${clearingNumber}${accountNumber}`.padStart(17, '0')}`;
    default:
      return `${clearingNumber}${accountNumber}`;
  }
};

const toIbanDigits = (text: string) =>
  text.replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));

/** The account's number as other countries know it, with its check digits. */
export const toIban = (
  country: DemoCountry,
  clearingNumber: string,
  accountNumber: string,
): string => {
  const domesticPart = toDomesticPart(country, clearingNumber, accountNumber);
  const rest = Number(BigInt(`${domesticPart}${toIbanDigits(country)}00`) % 97n);
  return `${country}${String(98 - rest).padStart(2, '0')}${domesticPart}`;
};
