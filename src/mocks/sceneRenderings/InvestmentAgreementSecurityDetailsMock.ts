import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const InvestmentAgreementSecurityDetailsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS,
  type: SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS,
  contextModel: {},
};
export const InvestmentAgreementSecurityDetailsMockFO = InvestmentAgreementSecurityDetailsMockDK;
export const InvestmentAgreementSecurityDetailsMockNO = InvestmentAgreementSecurityDetailsMockDK;
export const InvestmentAgreementSecurityDetailsMockSE = InvestmentAgreementSecurityDetailsMockDK;
