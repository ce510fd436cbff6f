import type { SecurityDetails } from '~/api/types/securities';
import type { SecurityTradeMode } from '../shared/SecurityTradeMode';

export type TradedSecurity = {
  readonly securityDetails: SecurityDetails;
  readonly tradeMode: SecurityTradeMode;
};
