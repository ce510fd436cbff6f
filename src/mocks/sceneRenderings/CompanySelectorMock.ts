import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CompanySelectorMockDK: SceneRendering = {
  id: SceneType.COMPANY_SELECTOR,
  type: SceneType.COMPANY_SELECTOR,
  contextModel: {},
};
export const CompanySelectorMockFO = CompanySelectorMockDK;
export const CompanySelectorMockNO = CompanySelectorMockDK;
export const CompanySelectorMockSE = CompanySelectorMockDK;
