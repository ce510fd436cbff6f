import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TKCompareSelectLoansMockDK: SceneRendering = {
  id: SceneType.TK_COMPARE_SELECT_LOANS,
  type: SceneType.TK_COMPARE_SELECT_LOANS,
  contextModel: {},
};
export const TKCompareSelectLoansMockFO = TKCompareSelectLoansMockDK;
export const TKCompareSelectLoansMockNO = TKCompareSelectLoansMockDK;
export const TKCompareSelectLoansMockSE = TKCompareSelectLoansMockDK;
