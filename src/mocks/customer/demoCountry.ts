import { Country } from '~/api/types/Country';
import appConfig from '~/app/appConfig';

/** The countries that the demo has a customer in. */
export type DemoCountry = 'DK' | 'FO' | 'NO' | 'SE';

const isDemoCountry = (country: string): country is DemoCountry =>
  country === Country.DK ||
  country === Country.FO ||
  country === Country.NO ||
  country === Country.SE;

let shownCountry: string | undefined;

/** The customer is at home where the bank's content comes from. */
export const showCountry = (country: string) => {
  shownCountry = country;
};

export const getDemoCountry = (): DemoCountry => {
  const country = shownCountry ?? appConfig.interception.country;
  return isDemoCountry(country) ? country : Country.DK;
};
