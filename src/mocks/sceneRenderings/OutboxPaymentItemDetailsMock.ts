/*
 * Mock labels for the detail rows of a payment in the outbox. It holds row captions and no payment
 * data, and the one Danish set is exported for all four countries.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Some captions appear under two keys: futureDetailsCreditorAddress and recipientAddress both read
 * 'Modtagers adresse', and futureDetailsRecipientName and recipientName both read 'Modtagers
 * navn'. The keys are independent, so rewording one leaves the other as it was and both need the
 * edit to stay alike.
 */
export const OutboxPaymentItemDetailsMockDK: SceneRendering = {
  id: SceneType.OUTBOX_PAYMENT_ITEM_DETAILS,
  type: SceneType.OUTBOX_PAYMENT_ITEM_DETAILS,
  contextModel: {
    sceneTitle: 'Detaljer',
    reasonForRejection: 'Årsag til afvisning',
    fromAccount: 'Fra konto',
    receiver: 'Modtager',
    paymentDate: 'Betalingsdato',
    textToReceiver: 'Tekst til modtager',
    amount: 'Beløb',
    ownText: 'Egen tekst',
    futureDetailsCreditorAddress: 'Modtagers adresse',
    futureDetailsRecipientBankAddress: 'Modtagerbankens adresse',
    futureDetailsRecipientName: 'Modtagers navn',
    paymentCreator: 'Oprettet af',
    approver: 'Godkender',
    secondApprover: '2. godkender',
    futureDetailsPbsDebitorGroupNumber: 'Debitorgruppenummer',
    futureDetailsPbsCustomerNumber: 'Kundenummer',
    futureDetailsPbsCreditorName: 'Kreditor',
    owner: 'Ejer',
    agreementNumber: 'Aftalenummer',
    notificationType: 'Adviseringstype',
    notificationTypeMessage: 'Advisering',
    recipientAddress: 'Modtagers adresse',
    recipientName: 'Modtagers navn',
  },
  ...unusedSections,
};
export const OutboxPaymentItemDetailsMockFO = OutboxPaymentItemDetailsMockDK;
export const OutboxPaymentItemDetailsMockNO = OutboxPaymentItemDetailsMockDK;
export const OutboxPaymentItemDetailsMockSE = OutboxPaymentItemDetailsMockDK;
