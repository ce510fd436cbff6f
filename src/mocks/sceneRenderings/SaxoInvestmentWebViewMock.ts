import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const SaxoInvestmentWebViewMockDK: SceneRendering = {
  id: SceneType.SAXO_INVESTMENT_WEB_VIEW,
  type: SceneType.SAXO_INVESTMENT_WEB_VIEW,
  contextModel: { sceneTitle: 'Investering' },
  ...unusedSections,
};
