/*
 * Mock content for approving a payment, with real differences between countries. The speed options
 * and form fields are built first as module constants and placed in the Danish scene. FO reuses
 * that scene as it is, while NO and SE spread it and replace selected parts, so a change to the
 * Danish texts reaches them too unless they override the key.
 */
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import type { PaymentSpeedConfig, SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, matches, maxLength, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Shared by the required giroDk fields; transferDate has a required rule with its own message.
 */
const mandatory = required('Required');
/**
 * Times of day as strings with hours, minutes and seconds, spread into the speed configuration
 * below.
 */
const sameDayTimes = { sameDayExpiresAfter: '14:00:00', sameDayValidAfter: '15:00:00' };
/**
 * defaultType has to name one of the listed options, or the preselected speed would not be among
 * the choices.
 */
const paymentSpeedConfig: PaymentSpeedConfig = {
  options: [
    { type: MoneyTransferPaymentSpeedType.EXPRESS },
    { type: MoneyTransferPaymentSpeedType.NORMAL },
    { type: MoneyTransferPaymentSpeedType.SAME_DAY },
  ],
  defaultType: MoneyTransferPaymentSpeedType.NORMAL,
  ...sameDayTimes,
};
/**
 * The spread comes first so that the options after it win; in the other order SAME_DAY would come
 * back. An array is replaced whole, not merged, hence the repeated entries. The default stays
 * NORMAL, which is still in the list.
 */
const norwegianPaymentSpeedConfig: PaymentSpeedConfig = {
  ...paymentSpeedConfig,
  options: [
    { type: MoneyTransferPaymentSpeedType.EXPRESS },
    { type: MoneyTransferPaymentSpeedType.NORMAL },
  ],
};
/**
 * Base set of fields, reused by NO and SE with a few entries replaced. A field without a required
 * rule may be left empty, such as giroDkAddressLine2 or creditorReference. The '^RF' pattern is
 * anchored at the start, so 'RF18' matches and '18RF' does not. Each length stands both in the
 * rule and in its message, and the two must agree.
 */
const mandatoryFormFields = {
  transferDate: field('Dato', required('Dato skal udfyldes')),
  transactionNoteReceiver: field(
    'Tekst til modtager',
    maxLength(20, 'Tekst må max være på 20 tegn'),
  ),
  transactionNoteSender: field('Egen tekst', maxLength(30, 'Tekst må max være på 30 tegn')),
  creditorReference: field(
    'Kreditorreference',
    maxLength(21, 'Tekst må max være på 21 tegn'),
    matches('^RF', 'Teksten skal starte med RF', 2),
  ),
  endToEndReference: field('End-to-end reference', maxLength(35, 'Tekst må max være på 35 tegn')),
  longAdvisText: field('Lang meddelelse', maxLength(3360, 'Tekst må max være på 3360 tegn')),
  giroDkName: field('Name', mandatory, maxLength(35, 'Maximum 35 characters')),
  giroDkAddressLine1: field('Address Line 1', mandatory, maxLength(35, 'Maximum 35 characters')),
  giroDkAddressLine2: field(
    'Address Line 2',
    maxLength(35, 'Address line 2 should be maximum 35 characters'),
  ),
  giroDkPostalCode: field(
    'Postal Code',
    mandatory,
    maxLength(4, 'Postal code should be maximum 4 characters'),
  ),
  giroDkCity: field('City', mandatory, maxLength(35, 'City should be maximum 35 characters')),
  giroDkNoteSender: field('Egen tekst', maxLength(30, 'Tekst må max være på 30 tegn')),
  giroDkNoteReceiver: field(
    'Tekst til modtager',
    mandatory,
    maxLength(20, 'Tekst må max være på 20 tegn'),
  ),
};

/**
 * Danish base scene. It also holds the dialog texts for Norwegian KID errors and Swedish OCR
 * errors, which NO and SE inherit through their spreads. Keys such as
 * kidValidationFailedKSPS470EAcceptLabel carry an error code in the name, so a text belongs to
 * that code alone. {{creditorName}} is literal text here and has to be filled in where the label
 * is shown.
 */
export const PaymentApproveMockDK: SceneRendering = {
  id: SceneType.PAYMENT_APPROVE,
  type: SceneType.PAYMENT_APPROVE,
  contextModel: {
    sceneTitle: 'Godkend',
    paymentSuccessText: 'Betalingen er godkendt',
    swipeApproveText: 'Godkend',
    saveForLaterSuccessText: 'Gemt',
    saveForLaterSwitchLabel: 'Gem til senere',
    saveForLaterButtonLabel: 'Gem',
    saveForLaterResponseAlertTitle: 'Overførslen er gemt og klar til godkendelse',
    saveForLaterResponseAlertButtonLabel: 'Opret ny betaling',
    receiptDateText: 'Dato',
    receiptFromAccountText: 'Fra konto',
    paymentSlipCreditorToLabel: 'Til {{creditorName}}',
    accessibilityExitPaymentLabel: 'Exit payment',
    messageNoteText: 'Meddelelse og note',
    messageNoteSceneTitle: 'Meddelelse og note',
    moreOptionsText: 'Flere felter',
    moreOptionsSceneTitle: 'Flere felter',
    standardTransferLabel: 'Standard',
    standardTransferNote: '',
    expressTransferLabel: 'Straksoverførsel',
    expressTransferNote: '(Gebyr 2,00 DKK)',
    sameDayTransferLabel: 'Samme dag',
    sameDayTransferNote: '(Gebyr 2,00 DKK)',
    speedOptionListRowTitle: 'Overfør som',
    paymentDatePickerSceneTitle: 'Dato',
    duplicateTransferDialogTitle: 'Betalingen er allerede foretaget',
    paymentRejected: 'Betaling afvist',
    duplicateTransferDialogMessage:
      'En betaling med samme modtager og beløb er foretaget tidligere. Vil du fortsætte?',
    duplicateTransferDialogAcceptLabel: 'Fortsæt',
    duplicateTransferDialogCancelLabel: 'Annuller',
    exceedsIndividualLimitDialogTitle: 'Beløbet overskrider din beløbsgrænse',
    exceedsIndividualLimitDialogMessage: 'Ret beløbet, eller ret din beløbsgrænse.',
    exceedsIndividualLimitDialogAcceptLabel: 'Ret beløbsgrænse',
    exceedsIndividualLimitDialogCancelLabel: 'Tilbage til betalingen',
    kidValidationFailedKSPS470ECancelLabel: 'Tilbake til betalingen',
    kidValidationFailedKSPS470EAcceptLabel: 'Fullfør uten KID',
    kidValidationFailedKSPS480EAcceptLabel: 'Tilbake til KID',
    giroPaymentSEFailedMissingOcrOrMessageEB0DialogTitle: 'Missing OCR or Message',
    giroPaymentSEFailedMissingOcrOrMessageEB0DialogMessage:
      'OCR or Message is requried by the receiver',
    giroPaymentSEFailedMissingOcrOrMessageEB0AcceptLabel: 'Ok',
    giroPaymentSEFailedMissingOcrKSPR820EDialogTitle: 'Missing OCR',
    giroPaymentSEFailedMissingOcrKSPR820EDialogMessage: 'OCR is requried by the receiver',
    giroPaymentSEFailedMissingOcrKSPR820EAcceptLabel: 'Ok',
    giroPaymentSEFailedIncorrectOcrKSPR822EDialogTitle: 'Betalingsid felaktikt',
    giroPaymentSEFailedIncorrectOcrKSPR822EDialogMessage: 'OCR-nummer felaktikt',
    giroPaymentSEFailedIncorrectOcrKSPR822EAcceptLabel: 'Redigera',
    exceedsBankLimitDialogTitle: 'Beløbet overskrider bankens beløbsgrænse',
    exceedsBankLimitDialogMessage: 'Beløbet er større end bankens grænse for en overførsel.',
    exceedsBankLimitDialogAcceptLabel: 'Ok',
    detailsShowButtonTitle: 'Vis detaljer',
    detailsHideButtonTitle: 'Luk detaljer',
    paymentSpeedConfig,
    mandatoryFormFields,
  },
  ...unusedSections,
};
export const PaymentApproveMockFO = PaymentApproveMockDK;

/**
 * contextModel has to be spread again inside, because the outer spread is shallow: a bare
 * contextModel with four keys would drop all the other texts. The form fields are handled in the
 * same way one level down. Norway offers no same-day transfer and limits the sender's own text to
 * 20 characters, against 30 in the Danish base.
 */
export const PaymentApproveMockNO: SceneRendering = {
  ...PaymentApproveMockDK,
  contextModel: {
    ...PaymentApproveMockDK.contextModel,
    messageNoteText: 'Egen tekst',
    messageNoteSceneTitle: 'Egen tekst',
    paymentSpeedConfig: norwegianPaymentSpeedConfig,
    mandatoryFormFields: {
      ...mandatoryFormFields,
      transactionNoteSender: field('Egen tekst', maxLength(20, 'Tekst må max være på 20 tegn')),
    },
  },
};

/**
 * Overrides just the two note fields, with Swedish labels and tighter limits: 12 characters to the
 * receiver instead of 20, and 19 for the sender's own statement instead of 30. Speed options are
 * inherited, so SAME_DAY remains available here, unlike in NO.
 */
export const PaymentApproveMockSE: SceneRendering = {
  ...PaymentApproveMockDK,
  contextModel: {
    ...PaymentApproveMockDK.contextModel,
    mandatoryFormFields: {
      ...mandatoryFormFields,
      transactionNoteReceiver: field(
        'Meddelande till mottagaren',
        maxLength(12, 'Texten får inte innehålla mer än 12 tecken', 1),
      ),
      transactionNoteSender: field(
        'Text på eget kontoutdrag',
        maxLength(19, 'Texten får inte innehålla mer än 19 tecken', 1),
      ),
    },
  },
};
