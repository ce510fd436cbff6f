import { GiroSystemTypeSE } from '~/api/types/enums';

/** Any system but PlusGiro is written as BankGiro. */
export const formatSwedishGiroNumber = (number: string, system: string): string => {
  const tailLength = system === GiroSystemTypeSE.PLUSGIRO ? 1 : 4;
  return `${number.slice(0, -tailLength)}-${number.slice(-tailLength)}`;
};

export const formatSwedishPlusGiroNumber = (number: string): string =>
  formatSwedishGiroNumber(number, GiroSystemTypeSE.PLUSGIRO);

export const formatSwedishBankGiroNumber = (number: string): string =>
  formatSwedishGiroNumber(number, GiroSystemTypeSE.BANKGIRO);
