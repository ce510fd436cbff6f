import type { SecurityDetails } from '~/api/types/securities';
import type { SecurityTradeMode } from '../shared/SecurityTradeMode';

export type TradedSecurity = {
  readonly securityDetails: SecurityDetails;
  readonly tradeMode: SecurityTradeMode;
  /** Of the chosen account's money, in which the value of an order is given. */
  readonly custodyCurrency?: string;
};
