import { Country } from '~/api/types/Country';
import { disposableBalanceFirst } from './balanceOrders';
import type { CountryDescription } from './CountryDescription';
import { formatSwedishGiroNumber } from './formatSwedishGiroNumber';

const SHORT_LENGTH = 7;
const FULL_LENGTH = 10;

const formatAccountNumber = (accountNumber = '', shortForm = false): string => {
  if (!accountNumber) {
    return '';
  }
  const isShort = shortForm && accountNumber.length <= SHORT_LENGTH;
  return accountNumber.padStart(isShort ? SHORT_LENGTH : FULL_LENGTH, '0').replace(/.{3}/g, '$& ');
};

export const SECountryDescription: CountryDescription = {
  country: Country.SE,
  ...disposableBalanceFirst,
  formatAccountNumber,
  formatClearingNumber: (clearingNumber) => clearingNumber,
  formatAccountAndClearingNumber: (accountNumber, clearingNumber, shortForm) =>
    [clearingNumber, formatAccountNumber(accountNumber, shortForm)].filter(Boolean).join(' '),
  getDefaultReceiverText: (first, second) => `${first} ${second}`,
  formatGiroNumber: ({ giroNumber, giroType }) =>
    giroType ? formatSwedishGiroNumber(giroNumber, giroType) : '',
};
