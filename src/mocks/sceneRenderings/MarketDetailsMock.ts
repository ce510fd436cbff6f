/*
 * Holds the price label and the labels for change over a day, three months and a year, shared by
 * the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The period is fixed in each label, so the figure beside it must cover that same period.
 */
export const MarketDetailsMockDK: SceneRendering = {
  id: SceneType.MARKET_DETAILS,
  type: SceneType.MARKET_DETAILS,
  contextModel: {
    deltaDayLabel: 'I dag',
    delta3MonthLabel: '3 mdr.',
    deltaYearLabel: 'Year',
    priceLabel: 'Kurs',
  },
  ...unusedSections,
};
export const MarketDetailsMockFO = MarketDetailsMockDK;
export const MarketDetailsMockNO = MarketDetailsMockDK;
export const MarketDetailsMockSE = MarketDetailsMockDK;
