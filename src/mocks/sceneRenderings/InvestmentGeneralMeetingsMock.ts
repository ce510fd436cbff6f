import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const InvestmentGeneralMeetingsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_GENERAL_MEETINGS,
  type: SceneType.INVESTMENT_GENERAL_MEETINGS,
  contextModel: {},
};
export const InvestmentGeneralMeetingsMockFO = InvestmentGeneralMeetingsMockDK;
export const InvestmentGeneralMeetingsMockNO = InvestmentGeneralMeetingsMockDK;
export const InvestmentGeneralMeetingsMockSE = InvestmentGeneralMeetingsMockDK;
