import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('Påkrævet');

export const TKPrepareCalculationMainEntryMockDK: SceneRendering = {
  id: SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  type: SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  contextModel: {
    sceneTitle: 'Beregn nyt lån',
    prepareCalculationNextButton: 'Fortsæt',
    prepareCalculationSubmitButton: 'Beregn',
    questionMainTitle: 'Hvad vil du?',
    questionMainBody: '',
    questionChoiceOfLoanTitle: 'Hvilke lån skal med?',
    questionChoiceOfLoanBody: '',
    questionSupplementaryLoanTitle: 'Hvor meget vil du låne?',
    questionSupplementaryLoanBody: '',
    questionDetailsTitle: 'Fortæl os lidt mere',
    questionDetailsBody: '',
    mainQuestionA: 'Omlægge til et andet lån',
    mainQuestionB: 'Omlægge og få et beløb udbetalt',
    mainQuestionC: 'Optage et tillægslån',
    closeDialogTitle: 'Luk beregning',
    closeDialogMessage: 'Dine indtastninger går tabt.',
    closeDialogButtonAccept: 'Luk',
    closeDialogButtonReject: 'Annuller',
    outstandingAmount: 'Restgæld',
    hasRealPropertyValueText:
      'Vi skal bruge det beløb, du ønsker udbetalt, og boligens værdi. Vi har udfyldt en anslået værdi, som du kan rette.',
    noRealPropertyValueText: 'Vi skal bruge det beløb, du ønsker udbetalt, og boligens værdi.',
    mandatoryFormFields: {
      proceeds: field('Ønsket udbetaling', mandatory),
      propertyValue: field('Boligens anslåede værdi', mandatory),
    },
  },
  ...unusedSections,
};
export const TKPrepareCalculationMainEntryMockFO = TKPrepareCalculationMainEntryMockDK;
export const TKPrepareCalculationMainEntryMockNO = TKPrepareCalculationMainEntryMockDK;
export const TkPrepareCalculationMainEntryMockSE = TKPrepareCalculationMainEntryMockDK;
