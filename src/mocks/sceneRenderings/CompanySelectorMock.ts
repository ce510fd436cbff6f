import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CompanySelectorMockDK: SceneRendering = {
  id: SceneType.COMPANY_SELECTOR,
  type: SceneType.COMPANY_SELECTOR,
  contextModel: {
    sceneTitle: 'Skift bruger',
  },
  ...unusedSections,
};
export const CompanySelectorMockFO = CompanySelectorMockDK;
export const CompanySelectorMockNO = CompanySelectorMockDK;
export const CompanySelectorMockSE = CompanySelectorMockDK;
