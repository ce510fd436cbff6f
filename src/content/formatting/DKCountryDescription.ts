import { isGiroTypeDK } from '~/api/guards/giroGuards';
import { Country } from '~/api/types/Country';
import type { GiroData } from '~/api/types/giro';
import { bookedBalanceFirst } from './balanceOrders';
import type { CountryDescription } from './CountryDescription';
import getGiroFieldConfig from './getGiroFieldConfig';

const formatAccountNumber = (accountNumber = ''): string =>
  accountNumber ? accountNumber.padStart(10, '0') : '';

/** A blank stands for an identification not typed yet: it must not become a row of zeros. */
const padIdentification = (identification: string, giroType: string | undefined): string =>
  isGiroTypeDK(giroType) && identification.trim() !== ''
    ? identification.padStart(getGiroFieldConfig(giroType).debitorId?.maxLength ?? 0, '0')
    : identification;

/** The line at the foot of a payment slip: "+71 < 000000000000042 + 87654321". */
const formatGiroNumber = ({ giroNumber, giroType, ocr }: GiroData): string => {
  const head = giroType ? `+${giroType} <` : '';
  const identification = ocr ? ` ${padIdentification(ocr, giroType)} +` : '';
  return `${head}${identification} ${giroNumber}`;
};

export const DKCountryDescription: CountryDescription = {
  country: Country.DK,
  ...bookedBalanceFirst,
  formatAccountNumber,
  formatClearingNumber: (clearingNumber) => clearingNumber,
  formatAccountAndClearingNumber: (accountNumber, clearingNumber) =>
    [clearingNumber, formatAccountNumber(accountNumber)].filter(Boolean).join(' '),
  getDefaultReceiverText: (first, second) => `${first} ${second}`,
  formatGiroNumber,
};

export const FOCountryDescription: CountryDescription = {
  ...DKCountryDescription,
  country: Country.FO,
};
