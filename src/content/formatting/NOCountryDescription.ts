import { Country } from '~/api/types/Country';
import { disposableBalanceFirst } from './balanceOrders';
import type { CountryDescription } from './CountryDescription';

const formatAccountNumber = (accountNumber = ''): string =>
  accountNumber.length > 6
    ? `${accountNumber.slice(0, 4)}.${accountNumber.slice(4, 6)}.${accountNumber.slice(6)}`
    : accountNumber;

export const NOCountryDescription: CountryDescription = {
  country: Country.NO,
  ...disposableBalanceFirst,
  formatAccountNumber,
  formatClearingNumber: (clearingNumber) => clearingNumber,
  formatAccountAndClearingNumber: (accountNumber = '', clearingNumber) => {
    // A full account number of eleven digits begins with the clearing number.
    const lacksClearingNumber = accountNumber.length <= 7;
    return formatAccountNumber(
      lacksClearingNumber && clearingNumber ? `${clearingNumber}${accountNumber}` : accountNumber,
    );
  },
  getDefaultReceiverText: () => '',
  formatGiroNumber: ({ giroNumber }) => formatAccountNumber(giroNumber),
};
