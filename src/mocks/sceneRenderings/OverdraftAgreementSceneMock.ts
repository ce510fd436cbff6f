import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OverdraftAgreementSceneMockDK: SceneRendering = {
  id: SceneType.OVERDRAFT_AGREEMENT,
  type: SceneType.OVERDRAFT_AGREEMENT,
  contextModel: {},
};
export const OverdraftAgreementSceneMockFO = OverdraftAgreementSceneMockDK;
export const OverdraftAgreementSceneMockNO = OverdraftAgreementSceneMockDK;
export const OverdraftAgreementSceneMockSE = OverdraftAgreementSceneMockDK;
