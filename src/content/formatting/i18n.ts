import { isTarnAccount } from '~/api/guards/accountGuards';
import type { TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import type { Locale } from '~/api/types/Locale';
import type { CountryDescription } from './CountryDescription';
import { DKCountryDescription, FOCountryDescription } from './DKCountryDescription';
import { getI18nLocale, type I18nLocale } from './i18nLocales';
import { NOCountryDescription } from './NOCountryDescription';
import { SECountryDescription } from './SECountryDescription';

/** An account at the bank, or one at another bank, which comes as its number alone. */
type IdentifiableAccount =
  | Pick<TarnAccount, 'ownerList' | 'accountNumber' | 'accountClearingNumber'>
  | { readonly accountNumber: string };

interface I18nCommon {
  readonly formatAccountIdentifier: (account: IdentifiableAccount, shortForm?: boolean) => string;
}

/** Everything that writes money, numbers and dates, for the bank's country and the user's language. */
export type I18n = CountryDescription & I18nLocale & I18nCommon;

export const getI18nCountry = (country: Country): CountryDescription => {
  switch (country) {
    case Country.DK:
      return DKCountryDescription;
    case Country.FO:
      return FOCountryDescription;
    case Country.NO:
      return NOCountryDescription;
    case Country.SE:
      return SECountryDescription;
    default:
      throw new Error(`Provided country not supported: ${country}`);
  }
};

export const getI18nCommon = (country: CountryDescription): I18nCommon => ({
  formatAccountIdentifier: (account, shortForm) =>
    isTarnAccount(account)
      ? country.formatAccountAndClearingNumber(
          account.accountNumber,
          account.accountClearingNumber,
          shortForm,
        )
      : account.accountNumber,
});

export const i18n = (country: Country, locale: Locale): I18n => {
  const countryDescription = getI18nCountry(country);
  return {
    ...countryDescription,
    // A language without formats leaves these members out.
    ...(getI18nLocale(locale) as I18nLocale),
    ...getI18nCommon(countryDescription),
  };
};
