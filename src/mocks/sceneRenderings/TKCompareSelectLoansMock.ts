import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const TKCompareSelectLoansMockDK: SceneRendering = {
  id: SceneType.TK_COMPARE_SELECT_LOANS,
  type: SceneType.TK_COMPARE_SELECT_LOANS,
  contextModel: {
    sceneTitle: 'Sammenlign lån',
    sectionChoosenLoan: 'Valgt lån',
    sectionSelectableLoan: 'Vælg en lånetype at sammenligne med',
  },
  ...unusedSections,
};
export const TKCompareSelectLoansMockFO = TKCompareSelectLoansMockDK;
export const TKCompareSelectLoansMockNO = TKCompareSelectLoansMockDK;
export const TKCompareSelectLoansMockSE = TKCompareSelectLoansMockDK;
