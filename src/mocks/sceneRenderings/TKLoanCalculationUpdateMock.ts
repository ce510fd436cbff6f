import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('Påkrævet');

export const TKLoanCalculationUpdateMockDK: SceneRendering = {
  id: SceneType.TK_LOAN_CALCULATION_UPDATE,
  type: SceneType.TK_LOAN_CALCULATION_UPDATE,
  contextModel: {
    sceneTitle: 'Tilpas lån',
    submitButton: 'Beregn',
    numberOfYearValue: '{{count}} år',
    minValueLabel: 'Min: {{count}} år',
    maxValueLabel: 'Max: {{count}} år',
    mandatoryFormFields: {
      productLineId: field('Vælg lånetype', mandatory),
      tenorPeriod: field('Løbetid', mandatory),
      interestOnlyPeriod: field('Afdragsfri periode', mandatory),
    },
  },
  ...unusedSections,
};
export const TKLoanCalculationUpdateMockFO = TKLoanCalculationUpdateMockDK;
export const TKLoanCalculationUpdateMockNO = TKLoanCalculationUpdateMockDK;
export const TKLoanCalculationUpdateMockSE = TKLoanCalculationUpdateMockDK;
