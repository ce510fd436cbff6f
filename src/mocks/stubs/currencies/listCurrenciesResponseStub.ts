import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { Currency } from '~/api/types/currencies';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';

export const listCurrenciesResponseStub = (): readonly Currency[] => {
  const nationalCurrency = getLocalCurrency();
  return Object.values(CurrencyCode).map((currencyCode) => ({
    currencyCode,
    isDefault: currencyCode === nationalCurrency,
  }));
};
