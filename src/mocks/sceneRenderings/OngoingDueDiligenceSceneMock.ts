import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OngoingDueDiligenceSceneMockDK: SceneRendering = {
  id: SceneType.ONGOING_DUE_DILIGENCE,
  type: SceneType.ONGOING_DUE_DILIGENCE,
  contextModel: {},
};
export const OngoingDueDiligenceSceneMockFO = OngoingDueDiligenceSceneMockDK;
export const OngoingDueDiligenceSceneMockNO = OngoingDueDiligenceSceneMockDK;
export const OngoingDueDiligenceSceneMockSE = OngoingDueDiligenceSceneMockDK;
