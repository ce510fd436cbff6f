/*
 * Demo texts for photographing a bill and sending it for payment, from waiting for the camera or
 * picture library to the reply after sending. It has a single export.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * There are three titles instead of one sceneTitle, for scanning, sending and success.
 */
export const PaymentScanPaySceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_SCAN_PAY,
  type: SceneType.PAYMENT_SCAN_PAY,
  contextModel: {
    sceneTitleScanPay: 'Scan & betal',
    sceneTitleSend: 'Send regning',
    sceneTitleSuccess: 'Godkendt',
    cameraPendingLabel: 'Venter på kameraet',
    libraryPendingLabel: 'Henter',
    cameraOverlayLabel: 'Tag et billede af din regning',
    newScanButtonLabel: 'Tag et nyt billede',
    sendButtonLabel: 'Send',
    responseTitle: 'Vi behandler din regning',
    responseBody:
      'Vi behandler regningen inden for en arbejdsdag. Når den er behandlet, godkender du den i appen. Den bliver betalt den dag, du godkender den.',
    responseButtonLabel: 'Send en ny regning',
  },
  ...unusedSections,
};
