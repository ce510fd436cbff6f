import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';

/** The local currency of each country that is served. */
export const countryToCurrencyCode: Readonly<Partial<Record<Country, CurrencyCode>>> = {
  [Country.DK]: CurrencyCode.DKK,
  [Country.FO]: CurrencyCode.DKK,
  [Country.NO]: CurrencyCode.NOK,
  [Country.SE]: CurrencyCode.SEK,
};
