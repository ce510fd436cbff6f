/*
 * Gives the fund details scene its title and its buy and sell button texts, with one object behind
 * the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The shared sections are spread last, so they win over an equal key above.
 */
export const FundDetailsMockDK: SceneRendering = {
  id: SceneType.FUND_DETAILS,
  type: SceneType.FUND_DETAILS,
  contextModel: {
    sceneTitle: 'Details',
    buyButton: 'Køb',
    sellButton: 'Sælg',
  },
  ...unusedSections,
};
export const FundDetailsMockFO = FundDetailsMockDK;
export const FundDetailsMockNO = FundDetailsMockDK;
export const FundDetailsMockSE = FundDetailsMockDK;
