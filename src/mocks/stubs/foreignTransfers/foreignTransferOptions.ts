import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  CostType,
  type ForeignTransferOptions,
  TransferPriority,
} from '~/api/types/foreignTransfers';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { clearingCodeMock, paymentCodeMock } from './transferCodes';

const { USD, EUR, GBP, SEK, NOK, DKK } = CurrencyCode;

/** What the bank offers for payments abroad. */
export const foreignTransferOptions = (): ForeignTransferOptions => {
  const currencyCode = getLocalCurrency();
  const getFee = (flatRate: number, percentualRate?: number) => ({
    fee: { currencyCode, flatRate, percentualRate },
  });
  return {
    transferPriority: [
      { value: TransferPriority.ORDINARY, ...getFee(50, 0) },
      { value: TransferPriority.URGENT, ...getFee(290, 0.1) },
    ],
    costType: [
      { value: CostType.SHARED, isDefault: true, ...getFee(50) },
      { value: CostType.SENDERPAYS, ...getFee(200) },
    ],
    blacklistedCountries: [],
    currencyCode: [...new Set([currencyCode, EUR, USD, GBP, SEK, NOK, DKK])].map((value) => ({
      value,
      isDefault: value === currencyCode,
    })),
    paymentCode: paymentCodeMock,
    clearingCode: clearingCodeMock,
  };
};
