import {
  type TradeFundsPayload,
  TradeFundsType,
  type TradeOrderPayload,
  TradeOrderType,
} from '~/api/types/custody';
import { SecurityOrderType } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { changeHolding, getCustodies, getCustody, roundPieces } from './custodies';
import { depositMoney } from './custodyPayments';
import { keep } from './keep';
import { addAmounts } from './movements';
import { getPriceAt } from './prices';
import { requireCover } from './requireCover';
import { getInstantPrices, getLatestPrices, getRateOf, getSecurity } from './securities';

/** An order as the customer gave it, in pieces. */
export type DemoTradeOrder = Pick<
  TradeOrderPayload,
  'securityCombinedKey' | 'custodyAccountCombinedKey' | 'tradeType' | 'orderType'
> & {
  readonly orderCombinedKey: string;
  readonly orderDate: string;
  /** Of one piece: the limit, or the price at which it was traded. */
  price: number;
  quantity: number;
  expiryDate: string;
  /** The others wait for their price, or did until they expired. */
  readonly isExecuted: boolean;
};

const BROKERAGE_RATE = 0.001;
const LEAST_BROKERAGE = 19;
const DAYS_BETWEEN_PURCHASES = 23;
/** Long enough for every share to have paid a dividend. */
const DAYS_BETWEEN_HALVES = 400;

const round = (value: number) => Math.round(value * 100) / 100;

export const getBrokerage = (tradeValue: number) =>
  tradeValue > 0 ? Math.max(LEAST_BROKERAGE, round(tradeValue * BROKERAGE_RATE)) : 0;

const priceOn = (securityCombinedKey: string, date: string) =>
  round(getPriceAt(getSecurity(securityCombinedKey), dateUtc(date)));

type Facts = Pick<
  DemoTradeOrder,
  'securityCombinedKey' | 'custodyAccountCombinedKey' | 'tradeType' | 'quantity'
> & { readonly daysAgo: number };

const createEarlierOrder = (
  { daysAgo, ...facts }: Facts,
  orderCombinedKey: string,
  limitFactor?: number,
): DemoTradeOrder => {
  const orderDate = dateUtc().subtract(daysAgo, 'day').hour(9).startOf('hour').toISOString();
  return {
    ...facts,
    orderCombinedKey,
    orderDate,
    orderType: limitFactor ? SecurityOrderType.LIMIT_ORDER : SecurityOrderType.INSTANT,
    price: round(priceOn(facts.securityCombinedKey, orderDate) * (limitFactor ?? 1)),
    expiryDate: toDateTimeString(dateUtc(orderDate).add(14, 'day').toDate()),
    isExecuted: !limitFactor,
  };
};

/** What was bought over the years, in two halves, and two orders with a limit in each account. */
const createEarlierOrders = (): DemoTradeOrder[] =>
  getCustodies().flatMap(({ custodyAccountCombinedKey, holdings }) => {
    const held = [...holdings];
    const purchases = held.flatMap(([securityCombinedKey, total], position) => {
      const first = Math.ceil(total / 2);
      const facts = {
        securityCombinedKey,
        custodyAccountCombinedKey,
        tradeType: TradeOrderType.BUY,
      };
      const daysAgo = 9 + position * DAYS_BETWEEN_PURCHASES;
      const key = `${custodyAccountCombinedKey}-${position}`;
      return [
        createEarlierOrder({ ...facts, quantity: round(total - first), daysAgo }, `${key}-b`),
        createEarlierOrder(
          { ...facts, quantity: first, daysAgo: daysAgo + DAYS_BETWEEN_HALVES },
          `${key}-a`,
        ),
      ];
    });
    const [securityCombinedKey] = assertExists(held[0]);
    const facts = { securityCombinedKey, custodyAccountCombinedKey, quantity: 10 };
    return [
      createEarlierOrder(
        { ...facts, tradeType: TradeOrderType.SELL, daysAgo: 3 },
        `${custodyAccountCombinedKey}-waiting`,
        1.12,
      ),
      createEarlierOrder(
        { ...facts, tradeType: TradeOrderType.BUY, daysAgo: 40 },
        `${custodyAccountCombinedKey}-expired`,
        0.88,
      ),
      ...purchases.filter(({ quantity }) => quantity > 0),
    ];
  });

const getOrders = keep(createEarlierOrders);

/** Those of a custody account, the latest first. */
export const listOrders = (account: string) =>
  getOrders()
    .filter(({ custodyAccountCombinedKey }) => custodyAccountCombinedKey === account)
    .sort((first, second) => second.orderDate.localeCompare(first.orderDate));

export const isExpired = ({ expiryDate }: DemoTradeOrder) =>
  expiryDate < toDateTimeString(new Date());

export const getOrder = (orderCombinedKey: string) =>
  assertExists(
    getOrders().find((order) => order.orderCombinedKey === orderCombinedKey),
    'Expected an order of the demo',
  );

let lastOrder = 0;

/** Also after another order was deleted. */
const createOrderKey = () => {
  lastOrder += 1;
  return `order-${lastOrder}`;
};

export const removeOrder = (order: DemoTradeOrder) => {
  const orders = getOrders();
  orders.splice(orders.indexOf(order), 1);
};

const getOrderPrice = ({ securityCombinedKey, orderType, tradeType, limit }: TradeOrderPayload) => {
  const security = getSecurity(securityCombinedKey);
  if (orderType === SecurityOrderType.INSTANT) {
    const { buy, sell } = getInstantPrices(security);
    return tradeType === TradeOrderType.SELL ? sell : buy;
  }
  return limit || getLatestPrices(security).price;
};

/** A quotient of decimal numbers can be a hair below the whole number that it stands for. */
export const countWholePieces = (value: number, price: number) => Math.floor(value / price + 1e-9);

type Trade = Pick<
  DemoTradeOrder,
  'securityCombinedKey' | 'custodyAccountCombinedKey' | 'tradeType' | 'price' | 'quantity'
>;

/** What the trade is worth in the money of the custody account. */
const getTradeValue = ({ securityCombinedKey, price, quantity }: Trade) =>
  round(quantity * price * getRateOf(getSecurity(securityCombinedKey)));

/** Before an order is taken: who buys needs the money, who sells the securities. */
export const requireCoverOfTrade = (trade: Trade) => {
  const { cash, holdings } = getCustody(trade.custodyAccountCombinedKey);
  if (trade.tradeType === TradeOrderType.SELL) {
    requireCover(holdings.get(trade.securityCombinedKey) ?? 0, trade.quantity);
  } else {
    const value = getTradeValue(trade);
    requireCover(cash, value + getBrokerage(value));
  }
};

/** The order in pieces, at its price of now. */
export const countPieces = (payload: TradeOrderPayload) => {
  const price = getOrderPrice(payload);
  const spent = (payload.value ?? 0) / getRateOf(getSecurity(payload.securityCombinedKey));
  return { ...payload, price, quantity: payload.quantity ?? countWholePieces(spent, price) };
};

/** Orders with a limit wait for their price; all others are carried out at once. */
export const placeTradeOrder = (payload: TradeOrderPayload) => {
  const trade = countPieces(payload);
  const { securityCombinedKey, custodyAccountCombinedKey, orderType, tradeType } = trade;
  const { price, quantity } = trade;
  const isWaiting =
    orderType === SecurityOrderType.LIMIT_ORDER || orderType === SecurityOrderType.MARKET;
  const orders = getOrders();
  orders.push({
    ...{ securityCombinedKey, custodyAccountCombinedKey, orderType, tradeType, price, quantity },
    orderCombinedKey: createOrderKey(),
    orderDate: new Date().toISOString(),
    expiryDate: payload.expiryDate ?? toDateTimeString(new Date()),
    isExecuted: !isWaiting,
  });
  if (!isWaiting) {
    const tradeValue = getTradeValue(trade);
    const sign = tradeType === TradeOrderType.SELL ? -1 : 1;
    changeHolding(
      getCustody(custodyAccountCombinedKey),
      securityCombinedKey,
      sign * quantity,
      sign * tradeValue + getBrokerage(tradeValue),
    );
  }
};

/** Funds are traded at their last price, without brokerage. */
export const tradeFunds = ({
  tradeType,
  custodyAccountCombinedKey,
  accountCombinedKey,
  tradeOrders,
}: TradeFundsPayload) => {
  const isSale = tradeType === TradeFundsType.SELL;
  const custody = getCustody(custodyAccountCombinedKey);
  const orders = getOrders();
  if (isSale) {
    for (const { securityCombinedKey, quantity = 0 } of tradeOrders) {
      requireCover(custody.holdings.get(securityCombinedKey) ?? 0, roundPieces(quantity));
    }
  } else {
    const total = addAmounts(...tradeOrders.map(({ amount = 0 }) => amount));
    if (accountCombinedKey) {
      depositMoney(custody, accountCombinedKey, total);
    }
    requireCover(custody.cash, total);
  }
  for (const { securityCombinedKey, amount = 0, quantity } of tradeOrders) {
    const { price } = getLatestPrices(getSecurity(securityCombinedKey));
    const pieces = roundPieces(quantity ?? amount / price);
    const value = round(isSale ? pieces * price : amount);
    orders.push({
      ...{ securityCombinedKey, custodyAccountCombinedKey, price, quantity: pieces },
      tradeType: isSale ? TradeOrderType.SELL : TradeOrderType.BUY,
      orderType: SecurityOrderType.INSTANT,
      orderCombinedKey: createOrderKey(),
      orderDate: new Date().toISOString(),
      expiryDate: toDateTimeString(new Date()),
      isExecuted: true,
    });
    changeHolding(custody, securityCombinedKey, isSale ? -pieces : pieces, isSale ? -value : value);
  }
};
