/*
 * Mock texts and form definition for creating a BS payment agreement, running from the form
 * through the swipe to a message that the agreement is being created.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Used by four of the five fields below, so they share one message.
 */
const mandatory = required('Påkrævet');

/**
 * validFrom is the exception: it gets a label but no rule, so the form can be sent without a start
 * date.
 */
export const PaymentAgreementBsCreateSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_BS_CREATE,
  type: SceneType.PAYMENT_AGREEMENT_BS_CREATE,
  contextModel: {
    sceneTitle: 'Opret aftale',
    submitButtonTitle: 'Næste',
    swipeApproveTitle: 'Godkend',
    bsAgreement: 'Aftalen er ved at blive oprettet',
    mandatoryFormFields: {
      creditor: field('PBS-nummer', mandatory),
      customer: field('Kundenummer', mandatory),
      debitor: field('Fra konto', mandatory),
      debitorGroup: field('Debitorgruppenummer', mandatory),
      validFrom: field('Gælder fra'),
    },
  },
  ...unusedSections,
};
export const PaymentAgreementBsCreateSceneMockFO = PaymentAgreementBsCreateSceneMockDK;
export const PaymentAgreementBsCreateSceneMockNO = PaymentAgreementBsCreateSceneMockDK;
export const PaymentAgreementBsCreateSceneMockSE = PaymentAgreementBsCreateSceneMockDK;
