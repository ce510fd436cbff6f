import { GiroSystemTypeSE } from '~/api/types/enums';

/** Any system but PlusGiro is written as BankGiro. Some of the bank's numbers have their hyphen already. */
export const formatSwedishGiroNumber = (number: string, system: string): string => {
  const digits = number.replaceAll('-', '');
  const tailLength = system === GiroSystemTypeSE.PLUSGIRO ? 1 : 4;
  return `${digits.slice(0, -tailLength)}-${digits.slice(-tailLength)}`;
};

export const formatSwedishPlusGiroNumber = (number: string): string =>
  formatSwedishGiroNumber(number, GiroSystemTypeSE.PLUSGIRO);

export const formatSwedishBankGiroNumber = (number: string): string =>
  formatSwedishGiroNumber(number, GiroSystemTypeSE.BANKGIRO);
