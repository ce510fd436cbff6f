import { type TradeOrderPayload, TradeOrderType } from '~/api/types/custody';
import { SecurityOrderType } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { changeHolding, getCustody } from './custodies';
import { keep } from './keep';
import { getLatestPrices, getSecurity } from './securities';

/** An order as the customer gave it, in pieces. */
export type DemoTradeOrder = TradeOrderPayload & {
  readonly tradeOrderCombinedKey: string;
  readonly orderDate: string;
  readonly quantity: number;
  /** Of one piece: the limit, or the price at which it was traded. */
  readonly price: number;
  readonly isExecuted: boolean;
};

const BROKERAGE_RATE = 0.001;
const LEAST_BROKERAGE = 19;

const round = (value: number) => Math.round(value * 100) / 100;

export const getBrokerage = (tradeValue: number) =>
  tradeValue > 0 ? Math.max(LEAST_BROKERAGE, round(tradeValue * BROKERAGE_RATE)) : 0;

export const getTradeOrders = keep((): DemoTradeOrder[] => []);

/** Orders with a limit wait for their price; all others are carried out at once. */
export const placeTradeOrder = (payload: TradeOrderPayload) => {
  const { securityCombinedKey, custodyAccountCombinedKey, orderType, tradeType, limit } = payload;
  const isWaiting =
    orderType === SecurityOrderType.LIMIT_ORDER || orderType === SecurityOrderType.MARKET;
  const latestPrice = getLatestPrices(getSecurity(securityCombinedKey)).price;
  const price = (isWaiting && limit) || latestPrice;
  const quantity = payload.quantity ?? Math.floor((payload.value ?? 0) / price);
  const orders = getTradeOrders();
  orders.unshift({
    ...payload,
    ...{ quantity, price },
    tradeOrderCombinedKey: `order-${orders.length + 1}`,
    orderDate: dateUtc().toISOString(),
    isExecuted: !isWaiting,
  });
  if (!isWaiting) {
    const tradeValue = round(quantity * price);
    const sign = tradeType === TradeOrderType.SELL ? -1 : 1;
    changeHolding(
      getCustody(custodyAccountCombinedKey),
      securityCombinedKey,
      sign * quantity,
      sign * tradeValue + getBrokerage(tradeValue),
    );
  }
};
