/*
 * Holds the title, heading and explanatory text for the total market value across custody
 * accounts, shared by the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The explanation says that values are grouped by owner, are indicative and leave out cash, so it
 * must follow any change in how the total is made up.
 */
export const InvestmentSummaryMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_SUMMARY,
  type: SceneType.INVESTMENT_SUMMARY,
  contextModel: {
    sceneTitle: 'Samlet markedsværdi',
    headerTitle: 'Depoternes samlede markedsværdi',
    infoText:
      'Værdierne er opgjort pr. ejer efter CPR-nummer. De er investeringernes aktuelle markedsværdi på tværs af de viste depoter, er vejledende og omfatter ikke kontante indeståender.',
  },
  ...unusedSections,
};
export const InvestmentSummaryMockFO = InvestmentSummaryMockDK;
export const InvestmentSummaryMockNO = InvestmentSummaryMockDK;
export const InvestmentSummaryMockSE = InvestmentSummaryMockDK;
