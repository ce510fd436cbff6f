import { type SecurityDetails, SecurityOrderType } from '~/api/types/securities';
import type { SecurityTradeMode } from '../shared/SecurityTradeMode';
import { withoutBinaryDust } from '../shared/withoutBinaryDust';
import type { SecurityTradeFormValues } from './SecurityTradeFormValues';
import { getInstantPrice, hasLimit } from './tradeRules';

type Convert = (amount: number) => number;

/** How many items a value buys or sells. `convert` leads from the account's currency to the security's. */
export const estimateQuantity = (
  { orderType, value, limit }: SecurityTradeFormValues,
  securityDetails: SecurityDetails,
  tradeMode: SecurityTradeMode,
  convert: Convert,
) => {
  if (!value) {
    return undefined;
  }
  const getWholeItems = (amount: number, price?: number) =>
    price ? Math.floor(withoutBinaryDust(amount / price)) : undefined;
  if (orderType === SecurityOrderType.INSTANT) {
    const price = getInstantPrice(securityDetails, tradeMode);
    return getWholeItems(value, price?.amount.decimalValue);
  }
  return hasLimit(orderType) ? getWholeItems(convert(value), limit) : undefined;
};

/** What a number of items is worth. `convert` leads from the security's currency to the account's. */
export const estimateValue = (
  { orderType, quantity, limit }: SecurityTradeFormValues,
  securityDetails: SecurityDetails,
  tradeMode: SecurityTradeMode,
  convert: Convert,
) => {
  const lastPrice = securityDetails.price?.amount.decimalValue;
  if (!quantity || lastPrice === undefined) {
    return undefined;
  }
  const getPrice = () => {
    if (orderType === SecurityOrderType.INSTANT) {
      return getInstantPrice(securityDetails, tradeMode)?.amount.decimalValue;
    }
    return hasLimit(orderType) ? limit || undefined : lastPrice;
  };
  const price = getPrice();
  return price === undefined ? undefined : withoutBinaryDust(convert(quantity * price));
};
