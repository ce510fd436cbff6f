import { Country } from '~/api/types/Country';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

const currencyMap = {
  DKK: { countryLabel: 'Danmark', currencyLabel: 'Danske kroner', countryCode: Country.DK },
  SEK: { countryLabel: 'Sverige', currencyLabel: 'Svenske kroner', countryCode: Country.SE },
  NOK: { countryLabel: 'Norge', currencyLabel: 'Norske kroner', countryCode: Country.NO },
  EUR: { countryLabel: 'EU', currencyLabel: 'Euro', countryCode: Country.EU },
  USD: { countryLabel: 'USA', currencyLabel: 'Amerikanske dollar', countryCode: Country.US },
  CAD: { countryLabel: 'Canada', currencyLabel: 'Canadiske dollar', countryCode: Country.CA },
  AUD: { countryLabel: 'Australien', currencyLabel: 'Australske dollar', countryCode: Country.AU },
  JPY: { countryLabel: 'Japan', currencyLabel: 'Japanese yen', countryCode: Country.JP },
  AED: {
    countryLabel: 'United Arab Emirates',
    currencyLabel: 'United Arab Emirates dirham',
    countryCode: Country.AE,
  },
  BTN: { countryLabel: 'Bhutan', currencyLabel: 'Bhutanese ngultrum', countryCode: Country.BT },
  INR: { countryLabel: 'India', currencyLabel: 'Indian rupee', countryCode: Country.IN },
  CHF: { countryLabel: 'Switzerland', currencyLabel: 'Swiss franc', countryCode: Country.CH },
  NZD: {
    countryLabel: 'New Zealand',
    currencyLabel: 'New Zealand dollar',
    countryCode: Country.NZ,
  },
  CNY: { countryLabel: 'China', currencyLabel: 'Renminbi', countryCode: Country.CN },
  CZK: { countryLabel: 'Czechia', currencyLabel: 'Czech koruna', countryCode: Country.CZ },
  EEK: { countryLabel: 'Estonia', currencyLabel: 'Estonian kroon', countryCode: Country.EE },
  GBP: { countryLabel: 'United Kingdom', currencyLabel: 'Sterling', countryCode: Country.GB },
  HKD: { countryLabel: 'Hong Kong', currencyLabel: 'Hong Kong dollar', countryCode: Country.HK },
  HRK: { countryLabel: 'Croatia', currencyLabel: 'Croatian kuna', countryCode: Country.HR },
  HUF: { countryLabel: 'Hungary', currencyLabel: 'Hungarian forint', countryCode: Country.HU },
  ILS: { countryLabel: 'Israel', currencyLabel: 'Israeli new shekel', countryCode: Country.IL },
  KWD: { countryLabel: 'Kuwait', currencyLabel: 'Kuwaiti dinar', countryCode: Country.KW },
  MXN: { countryLabel: 'Mexico', currencyLabel: 'Mexican peso', countryCode: Country.MX },
  PLN: { countryLabel: 'Poland', currencyLabel: 'Polish złoty', countryCode: Country.PL },
  QAR: { countryLabel: 'Qatar', currencyLabel: 'Qatari riyal', countryCode: Country.QA },
  RON: { countryLabel: 'Romania', currencyLabel: 'Romanian leu', countryCode: Country.RO },
  SAR: { countryLabel: 'Saudi Arabia', currencyLabel: 'Saudi riyal', countryCode: Country.SA },
  SGD: { countryLabel: 'Singapore', currencyLabel: 'Singapore dollar', countryCode: Country.SG },
  THB: { countryLabel: 'Thailand', currencyLabel: 'Thai baht', countryCode: Country.TH },
  TRY: { countryLabel: 'Turkey', currencyLabel: 'Turkish lira', countryCode: Country.TR },
  ZAR: {
    countryLabel: 'South Africa',
    currencyLabel: 'South African rand',
    countryCode: Country.ZA,
  },
};

export const SelectCurrencySceneMockDK: SceneRendering = {
  id: SceneType.SELECT_CURRENCY,
  type: SceneType.SELECT_CURRENCY,
  contextModel: {
    sceneTitle: 'Vælg valuta',
    allCurrenciesHeadline: 'Alle valutaer',
    latestUsedCurrenciesHeadline: 'Senest brugte valutaer',
    searchPlaceholder: 'Søg efter land eller valuta',
    currencyMap,
  },
};
export const SelectCurrencySceneMockFO = SelectCurrencySceneMockDK;
export const SelectCurrencySceneMockNO = SelectCurrencySceneMockDK;
export const SelectCurrencySceneMockSE = SelectCurrencySceneMockDK;
