import type { CurrencyLabelMapEntry } from '../useLookupCurrencyLabelMapEntry';

export type CurrencyListItem = CurrencyLabelMapEntry & { currencyCode: string };

type CurrencyMap = Readonly<Record<string, CurrencyLabelMapEntry | undefined>>;

/** Without the currencies that the bank's content doesn't name. */
export const createCurrencyListItems = (
  currencyCodes: readonly string[],
  currencyMap: CurrencyMap,
): CurrencyListItem[] =>
  currencyCodes.flatMap((currencyCode) => {
    const entry = currencyMap[currencyCode];
    return entry ? [{ ...entry, currencyCode }] : [];
  });

export const searchCurrencies = (items: readonly CurrencyListItem[], searchQuery: string) => {
  const query = searchQuery.toLowerCase();
  return items.filter(({ countryLabel, currencyLabel, currencyCode }) =>
    [countryLabel, currencyLabel, currencyCode].some((text) => text.toLowerCase().includes(query)),
  );
};
