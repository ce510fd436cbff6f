import { Country } from '~/api/types/Country';
import { disposableBalanceFirst } from './balanceOrders';
import type { CountryDescription } from './CountryDescription';
import { getWholeAccountNumberNO } from './getWholeAccountNumberNO';

const formatAccountNumber = (accountNumber = ''): string =>
  accountNumber.length > 6
    ? `${accountNumber.slice(0, 4)}.${accountNumber.slice(4, 6)}.${accountNumber.slice(6)}`
    : accountNumber;

export const NOCountryDescription: CountryDescription = {
  country: Country.NO,
  ...disposableBalanceFirst,
  formatAccountNumber,
  formatClearingNumber: (clearingNumber) => clearingNumber,
  formatAccountAndClearingNumber: (accountNumber = '', clearingNumber) =>
    formatAccountNumber(getWholeAccountNumberNO(accountNumber, clearingNumber)),
  getDefaultReceiverText: () => '',
  formatGiroNumber: ({ giroNumber }) => formatAccountNumber(giroNumber),
};
