/*
 * Holds the texts for searching, selecting and buying funds in a list, with one object serving the
 * four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The footer's count is a slot that already includes the unit: a count of 3 reads "3 stk.", so
 * pass the bare number.
 */
export const FundListBuyMockDK: SceneRendering = {
  id: SceneType.FUND_LIST_BUY,
  type: SceneType.FUND_LIST_BUY,
  contextModel: {
    sceneTitle: 'Funds',
    searchInputPlaceholder: 'Søg fonde',
    selectFooterFundsSelected: 'Valgte fonde:',
    selectFooterFundsTotal: '{{count}} stk.',
    selectFooterClearButton: 'Ryd valg',
    selectFooterBuyButton: 'Køb',
  },
  ...unusedSections,
};
export const FundListBuyMockFO = FundListBuyMockDK;
export const FundListBuyMockNO = FundListBuyMockDK;
export const FundListBuyMockSE = FundListBuyMockDK;
