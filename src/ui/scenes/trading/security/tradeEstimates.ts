import type { TradeOrderCostsPayload } from '~/api/types/custody';
import { SecurityOrderType } from '~/api/types/securities';
import { withoutBinaryDust } from '../internal/withoutBinaryDust';
import { OrderVariation, type SecurityTradeFormValues } from './SecurityTradeFormValues';
import type { TradedSecurity } from './TradedSecurity';
import { getInstantPrice, hasLimit } from './tradeRules';

type Convert = (amount: number) => number;

/** What one item is expected to cost; nothing as long as the customer names no limit. */
export const getOrderPrice = (
  { orderType, limit }: SecurityTradeFormValues,
  { securityDetails, tradeMode }: TradedSecurity,
) => {
  if (orderType === SecurityOrderType.INSTANT) {
    return getInstantPrice(securityDetails, tradeMode)?.amount?.decimalValue;
  }
  return hasLimit(orderType) ? limit || undefined : securityDetails.price?.amount?.decimalValue;
};

/** How many items a value buys or sells. `convert` leads from the account's currency to the security's. */
export const estimateQuantity = (
  values: SecurityTradeFormValues,
  security: TradedSecurity,
  convert: Convert,
) => {
  const { orderType, value } = values;
  const price = getOrderPrice(values, security);
  if (!value || !price || orderType === SecurityOrderType.ORDER) {
    return undefined;
  }
  if (orderType !== SecurityOrderType.INSTANT) {
    return Math.floor(withoutBinaryDust(convert(value) / price));
  }
  // At once, the bank exchanges money at a rate of its own.
  const { securityDetails, tradeMode, custodyCurrency } = security;
  return getInstantPrice(securityDetails, tradeMode)?.currencyCode === custodyCurrency
    ? Math.floor(withoutBinaryDust(value / price))
    : undefined;
};

/** What a number of items is worth. `convert` leads from the security's currency to the account's. */
export const estimateValue = (
  values: SecurityTradeFormValues,
  security: TradedSecurity,
  convert: Convert,
) => {
  const { quantity } = values;
  const price = getOrderPrice(values, security);
  return quantity && price !== undefined && security.securityDetails.price
    ? withoutBinaryDust(convert(quantity * price))
    : undefined;
};

/** What the bank has to know to tell an order's costs. Items without a price would seem to be free. */
export const getCostsPayload = (
  values: SecurityTradeFormValues,
  security: TradedSecurity,
): TradeOrderCostsPayload | undefined => {
  const { orderVariation, quantity = 0, value = 0 } = values;
  const limitPrice = getOrderPrice(values, security) ?? 0;
  if (orderVariation === OrderVariation.VALUE && value > 0) {
    return { limitPrice, amount: value };
  }
  return orderVariation === OrderVariation.QUANTITY && quantity > 0 && limitPrice > 0
    ? { limitPrice, quantity }
    : undefined;
};
