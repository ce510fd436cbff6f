import { CurrencyCode } from '~/api/types/CurrencyCode';
import { dateUtc } from '~/base/helpers/dates';
import { amount } from '~/mocks/stubs/kit/amounts';
import { getCustody } from './custodies';
import { getPriceAt } from './prices';
import { getSecurity } from './securities';

/** Of the average value, whatever the savings earned. */
const TAXED_SHARE = 0.0296;

const round = (value: number) => Math.round(value * 100) / 100;

/** What a Swedish savings account is taxed for: a share of its value as each quarter began. */
export const getStandardTaxIncome = (custodyAccountCombinedKey: string, year: number) => {
  const { cash, holdings } = getCustody(custodyAccountCombinedKey);
  const quarters = [1, 2, 3, 4].map((quarter) => {
    const start = dateUtc(`${year}-01-01`).add(3 * (quarter - 1), 'month');
    const possession = [...holdings].reduce(
      (sum, [key, quantity]) => sum + round(quantity * getPriceAt(getSecurity(key), start)),
      0,
    );
    const total = round(possession + cash);
    const base = round(total / 4);
    return {
      quarter,
      currency: CurrencyCode.SEK,
      // The bank spells it so.
      possesion: amount(round(possession)),
      balance: amount(cash),
      deposit: amount(0),
      transfers: amount(0),
      total: amount(total),
      capTotal: amount(base),
      standardTaxIncome: amount(round(base * TAXED_SHARE)),
    };
  });
  const sum = quarters.reduce((all, quarter) => all + quarter.standardTaxIncome.decimalValue, 0);
  return { quarters, totalStandardTaxIncome: amount(round(sum)) };
};
