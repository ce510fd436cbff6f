import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const InvestmentAgreementMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_AGREEMENT,
  type: SceneType.INVESTMENT_AGREEMENT,
  contextModel: {},
};
export const InvestmentAgreementMockFO = InvestmentAgreementMockDK;
export const InvestmentAgreementMockNO = InvestmentAgreementMockDK;
export const InvestmentAgreementMockSE = InvestmentAgreementMockDK;
