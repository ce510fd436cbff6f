import { type TradeInformation, type TradeOrderPayload, TradeOrderType } from '~/api/types/custody';
import { type SecurityDetails, SecurityOrderType, SecurityType } from '~/api/types/securities';
import { toDateTimeString } from '~/base/helpers/dates';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { withoutBinaryDust } from '../internal/withoutBinaryDust';
import { SecurityTradeMode } from '../shared/SecurityTradeMode';
import {
  type MarketField,
  OrderVariation,
  type SecurityTradeFormValues,
} from './SecurityTradeFormValues';
import type { TradedSecurity } from './TradedSecurity';

export type Bounds = { readonly minValue?: number; readonly maxValue?: number };

/** The customer names a price, and a day until which it holds. */
export const hasLimit = (orderType?: SecurityOrderType) =>
  orderType === SecurityOrderType.MARKET || orderType === SecurityOrderType.LIMIT_ORDER;

/** What is asked for and shown of an order of one kind. */
export const getVisibilities = (orderType?: SecurityOrderType, orderVariation?: OrderVariation) => {
  const isInstant = orderType === SecurityOrderType.INSTANT;
  const isByValue = orderVariation === OrderVariation.VALUE;
  const isByUnits =
    orderVariation === OrderVariation.QUANTITY || orderVariation === OrderVariation.NOMINAL;
  return {
    limit: hasLimit(orderType),
    expiryDate: hasLimit(orderType),
    minAndMaxQuantity: isInstant && isByUnits,
    minAndMaxValue: isInstant && isByValue,
    estimatedQuantity: isByValue,
    estimatedValue: isByUnits,
    quantity: orderVariation === OrderVariation.QUANTITY,
    value: isByValue,
    nominal: orderVariation === OrderVariation.NOMINAL,
    instantPrice: isInstant,
  };
};

/** The price at which the bank itself trades at once. */
export const getInstantPrice = (
  { instantOrderData }: Pick<SecurityDetails, 'instantOrderData'>,
  tradeMode: SecurityTradeMode,
) => instantOrderData?.price?.[tradeMode === SecurityTradeMode.BUY ? 'buy' : 'sell'];

type Order = {
  readonly orderType?: SecurityOrderType;
  readonly securityDetails: Pick<SecurityDetails, 'instantOrderData'>;
  readonly tradeMode: SecurityTradeMode;
  readonly custodyCurrency?: string;
};

/** `availableQuantity` is what the chosen custody account holds. */
export const getQuantityMinMax = ({
  orderType,
  securityDetails,
  tradeMode,
  availableQuantity,
}: Order & { readonly availableQuantity?: number }): Bounds => {
  const isSale = tradeMode === SecurityTradeMode.SELL;
  if (orderType !== SecurityOrderType.INSTANT) {
    return { minValue: 0, maxValue: isSale ? availableQuantity : undefined };
  }
  const tradeAmount = securityDetails.instantOrderData?.tradeAmount;
  return {
    minValue: tradeAmount?.min?.decimalValue,
    maxValue: isSale ? availableQuantity : tradeAmount?.max?.decimalValue,
  };
};

/** Where the price has another currency than the account, only the bank knows the bounds. */
export const getValueMinMax = ({
  orderType,
  securityDetails,
  tradeMode,
  custodyCurrency,
}: Order): Bounds => {
  const instantPrice = getInstantPrice(securityDetails, tradeMode);
  if (orderType !== SecurityOrderType.INSTANT || instantPrice?.currencyCode !== custodyCurrency) {
    return { minValue: 0 };
  }
  const price = instantPrice?.amount?.decimalValue;
  const tradeAmount = securityDetails.instantOrderData?.tradeAmount;
  const getValue = (quantity: number | undefined) =>
    quantity === undefined || price === undefined ? undefined : withoutBinaryDust(quantity * price);
  return {
    minValue: getValue(tradeAmount?.min?.decimalValue),
    maxValue: getValue(tradeAmount?.max?.decimalValue),
  };
};

/** The least that can be ordered, where a new order begins. */
const getLeastAmounts = (order: Order) => {
  const { minValue: units } = getQuantityMinMax(order);
  return { quantity: units, nominal: units, value: getValueMinMax(order).minValue };
};

/** What the form says of the market as long as the customer hasn't entered anything else. */
export const getMarketValues = (
  orderType: SecurityOrderType | undefined,
  security: TradedSecurity,
): Partial<Record<MarketField, number>> => ({
  ...getLeastAmounts({ ...security, orderType }),
  limit: security.securityDetails.price?.amount?.decimalValue,
});

/**
 * Of the bank's options, in their order, those that the security can be traded by. An exchange that closes
 * takes some away: the chosen one stays, so that an order reads as it is sent.
 */
export const getOrderTypeOptions = (
  options: readonly SelectOption[],
  { supportedOrderTypes = [] }: Pick<SecurityDetails, 'supportedOrderTypes'>,
  chosen?: SecurityOrderType,
) =>
  options.filter((option): option is SelectOption<SecurityOrderType> =>
    [...supportedOrderTypes, chosen].some((type) => type === option.value),
  );

/** Bonds are traded by their nominal amount, all else by the piece. */
export const getOrderVariationOptions = (
  options: readonly SelectOption[],
  { securityType }: Pick<SecurityDetails, 'securityType'>,
) => {
  const other =
    securityType === SecurityType.BOND ? OrderVariation.QUANTITY : OrderVariation.NOMINAL;
  return options.filter((option): option is SelectOption<OrderVariation> => option.value !== other);
};

export const getInitialSecurityTradeFormValues = (
  orderTypeOptions: readonly SelectOption[],
  securityDetails: SecurityDetails,
  tradeMode: SecurityTradeMode,
): SecurityTradeFormValues => {
  const orderTypes = getOrderTypeOptions(orderTypeOptions, securityDetails).map(
    ({ value }) => value,
  );
  const orderType = orderTypes.includes(SecurityOrderType.INSTANT)
    ? SecurityOrderType.INSTANT
    : orderTypes[0];
  return {
    orderType,
    orderVariation:
      securityDetails.securityType === SecurityType.BOND
        ? OrderVariation.NOMINAL
        : OrderVariation.QUANTITY,
    enteredFields: [],
    ...getMarketValues(orderType, { securityDetails, tradeMode }),
  };
};

const amountFields: readonly MarketField[] = Object.values(OrderVariation);

/** Another order type has other bounds: all amounts begin anew. */
export const changeOrderType = (
  values: SecurityTradeFormValues,
  order: Order,
): Partial<SecurityTradeFormValues> => ({
  orderType: order.orderType,
  ...getLeastAmounts(order),
  enteredFields: values.enteredFields.filter((field) => !amountFields.includes(field)),
});

export const changeOrderVariation = (
  values: SecurityTradeFormValues,
  orderVariation: OrderVariation,
  order: Order,
): Partial<SecurityTradeFormValues> => ({
  orderVariation,
  [orderVariation]: getLeastAmounts(order)[orderVariation],
  enteredFields: values.enteredFields.filter((field) => field !== orderVariation),
});

type CustodyMoney = Pick<TradeInformation, 'custodyAccountCombinedKey' | 'availableBalance'>;

/** A value that was entered in the money of one account says nothing in that of another. */
export const changeCustodyAccount = (
  { enteredFields }: SecurityTradeFormValues,
  { custodyAccountCombinedKey, availableBalance }: CustodyMoney,
  previous?: CustodyMoney,
): Partial<SecurityTradeFormValues> => ({
  custodyAccountCombinedKey,
  enteredFields:
    availableBalance?.currencyCode === previous?.availableBalance?.currencyCode
      ? enteredFields
      : enteredFields.filter((field) => field !== OrderVariation.VALUE),
});

const getSize = ({ orderVariation, quantity, nominal, value }: SecurityTradeFormValues) => {
  switch (orderVariation) {
    case OrderVariation.QUANTITY:
      return { quantity };
    case OrderVariation.NOMINAL:
      return { quantity: nominal };
    case OrderVariation.VALUE:
      return { value };
    default:
      return {};
  }
};

const createSecurityPayload =
  (tradeType: TradeOrderType) =>
  (
    values: SecurityTradeFormValues,
    securityCombinedKey: string,
    fallbackExpiryDay: string,
  ): TradeOrderPayload | undefined => {
    const { orderType, custodyAccountCombinedKey, limit, expiryDate } = values;
    return orderType && custodyAccountCombinedKey
      ? {
          tradeType,
          securityCombinedKey,
          custodyAccountCombinedKey,
          orderType,
          ...getSize(values),
          ...(hasLimit(orderType) && {
            limit,
            expiryDate: expiryDate ? toDateTimeString(expiryDate) : fallbackExpiryDay,
          }),
        }
      : undefined;
  };

export const createSecurityBuyPayload = createSecurityPayload(TradeOrderType.BUY);
export const createSecuritySellPayload = createSecurityPayload(TradeOrderType.SELL);
