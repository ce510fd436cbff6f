import { CurrencyCode } from '~/api/types/CurrencyCode';
import appConfig from '~/app/appConfig';
import { countryToCurrencyCode } from '~/ui/scenes/inputs/shared/countryToCurrencyCode';

/** Of the country that the demo shows: the currency of its customer's accounts and payments. */
export const LOCAL_CURRENCY =
  countryToCurrencyCode[appConfig.interception.country] ?? CurrencyCode.DKK;
