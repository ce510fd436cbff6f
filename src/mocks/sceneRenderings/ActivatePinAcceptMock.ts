/*
 * Holds the texts that offer a short login code, with one label to accept and one to decline.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The description promises a 4-digit code, which must agree with the label in the mock where the
 * code is chosen.
 */
export const ActivatePinAcceptMockDK: SceneRendering = {
  id: SceneType.ACTIVATE_PIN_ACCEPT,
  type: SceneType.ACTIVATE_PIN_ACCEPT,
  contextModel: {
    sceneTitle: 'Hurtig login',
    acceptLoginDescription:
      'I stedet for at bruge Nem ID, kan du vælge en 4-cifret adgangskode og logge hurtigere på din mobilbank.',
    acceptButtonLabel: 'Vælg kode',
    noThankYou: 'Nej tak',
  },
  ...unusedSections,
};
export const ActivatePinAcceptMockFO = ActivatePinAcceptMockDK;
export const ActivatePinAcceptMockNO = ActivatePinAcceptMockDK;
export const ActivatePinAcceptMockSE = ActivatePinAcceptMockDK;
