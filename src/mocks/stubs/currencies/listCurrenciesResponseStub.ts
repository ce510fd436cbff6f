import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { Currency } from '~/api/types/currencies';

export const listCurrenciesResponseStub = (): readonly Currency[] =>
  Object.values(CurrencyCode).map((currencyCode) => ({
    currencyCode,
    isDefault: currencyCode === CurrencyCode.DKK,
  }));
