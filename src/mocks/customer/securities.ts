/*
 * Holds the securities of the demo and derives their latest prices, changes and history. Short
 * tables for each market are expanded once, when the module loads, into a single list that the
 * lookups share. No price is stored: each security carries the seed, level and risk that the price
 * formula needs, so the latest price and a chart agree wherever they ask for the same moment.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  type ChangeToday,
  InvestmentHistoryUnit,
  MarketCountry,
  type PricePoint,
  SecurityType,
} from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';
import { dateUtc } from '~/base/helpers/dates';
import { getExchangeRate } from '~/mocks/stubs/currencies/convertCurrencyResponseStub';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { getDemoCountry } from './demoCountry';
import { getDemoCustomer } from './getDemoCustomer';
import {
  getClosing,
  getClosingBefore,
  getPriceAt,
  listPriceMoments,
  type PriceFacts,
} from './prices';

export type DemoSecurity = PriceFacts & {
  readonly securityCombinedKey: string;
  readonly securityName: string;
  readonly isin: string;
  readonly securityType: SecurityType;
  readonly country: MarketCountry;
  readonly currency: CurrencyCode;
  readonly branch: string;
  /** Traded on an ordinary day. */
  readonly volume: number;
};

const { DK, NO, SE } = MarketCountry;
const { SHARE, BOND, FUND } = SecurityType;

const currencies = {
  DK: CurrencyCode.DKK,
  NO: CurrencyCode.NOK,
  SE: CurrencyCode.SEK,
  FI: CurrencyCode.EUR,
} as const;

/**
 * Scales the exponent of the price formula. The heights of its swings add up to 0.3825, so apart
 * from the yearly growth a share stays within about 47 percent above its level, and a bond within
 * about 3 percent.
 */
const risks = { SHARE: 1, FUND: 0.5, BOND: 0.08, OTHER: 1 } as const;

type Facts = readonly [name: string, level: number, volume: number, branch: string];

const companies: Readonly<Record<'DK' | 'NO' | 'SE', readonly Facts[]>> = {
  DK: [
    ['Birkelund Pharma', 742, 1_240_000, 'Sundhed'],
    ['Klitgaard Rederi', 11_350, 18_400, 'Transport'],
    ['Egelys Energi', 318, 864_000, 'Forsyning'],
    ['Månedal Smykker', 1_094, 212_000, 'Forbrugsgoder'],
    ['Vesterklint Forsikring', 168, 433_000, 'Finans'],
    ['Stenvang Cement', 386, 97_000, 'Industri'],
    ['Lyngholm Software', 94.5, 308_000, 'Teknologi'],
    ['Rugmark Bryggeri', 903, 156_000, 'Fødevarer'],
  ],
  NO: [
    ['Nordvik Sjømat', 214, 512_000, 'Mat'],
    ['Fjellbekk Kraft', 263, 1_870_000, 'Energi'],
    ['Skarvøy Shipping', 71.4, 640_000, 'Transport'],
    ['Granmo Industri', 148, 221_000, 'Industri'],
    ['Lyngheim Programvare', 386, 84_000, 'Teknologi'],
    ['Havdal Forsikring', 197, 276_000, 'Finans'],
  ],
  SE: [
    ['Eklysa Energi', 142, 934_000, 'Energi'],
    ['Norrskogens Trä', 96.2, 1_105_000, 'Skog'],
    ['Björklunga Stål', 284, 768_000, 'Industri'],
    ['Västklint Försäkring', 217, 391_000, 'Finans'],
    ['Fyrkulla Nät', 33.8, 2_210_000, 'Telekom'],
    ['Älvbro Teknik', 512, 187_000, 'Teknik'],
    ['Granlunda Fastigheter', 61.7, 455_000, 'Fastigheter'],
  ],
};

/**
 * Sharing the type of the companies makes all three markets required, so the lookup by country
 * below can't miss.
 */
const funds: typeof companies = {
  DK: [
    ['Havtorn Globale Aktier', 231, 9_400, 'Aktier'],
    ['Havtorn Danske Obligationer', 104, 7_200, 'Obligationer'],
    ['Solgry Klima Indeks', 158, 5_100, 'Aktier'],
  ],
  NO: [
    ['Havtorn Global Indeks', 312, 8_800, 'Aksjer'],
    ['Havtorn Norsk Rente', 101, 6_300, 'Renter'],
  ],
  SE: [
    ['Havtorn Sverige Index', 284, 12_600, 'Aktier'],
    ['Havtorn Global Småbolag', 176, 8_100, 'Aktier'],
    ['Solglimt Hållbar Ränta', 112, 6_900, 'Räntor'],
  ],
};

const bonds: typeof companies = {
  DK: [
    ['Klint Kredit 4 % 2056', 98.6, 2_400_000, 'Realkredit'],
    ['Klint Kredit 1 % 2030', 95.1, 1_150_000, 'Realkredit'],
  ],
  NO: [['Klint Kreditt 3,5 % 2031', 99.2, 860_000, 'Boligkreditt']],
  SE: [['Klint Bolån 3 % 2029', 100.4, 1_020_000, 'Bostadsobligationer']],
};

const createSecurities = (
  country: 'DK' | 'NO' | 'SE',
  securityType: SecurityType,
  list: readonly Facts[],
): DemoSecurity[] =>
  list.map(([securityName, level, volume, branch], index) => {
    // The first share gives 11, and in Denmark the isin DK0090011004 with its twelve characters.
    // That length holds for up to nine entries in a list, as a tenth would add a digit here.
    const number = `${{ SHARE: 1, BOND: 2, FUND: 3, OTHER: 4 }[securityType]}${index + 1}`;
    // A key such as DK-share-1 comes from the place in the list, and the seed is computed from its
    // letters. Append new entries at the end: one put in front gives those behind it other keys
    // and price curves, and a holding that names a key would then mean another security.
    const key = `${country}-${securityType.toLowerCase()}-${index + 1}`;
    return {
      securityCombinedKey: key,
      securityName,
      isin: `${country}00900${number}00${(index * 3 + 4) % 10}`,
      securityType,
      country,
      currency: currencies[country],
      branch,
      volume,
      level,
      risk: risks[securityType],
      seed: [...key].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 100_000,
    };
  });

const securities: readonly DemoSecurity[] = ([DK, NO, SE] as const).flatMap((country) => [
  ...createSecurities(country, SHARE, companies[country]),
  ...createSecurities(country, BOND, bonds[country]),
  ...createSecurities(country, FUND, funds[country]),
]);

export const listSecurities = () => securities;

export const findSecurity = (securityCombinedKey: string) =>
  securities.find((security) => security.securityCombinedKey === securityCombinedKey);

/**
 * For keys that must exist, such as those of holdings; findSecurity leaves a missing one to the
 * caller.
 */
export const getSecurity = (securityCombinedKey: string) =>
  assertExists(findSecurity(securityCombinedKey), 'Expected a security of the demo');

/** What the money of the security's market is worth in the customer's. */
export const getRateOf = ({ currency }: DemoSecurity) =>
  getExchangeRate(currency, getDemoCustomer().currency);

/** Where the customer's own securities are traded. */
export const getHomeMarket = () => {
  // The Faroe Islands have no list of their own here, so their customers trade on the Danish
  // market.
  const country = getDemoCountry();
  return country === 'FO' ? DK : country;
};

/**
 * Rounds to hundredths of a percent: from 200 to 203 is 0.015, which becomes 150 and then 1.5. A
 * start of zero gives 0, as there is nothing to divide by.
 */
export const toPercentage = (from: number, to: number) =>
  amount(from === 0 ? 0 : Math.round(((to - from) / from) * 10_000) / 100);

/**
 * The difference is rounded again, because subtracting two prices with decimals can leave a tiny
 * remainder.
 */
export const describeChange = (from: number, to: number, currency: CurrencyCode): ChangeToday => ({
  percentage: toPercentage(from, to),
  value: money(Math.round((to - from) * 100) / 100, currency),
});

/** The last price, and the one of the trading day before. */
export const getLatestPrices = (facts: PriceFacts) => {
  // Both prices are taken at closing time and weekends are skipped. On a Monday morning the latest
  // is therefore Friday's and the one before is Thursday's.
  const closing = getClosing(dateUtc());
  return {
    price: getPriceAt(facts, closing),
    before: getPriceAt(facts, getClosingBefore(closing)),
  };
};

const round = (price: number) => Math.round(price * 100) / 100;

/** The prices at which the bank itself trades at once. */
export const getInstantPrices = (facts: PriceFacts) => {
  // The bank sells 0.2 percent above the latest price and buys 0.2 percent below it, so a price of
  // 100 gives 100.2 and 99.8.
  const { price } = getLatestPrices(facts);
  return { buy: round(price * 1.002), sell: round(price * 0.998) };
};

type Period = { readonly startDateTime: string; readonly endDateTime: string };

/**
 * The limits of 1 and 7 days have to match those in listPriceMoments, or the unit would not fit
 * the distance between the points. Days are counted whole, so 47 hours still count as one day.
 */
const getUnit = (days: number) => {
  if (days <= 1) {
    return InvestmentHistoryUnit.FIVE_MINUTES;
  }
  return days <= 7 ? InvestmentHistoryUnit.HOUR : InvestmentHistoryUnit.DAY;
};

/**
 * For a period of up to one day the points are those of the last trading day at or before the end,
 * from 7 to 15 o'clock. Asked on a Sunday, they are Friday's and can lie before the start that is
 * returned.
 */
export const getPriceHistory = (
  facts: PriceFacts,
  currency: CurrencyCode,
  { startDateTime, endDateTime }: Period,
) => {
  const [start, end] = [dateUtc(startDateTime), dateUtc(endDateTime)];
  return {
    startDateTime,
    endDateTime,
    unit: getUnit(end.diff(start, 'day')),
    data: listPriceMoments(start, end).map(
      (moment): PricePoint => ({
        timeStamp: moment.toISOString(),
        closePrice: money(getPriceAt(facts, moment), currency),
      }),
    ),
  };
};
