import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TKPrepareCalculationMainEntryMockDK: SceneRendering = {
  id: SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  type: SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  contextModel: {},
};
export const TKPrepareCalculationMainEntryMockFO = TKPrepareCalculationMainEntryMockDK;
export const TKPrepareCalculationMainEntryMockNO = TKPrepareCalculationMainEntryMockDK;
export const TkPrepareCalculationMainEntryMockSE = TKPrepareCalculationMainEntryMockDK;
