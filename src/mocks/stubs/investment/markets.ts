import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  InvestmentHistoryUnit,
  type Market,
  MarketCountry,
  type MarketHistory,
} from '~/api/types/securities';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { textToBase64 } from '~/platform/crypto/base64';

const { SE, DK } = MarketCountry;

const markets = [
  ['OMXSLCPI', 'Large Cap', SE, -0.17, 178, 100],
  ['OMXC25CAP', 'C25 Cap', DK, 0.72, 1547.68, 100],
  ['OMXSSCPI', 'Small Cap', SE, 0.24, 1113.66, 1000],
  ['OMXCSCPI', 'Small Cap', DK, 0.46, 302.09, 1000],
  ['OMXCMCPI', 'Mid Cap', DK, 0.94, 605.57, 1000],
  ['OMXSMCPI', 'Mid Cap', SE, -0.16, 1221.99, 1000],
  ['OMXSPI', 'Alla aktier', SE, 0.52, 739.92, 1000],
  ['OMXS30', 'OMSX30', SE, -0.57, 1849.75, 1000],
  ['OMXCLCPI', 'Large Cap', DK, 0.74, 340.89, 1000],
  ['OMXCPI', 'Alle danske aktier', DK, -0.74, 1121.5, 1000],
  ['FIRSTNORTHSEK', 'First North', SE, 0, 41.9, 1000],
] as const;

export const listMarketsResponseStub = (): Market[] => {
  const fake = createFakerInstance();
  return markets.map(([symbol, name, countryCode, change, price, range]) => {
    const percentage = amount(change);
    const currencyCode = countryCode === SE ? CurrencyCode.SEK : CurrencyCode.DKK;
    return {
      marketCombinedKey: textToBase64(`{symbol:"${symbol}",name:"${name}",cc:"${countryCode}"}`),
      symbol,
      name,
      countryCode,
      delta: { percentage },
      changeToday: { percentage, value: money(fake.whole(-range, range), currencyCode) },
      price: money(price, currencyCode),
    };
  });
};

const historyFake = createFakerInstance();

export const getMarketHistoryResponseStub = ({
  startDateTime,
  endDateTime,
  marketCombinedKey,
}: Pick<MarketHistory, 'startDateTime' | 'endDateTime' | 'marketCombinedKey'>): MarketHistory => ({
  startDateTime,
  endDateTime,
  marketCombinedKey,
  unit: InvestmentHistoryUnit.DAY,
  data: Array.from({ length: 10 }, () => {
    const closePrice = money(historyFake.whole(1, 1000), CurrencyCode.DKK);
    const volume = amount(historyFake.whole(1, 1000));
    return { volume, timeStamp: historyFake.past(3, END_OF_2017).toISOString(), closePrice };
  }),
});
