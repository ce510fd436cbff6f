/*
 * Mock texts for the submit and clear buttons of the numeric keyboard scene; FO, NO and SE point
 * at the DK object, so every country gets the Danish wording.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const NumericKeyboardMockDK: SceneRendering = {
  id: SceneType.NUMERIC_KEYBOARD,
  type: SceneType.NUMERIC_KEYBOARD,
  contextModel: {
    submitButton: 'Anvend',
    clearButton: 'Ryd',
  },
  ...unusedSections,
};
export const NumericKeyboardMockFO = NumericKeyboardMockDK;
export const NumericKeyboardMockNO = NumericKeyboardMockDK;
export const NumericKeyboardMockSE = NumericKeyboardMockDK;
