import { CurrencyCode } from '~/api/types/CurrencyCode';
import { type Market, MarketCountry, SecurityType } from '~/api/types/securities';
import { money } from '~/mocks/stubs/kit/amounts';
import type { PriceFacts } from './prices';
import { describeChange, getHomeMarket, getLatestPrices, listSecurities } from './securities';

type DemoMarket = PriceFacts &
  Pick<Market, 'symbol' | 'name' | 'countryCode'> & {
    /** Of its country's shares, the largest first. */
    readonly members: readonly [first: number, end?: number];
  };

type Facts = readonly [
  symbol: string,
  name: string,
  countryCode: 'DK' | 'NO' | 'SE',
  level: number,
  members: DemoMarket['members'],
];

const facts: readonly Facts[] = [
  ['OMXCPI', 'Alle danske aktier', MarketCountry.DK, 1121, [0]],
  ['OMXC25CAP', 'C25 Cap', MarketCountry.DK, 1547, [0, 6]],
  ['OMXCSCPI', 'Small Cap', MarketCountry.DK, 302, [4]],
  ['OMXSPI', 'Alla aktier', MarketCountry.SE, 739, [0]],
  ['OMXS30', 'OMXS30', MarketCountry.SE, 1849, [0, 5]],
  ['OMXSSCPI', 'Small Cap', MarketCountry.SE, 1113, [3]],
  ['NOALL', 'Alle norske aksjer', MarketCountry.NO, 1264, [0]],
];

const markets: readonly DemoMarket[] = facts.map(
  ([symbol, name, countryCode, level, members], index) => ({
    ...{ symbol, name, countryCode, level, members },
    seed: 900 + index,
    risk: 0.7,
  }),
);

const currencies = {
  DK: CurrencyCode.DKK,
  NO: CurrencyCode.NOK,
  SE: CurrencyCode.SEK,
  FI: CurrencyCode.EUR,
};

const describeMarket = (market: DemoMarket): Market => {
  const { symbol, name, countryCode } = market;
  const currency = currencies[countryCode];
  const { price, before } = getLatestPrices(market);
  const changeToday = describeChange(before, price, currency);
  return {
    ...{ symbol, name, countryCode, changeToday },
    marketCombinedKey: symbol,
    price: money(price, currency),
    delta: { percentage: changeToday.percentage },
  };
};

/** Those of the customer's own country first. */
export const listMarkets = (): Market[] => {
  const isHome = ({ countryCode }: DemoMarket) => countryCode === getHomeMarket();
  return [...markets.filter(isHome), ...markets.filter((market) => !isHome(market))].map(
    describeMarket,
  );
};

export const findMarket = (marketCombinedKey: string) => {
  const market = markets.find(({ symbol }) => symbol === marketCombinedKey);
  return market && { facts: market, currency: currencies[market.countryCode] };
};

/** The shares whose prices make up an index. */
export const listSecuritiesOfMarket = (marketCombinedKey: string) => {
  const market = markets.find(({ symbol }) => symbol === marketCombinedKey);
  return market
    ? listSecurities()
        .filter(
          ({ country, securityType }) =>
            country === market.countryCode && securityType === SecurityType.SHARE,
        )
        .slice(...market.members)
    : [];
};
