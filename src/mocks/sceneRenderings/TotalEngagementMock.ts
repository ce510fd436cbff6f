import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const TotalEngagementMockDK: SceneRendering = {
  id: SceneType.TOTAL_ENGAGEMENT,
  type: SceneType.TOTAL_ENGAGEMENT,
  contextModel: {
    sceneTitle: 'Totalengagement',
    linkToCardsData: 'Kort',
    linkToLoansData: 'Lån',
    linkToLifeInsurancePoliciesData: 'Livsforsikring',
    linkToOtherInsurancePoliciesData: 'Forsikring',
    linkToSecuritiesData: 'Securities',
    lintToMortgageLoansData: 'Bolig',
  },
};
export const TotalEngagementMockFO = TotalEngagementMockDK;
export const TotalEngagementMockNO = TotalEngagementMockDK;
export const TotalEngagementMockSE = TotalEngagementMockDK;
