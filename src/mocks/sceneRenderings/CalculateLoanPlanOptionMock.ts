/*
 * Holds the texts and the two validated inputs for entering a new settlement amount or expiration
 * date. One object is shared by the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, matches, onlyDigits, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The pattern accepts optional leading zeros, then one digit from 1 to 9, then further digits. So
 * '150' and '007' match, while '0' and '000' do not, which is how a zero amount is turned down.
 */
export const CalculateLoanPlanOptionMockDK: SceneRendering = {
  id: SceneType.CALCULATE_LOAN_PLAN_OPTION,
  type: SceneType.CALCULATE_LOAN_PLAN_OPTION,
  contextModel: {
    sceneTitle: 'Beregn lån',
    settlementAmountInfoTextTitle: 'Ny ydelse',
    settlementAmountInfoTextBody: 'Indtast den nye ydelse.',
    expirationDateInfoTextTitle: 'Ny udløbsdato',
    expirationDateInfoTextBody: 'Vælg en ny udløbsdato.',
    submitButton: 'Beregn',
    mandatoryFormFields: {
      settlementAmount: field(
        'Ny ydelse',
        required('Required'),
        onlyDigits('Only numbers allowed', 2),
        matches('[0]*[1-9][0-9]*', 'Beløbet skal være større end 0', 3),
      ),
      expirationDate: field('Ny udløbsdato', required('Required')),
    },
  },
  ...unusedSections,
};
export const CalculateLoanPlanOptionMockFO = CalculateLoanPlanOptionMockDK;
export const CalculateLoanPlanOptionMockNO = CalculateLoanPlanOptionMockDK;
export const CalculateLoanPlanOptionMockSE = CalculateLoanPlanOptionMockDK;
