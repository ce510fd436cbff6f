import type { Currency } from '~/api/types/currencies';

export const sortByCurrencyCode = (currencies: readonly Currency[]): readonly Currency[] =>
  currencies
    .filter(({ currencyCode }) => currencyCode)
    .sort((first, second) => first.currencyCode.localeCompare(second.currencyCode));
