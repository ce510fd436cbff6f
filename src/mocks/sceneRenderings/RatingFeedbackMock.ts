import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';

export const RatingFeedbackMockDK: SceneRendering = {
  id: SceneType.RATING_FEEDBACK,
  type: SceneType.RATING_FEEDBACK,
  contextModel: {
    sceneTitle: 'Tak for din feedback',
    bodyText: 'Vi vil gerne gøre appen bedre. Fortæl os, hvad vi kan forbedre.',
    sendButtonLabel: 'Send',
    actionSheetNoButtonLabel: 'Nej',
    actionSheetNotNowButtonLabel: 'Spørg mig senere',
    actionSheetTitle: 'Er du glad for appen?',
    actionSheetMessage: 'Din mening hjælper os med at gøre appen bedre.',
    actionSheetYesButtonLabel: 'Ja',
    mandatoryFormFields: { feedback: field('Kommentar', required('Feltet skal udfyldes')) },
  },
};
export const RatingFeedbackMockFO = RatingFeedbackMockDK;
export const RatingFeedbackMockNO = RatingFeedbackMockDK;
export const RatingFeedbackMockSE = RatingFeedbackMockDK;
