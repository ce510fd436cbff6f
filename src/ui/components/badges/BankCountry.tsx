import type { ReactNode } from 'react';
import type { Country } from '~/api/types/Country';
import { useIntl } from '~/content/formatting/useIntl';

type Countries = Country | readonly Country[];
type Props = {
  country?: Countries;
  /** Not looked at when `country` is given. */
  exclude?: Countries;
  children?: ReactNode;
};

const includes = (countries: Countries, country: Country) =>
  (Array.isArray(countries) ? countries : [countries]).includes(country);

/** Draws its children only for banks in some countries. */
export const BankCountry = ({ country, exclude, children }: Props) => {
  const { country: bankCountry } = useIntl();
  const isShown = country
    ? includes(country, bankCountry)
    : exclude !== undefined && !includes(exclude, bankCountry);
  return isShown ? children : null;
};
