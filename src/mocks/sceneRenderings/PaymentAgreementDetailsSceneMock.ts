/*
 * Mock labels for the details of a payment agreement. One flat set covers row captions, agreement
 * statuses and the yes or no shown for notifications. It holds texts only, so which rows and which
 * status apply is decided by the code that reads it.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The agreementStatus keys are built from an operation and its outcome. Deletion, change of debit
 * account and refusal of a payment each have Accepted, Denied and InProgress; creation has Denied
 * and InProgress, with 'Aktiv' as a separate status. A new operation therefore needs a text for
 * each outcome it can reach. The captions from amountLimit onwards are in English except ownText's
 * neighbours in the Danish part above, and no country overrides them.
 */
export const PaymentAgreementDetailsSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_DETAILS,
  type: SceneType.PAYMENT_AGREEMENT_DETAILS,
  contextModel: {
    sceneTitle: 'Detaljer',
    agreementOwnerName: 'Aftaleejer',
    agreementStatusActive: 'Aktiv',
    agreementStatusAgreementCreateDenied: 'Oprettelse afvist',
    agreementStatusAgreementCreateInProgress: 'Aftalen oprettes',
    agreementStatusAgreementDeleteAccepted: 'Aftalen er slettet',
    agreementStatusAgreementDeleteDenied: 'Sletning afvist',
    agreementStatusAgreementDeleteInProgress: 'Aftalen slettes',
    agreementStatusDebitAccountChangeAccepted: 'Konto ændret',
    agreementStatusDebitAccountChangeDenied: 'Ændring af konto afvist',
    agreementStatusDebitAccountChangeInProgress: 'Konto ændres',
    agreementStatusPaymentRefuseAccepted: 'Betaling afvist',
    agreementStatusPaymentRefuseDenied: 'Afvisning af betaling ikke mulig',
    agreementStatusPaymentRefuseInProgress: 'Betaling afvises',
    agreementDetailsStatus: 'Status',
    pbsAgreementNumber: 'Aftalenummer',
    pbsDebitorGroupNumber: 'Debitorgruppenummer',
    pbsCustomerNumber: 'Kundenummer',
    debitorAccountName: 'Kontonavn',
    debitorAccountNumber: 'Fra konto',
    paymentDate: 'Betalingsdato',
    pbsCreditorIdentification: 'PBS-nummer',
    receiver: 'Modtager',
    debitorPaymentNumber: 'Betalernummer',
    creditorAddress: 'Modtagers adresse',
    creditorCorporateIdNumber: 'Modtagers organisationsnummer',
    creditorPhoneNumber: 'Modtagers telefonnummer',
    debitorSsn: 'CPR-nummer',
    paymentType: 'Betalingstype',
    creditorName: 'Modtagers navn',
    kid: 'KID',
    amountLimit: 'Amount limit',
    ownText: 'Own text',
    notifications: 'Notifications',
    paymentAppliesFrom: 'Payment applies from',
    paymentAppliesTo: 'Payment applies to',
    notificationsActivated: 'Yes',
    notificationsDeactivated: 'No',
  },
  ...unusedSections,
};
export const PaymentAgreementDetailsSceneMockFO = PaymentAgreementDetailsSceneMockDK;
export const PaymentAgreementDetailsSceneMockNO = PaymentAgreementDetailsSceneMockDK;
export const PaymentAgreementDetailsSceneMockSE = PaymentAgreementDetailsSceneMockDK;
