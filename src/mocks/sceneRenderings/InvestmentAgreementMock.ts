/*
 * Holds the texts for one investment agreement, split between a holdings tab and a transactions
 * tab, with one object behind the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Each tab has its own title and body for an empty list, so the two can be reworded separately.
 * The delta text is a fixed column heading, not a pattern to be filled with a sign or number.
 */
export const InvestmentAgreementMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_AGREEMENT,
  type: SceneType.INVESTMENT_AGREEMENT,
  contextModel: {
    tabHoldings: 'Beholdning',
    tabTransactions: 'Posteringer',
    historyYearToDate: 'År til dato',
    holdingEmptyListTitle: 'Ingen aktive ordrer',
    holdingEmptyListBody: 'Der er ingen aktive ordrer',
    holdingItemQuantity: 'Antal',
    holdingItemPrice: 'Kurs',
    holdingItemDelta: '-/+ %',
    holdingItemMarketValue: 'Værdi',
    transactionTypeBought: 'Køb',
    transactionTypeSold: 'Salg',
    transactionsEmptyListTitle: 'Ingen posteringer',
    transactionsEmptyListBody: 'Der er ingen posteringer',
    feeRealized: 'Gebyrer, realiseret',
    feeUnrealized: 'Gebyrer, urealiseret',
    totalValueLabel: 'Total',
  },
  ...unusedSections,
};
export const InvestmentAgreementMockFO = InvestmentAgreementMockDK;
export const InvestmentAgreementMockNO = InvestmentAgreementMockDK;
export const InvestmentAgreementMockSE = InvestmentAgreementMockDK;
