import { TradeOrderType } from '~/api/types/custody';
import { SecurityType } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import type { CustodyPayment } from './custodyPayments';
import { addAmounts } from './movements';
import { type DemoSecurity, getSecurity } from './securities';
import { listOrders } from './tradeOrders';

/** What a share has paid: each April a little more than the year before. The latest comes first. */
export const listDividends = ({ securityType, level }: DemoSecurity) => {
  const day = dateUtc().month(3).date(15).startOf('day');
  const latest = day.isAfter(dateUtc()) ? day.subtract(1, 'year') : day;
  return securityType === SecurityType.SHARE
    ? [0, 1, 2].map((years) => ({
        day: latest.subtract(years, 'year'),
        value: Math.round(level * (3 - years * 0.4)) / 100,
      }))
    : [];
};

/** What a custody account got for its shares: of each, for as many as it held on that day. */
export const listDividendPayments = (
  custodyAccountCombinedKey: string,
): readonly CustodyPayment[] => {
  const trades = listOrders(custodyAccountCombinedKey).filter(({ isExecuted }) => isExecuted);
  const countHeld = (key: string, date: string) =>
    trades
      .filter((trade) => trade.securityCombinedKey === key && trade.orderDate < date)
      .reduce(
        (held, { tradeType, quantity }) =>
          tradeType === TradeOrderType.SELL ? held - quantity : held + quantity,
        0,
      );
  const keys = [...new Set(trades.map(({ securityCombinedKey }) => securityCombinedKey))];
  return keys
    .flatMap((securityCombinedKey) =>
      listDividends(getSecurity(securityCombinedKey)).map(({ day, value }) => {
        const date = day.toISOString();
        const quantity = countHeld(securityCombinedKey, date);
        return {
          key: `${custodyAccountCombinedKey}-${securityCombinedKey}-${day.year()}`,
          custodyAccountCombinedKey,
          date,
          value: addAmounts(quantity * value),
          shares: { securityCombinedKey, quantity },
        };
      }),
    )
    .filter(({ shares }) => shares.quantity > 0);
};
