import { RecurringTransferFrequency } from '~/api/types/enums';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, maxLength, minValue, required } from '~/mocks/sceneRenderings/kit/formFields';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('Påkrævet');

export const RecurringTransferCreateEditSceneMockDK: SceneRendering = {
  id: SceneType.RECURRING_TRANSFER_CREATE_EDIT,
  type: SceneType.RECURRING_TRANSFER_CREATE_EDIT,
  contextModel: {
    createRecurringTransferSceneTitle: 'Opret fast overførsel',
    editRecurringTransferSceneTitle: 'Redigér fast overførsel',
    frequencyHelpTexts: labelMapping(
      [RecurringTransferFrequency.EVERY_DAY, 'Overfør hver bankdag'],
      [RecurringTransferFrequency.EVERY_WEEK, 'Hver uge'],
      [RecurringTransferFrequency.EVERY_14TH_DAY, 'Hver 14. dag'],
      [RecurringTransferFrequency.EVERY_MONTH, 'Hver måned'],
      [RecurringTransferFrequency.START_OF_THE_MONTH, 'Første bankdag i måneden'],
      [RecurringTransferFrequency.END_OF_THE_MONTH, 'Sidste bankdag i måneden'],
      [RecurringTransferFrequency.EVERY_2_MONTHS, 'Hver 2. måned'],
      [RecurringTransferFrequency.EVERY_3_MONTHS, 'Hver 3. måned'],
      [RecurringTransferFrequency.EVERY_4_MONTHS, 'Hver 4. måned'],
      [RecurringTransferFrequency.EVERY_6_MONTHS, 'Hver 6. måned'],
      [RecurringTransferFrequency.EVERY_YEAR, 'Hver 12. måned'],
    ),
    recurringTransfer: 'Fast overførsel',
    submitButtonTitle: 'Opret',
    swipeApproveTitle: 'Godkend',
    saveChangesButtonTitle: 'Gem ændringer',
    unsavedChangesWarningModalTitle: 'Ændringer er ikke gemt',
    unsavedChangesWarningModalText: 'Dine ændringer går tabt, hvis du lukker nu. Vil du lukke?',
    unsavedChangesWarningModalNoButtonTitle: 'Nej',
    unsavedChangesWarningModalYesButtonTitle: 'Ja',
    editRecurringTransferSuccessReceiptTitle: 'Dine ændringer er gemt',
    editRecurringTransferSuccessReceiptText:
      'Der kan gå op til 3 bankdage, før ændringerne slår igennem.',
    mandatoryFormFields: {
      amount: field('Beløb', mandatory, minValue(0.01, 'Beløbet skal være større end 0')),
      creditor: field('Fra konto', mandatory),
      debitor: field('Modtagers konto', mandatory),
      frequency: field('Betalingsinterval', mandatory),
      firstPaymentDate: field('Startdato', mandatory),
      lastPaymentDate: field('Slutdato'),
      transactionNoteReceiver: field(
        'Tekst til modtager',
        maxLength(20, 'Tekst må max være på 20 tegn'),
      ),
      transactionNoteSender: field(
        'Tekst på egen konto',
        maxLength(30, 'Tekst må max være på 30 tegn'),
      ),
    },
  },
  ...unusedSections,
};
export const RecurringTransferCreateEditSceneMockFO = RecurringTransferCreateEditSceneMockDK;
export const RecurringTransferCreateEditSceneMockNO = RecurringTransferCreateEditSceneMockDK;
export const RecurringTransferCreateEditSceneMockSE = RecurringTransferCreateEditSceneMockDK;
