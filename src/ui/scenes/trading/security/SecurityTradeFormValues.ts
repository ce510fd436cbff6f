import type { SecurityOrderType } from '~/api/types/securities';
import type { DateValue } from '~/base/helpers/dates';

/** How the size of an order is given. */
export const OrderVariation = {
  QUANTITY: 'quantity',
  VALUE: 'value',
  NOMINAL: 'nominal',
} as const;
export type OrderVariation = (typeof OrderVariation)[keyof typeof OrderVariation];

/** What follows the market until the customer enters it. */
export type MarketField = 'limit' | OrderVariation;

export type SecurityTradeFormValues = Readonly<Partial<Record<MarketField, number>>> & {
  readonly custodyAccountCombinedKey?: string;
  readonly orderType?: SecurityOrderType;
  readonly orderVariation?: OrderVariation;
  readonly expiryDate?: DateValue;
  readonly enteredFields: readonly MarketField[];
};
