import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const InvestmentInstantPricesListMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_INSTANT_PRICE_LIST,
  type: SceneType.INVESTMENT_INSTANT_PRICE_LIST,
  contextModel: {},
};
export const InvestmentInstantPricesListMockFO = InvestmentInstantPricesListMockDK;
export const InvestmentInstantPricesListMockNO = InvestmentInstantPricesListMockDK;
export const InvestmentInstantPricesListMockSE = InvestmentInstantPricesListMockDK;
