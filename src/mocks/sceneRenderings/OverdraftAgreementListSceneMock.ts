import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OverdraftAgreementListSceneMockDK: SceneRendering = {
  id: SceneType.OVERDRAFT_AGREEMENT_LIST,
  type: SceneType.OVERDRAFT_AGREEMENT_LIST,
  contextModel: {},
};
export const OverdraftAgreementListSceneMockFO = OverdraftAgreementListSceneMockDK;
export const OverdraftAgreementListSceneMockNO = OverdraftAgreementListSceneMockDK;
export const OverdraftAgreementListSceneMockSE = OverdraftAgreementListSceneMockDK;
