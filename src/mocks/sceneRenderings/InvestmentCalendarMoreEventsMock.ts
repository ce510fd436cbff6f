/*
 * Gives the scene with further calendar events its title, as one object under four names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The title matches calendarCardTitle in the investment overview, so the card and this scene read
 * alike as long as both are changed together.
 */
export const InvestmentCalendarMoreEventsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
  type: SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
  contextModel: {
    sceneTitle: 'Kalender',
  },
  ...unusedSections,
};
export const InvestmentCalendarMoreEventsMockFO = InvestmentCalendarMoreEventsMockDK;
export const InvestmentCalendarMoreEventsMockNO = InvestmentCalendarMoreEventsMockDK;
export const InvestmentCalendarMoreEventsMockSE = InvestmentCalendarMoreEventsMockDK;
