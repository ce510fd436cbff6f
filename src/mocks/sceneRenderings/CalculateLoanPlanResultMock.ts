/*
 * Holds the labels for comparing the present loan with a calculated one, along with column
 * headings for the payment figures. The four exports refer to the same object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Compared figures come in pairs ending in Current and Simulated: settlement amount, expiration
 * date, frequency and total interest. Adding a figure to the comparison therefore takes two keys.
 * The column labels are single, since they name the kind of amount and not which loan it belongs
 * to.
 */
export const CalculateLoanPlanResultMockDK: SceneRendering = {
  id: SceneType.CALCULATE_LOAN_PLAN_RESULT,
  type: SceneType.CALCULATE_LOAN_PLAN_RESULT,
  contextModel: {
    sceneTitle: 'Resultat',
    infoTextTitle: 'Din beregning',
    infoTextBody:
      'Her kan du sammenligne dit lån i dag med beregningen. Kontakt din rådgiver, hvis du vil omlægge lånet.',
    comparisonHeaderCurrent: 'I dag',
    comparisonHeaderSimulated: 'Beregning',
    columnFeeAmount: 'Gebyr',
    columnInstallmentAmount: 'Afdrag',
    columnInterestAmount: 'Rente',
    columnOutstandingDebt: 'Restgæld',
    columnSettlementAmount: 'Ydelse',
    settlementAmountCurrent: 'Nuværende ydelse',
    settlementAmountSimulated: 'Ny ydelse',
    expirationDateCurrent: 'Nuværende udløbsdato',
    expirationDateSimulated: 'Ny udløbsdato',
    frequencyCurrent: 'Nuværende frekvens',
    frequencySimulated: 'Ny frekvens',
    totalInterestAmountCurrent: 'Nuværende samlet rente',
    totalInterestAmountSimulated: 'Ny samlet rente',
    buttonRecalculate: 'Beregn igen',
    filterSceneTitle: 'Vælg visning',
  },
  ...unusedSections,
};
export const CalculateLoanPlanResultMockFO = CalculateLoanPlanResultMockDK;
export const CalculateLoanPlanResultMockNO = CalculateLoanPlanResultMockDK;
export const CalculateLoanPlanResultMockSE = CalculateLoanPlanResultMockDK;
