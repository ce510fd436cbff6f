/*
 * Holds the search placeholder and the buy and sell price labels for the instant price list, as
 * one object under four names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * There is no sceneTitle among these texts, unlike the group scene, so a title has to come from
 * elsewhere.
 */
export const InvestmentInstantPricesListMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_INSTANT_PRICE_LIST,
  type: SceneType.INVESTMENT_INSTANT_PRICE_LIST,
  contextModel: {
    searchInputPlaceholder: 'Søg værdipapirer',
    instantBuyPriceLabel: 'Strakskurs køb',
    instantSellPriceLabel: 'Strakskurs salg',
  },
  ...unusedSections,
};
export const InvestmentInstantPricesListMockFO = InvestmentInstantPricesListMockDK;
export const InvestmentInstantPricesListMockNO = InvestmentInstantPricesListMockDK;
export const InvestmentInstantPricesListMockSE = InvestmentInstantPricesListMockDK;
