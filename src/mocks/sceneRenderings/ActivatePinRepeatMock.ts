/*
 * Holds the texts for choosing a login code and repeating it, including the message for two
 * entries that differ.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Entering 1234 and then 1243 is the kind of mismatch pinDiffersErrorLabel describes; the
 * comparison itself is not done here.
 */
export const ActivatePinRepeatMockDK: SceneRendering = {
  id: SceneType.ACTIVATE_PIN_REPEAT,
  type: SceneType.ACTIVATE_PIN_REPEAT,
  contextModel: {
    sceneTitle: 'Opret kode',
    pinDiffersErrorLabel: 'Koder skal være ens',
    repeatPinLabel: 'Gentag koden',
    pinLabel: 'Vælg en 4-cifret kode',
  },
  ...unusedSections,
};
export const ActivatePinRepeatMockFO = ActivatePinRepeatMockDK;
export const ActivatePinRepeatMockNO = ActivatePinRepeatMockDK;
export const ActivatePinRepeatMockSE = ActivatePinRepeatMockDK;
