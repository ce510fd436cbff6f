import type { CurrencyCode } from '~/api/types/CurrencyCode';
import type { ConvertCurrencyRequest, ConvertCurrencyResponse } from '~/api/types/currencies';
import { amount } from '~/mocks/stubs/kit/amounts';

/** Danish kroner for one unit, roughly. */
const worths: Readonly<Record<CurrencyCode, number>> = {
  JPY: 0.0452,
  AED: 1.88,
  USD: 6.9,
  EUR: 7.46,
  AUD: 4.55,
  BTN: 0.0807,
  INR: 0.0807,
  NOK: 0.645,
  CAD: 4.98,
  CHF: 7.83,
  NZD: 4.13,
  CNY: 0.958,
  CZK: 0.3,
  DKK: 1,
  EEK: 0.477,
  GBP: 8.83,
  HKD: 0.882,
  HRK: 0.99,
  HUF: 0.0187,
  ILS: 1.85,
  KWD: 22.6,
  MXN: 0.365,
  PLN: 1.75,
  QAR: 1.9,
  RON: 1.5,
  SAR: 1.84,
  SEK: 0.667,
  SGD: 5.26,
  THB: 0.205,
  TRY: 0.208,
  ZAR: 0.379,
};

/** The rates of both directions fit together. */
export const getExchangeRate = (from: CurrencyCode, to: CurrencyCode) => worths[from] / worths[to];

export const convertCurrencyResponseStub = ({
  currencyCodeFrom,
  currencyCodeTo,
  originalAmount,
}: ConvertCurrencyRequest) => {
  const exchangeRate = getExchangeRate(
    currencyCodeFrom as CurrencyCode,
    currencyCodeTo as CurrencyCode,
  );
  const convertedAmount = Math.round(originalAmount * exchangeRate * 100) / 100;
  return {
    convertedAmount: { amount: amount(convertedAmount), currencyCode: currencyCodeTo },
    exchangeRate,
  } satisfies ConvertCurrencyResponse;
};
