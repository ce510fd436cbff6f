import { type SecurityDetails, SecurityOrderType } from '~/api/types/securities';
import type { SecurityTradeMode } from '../shared/SecurityTradeMode';
import { withoutBinaryDust } from '../shared/withoutBinaryDust';
import type { SecurityTradeFormValues } from './SecurityTradeFormValues';
import { getInstantPrice, hasLimit } from './tradeRules';

type Convert = (amount: number) => number;

/** What one item is expected to cost; nothing as long as the customer names no limit. */
export const getOrderPrice = (
  { orderType, limit }: SecurityTradeFormValues,
  securityDetails: SecurityDetails,
  tradeMode: SecurityTradeMode,
) => {
  if (orderType === SecurityOrderType.INSTANT) {
    return getInstantPrice(securityDetails, tradeMode)?.amount.decimalValue;
  }
  return hasLimit(orderType) ? limit || undefined : securityDetails.price?.amount.decimalValue;
};

/** How many items a value buys or sells. `convert` leads from the account's currency to the security's. */
export const estimateQuantity = (
  values: SecurityTradeFormValues,
  securityDetails: SecurityDetails,
  tradeMode: SecurityTradeMode,
  convert: Convert,
) => {
  const { orderType, value } = values;
  const price = getOrderPrice(values, securityDetails, tradeMode);
  if (!value || !price || orderType === SecurityOrderType.ORDER) {
    return undefined;
  }
  const amount = orderType === SecurityOrderType.INSTANT ? value : convert(value);
  return Math.floor(withoutBinaryDust(amount / price));
};

/** What a number of items is worth. `convert` leads from the security's currency to the account's. */
export const estimateValue = (
  values: SecurityTradeFormValues,
  securityDetails: SecurityDetails,
  tradeMode: SecurityTradeMode,
  convert: Convert,
) => {
  const { quantity } = values;
  const price = getOrderPrice(values, securityDetails, tradeMode);
  return quantity && price !== undefined && securityDetails.price
    ? withoutBinaryDust(convert(quantity * price))
    : undefined;
};
