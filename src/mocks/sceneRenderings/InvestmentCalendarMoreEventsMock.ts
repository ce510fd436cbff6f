import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const InvestmentCalendarMoreEventsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
  type: SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
  contextModel: {},
};
export const InvestmentCalendarMoreEventsMockFO = InvestmentCalendarMoreEventsMockDK;
export const InvestmentCalendarMoreEventsMockNO = InvestmentCalendarMoreEventsMockDK;
export const InvestmentCalendarMoreEventsMockSE = InvestmentCalendarMoreEventsMockDK;
