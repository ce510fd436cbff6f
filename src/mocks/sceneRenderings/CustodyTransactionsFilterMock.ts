import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CustodyTransactionsFilterMockDK: SceneRendering = {
  id: SceneType.CUSTODY_TRANSACTIONS_FILTER,
  type: SceneType.CUSTODY_TRANSACTIONS_FILTER,
  contextModel: {},
};
export const CustodyTransactionsFilterMockFO = CustodyTransactionsFilterMockDK;
export const CustodyTransactionsFilterMockNO = CustodyTransactionsFilterMockDK;
export const CustodyTransactionsFilterMockSE = CustodyTransactionsFilterMockDK;
