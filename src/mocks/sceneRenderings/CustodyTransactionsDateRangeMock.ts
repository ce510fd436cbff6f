import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CustodyTransactionsDateRangeMockDK: SceneRendering = {
  id: SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE,
  type: SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE,
  contextModel: {},
};
export const CustodyTransactionsDateRangeMockFO = CustodyTransactionsDateRangeMockDK;
export const CustodyTransactionsDateRangeMockNO = CustodyTransactionsDateRangeMockDK;
export const CustodyTransactionsDateRangeMockSE = CustodyTransactionsDateRangeMockDK;
