/*
 * Holds the texts for the first step of a loan calculation, where the customer picks what to
 * change and sees the present loan. The four exports share one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The choice is between settlement amount and expiration date. Frequency has labels but no option
 * title, which fits the introduction's promise of changing one of two things.
 */
export const CalculateLoanPlanMockDK: SceneRendering = {
  id: SceneType.CALCULATE_LOAN_PLAN,
  type: SceneType.CALCULATE_LOAN_PLAN,
  contextModel: {
    sceneTitle: 'Beregn lån',
    infoTextTitle: 'Prøv dig frem',
    infoTextBody:
      'Ret enten ydelsen eller udløbsdatoen, og se, hvad det betyder for lånet. Kontakt din rådgiver, hvis du vil ændre det.',
    optionHeader: 'Hvad vil du ændre?',
    infoFrequencyTitle: 'Betalingsfrekvens',
    optionSettlementAmountTitle: 'Ydelse',
    optionExpirationDateTitle: 'Udløbsdato',
    submitButton: 'Næste',
    detailsHeaderTitle: 'Dit lån i dag',
    detailsExpirationDateCurrent: 'Udløbsdato',
    detailsFrequency: 'Betalingsfrekvens',
    detailsSettlementAmount: 'Ydelse',
  },
  ...unusedSections,
};
export const CalculateLoanPlanMockFO = CalculateLoanPlanMockDK;
export const CalculateLoanPlanMockNO = CalculateLoanPlanMockDK;
export const CalculateLoanPlanMockSE = CalculateLoanPlanMockDK;
