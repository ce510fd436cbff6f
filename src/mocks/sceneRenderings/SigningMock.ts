import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const SigningMockDK: SceneRendering = {
  id: 'PAYMENT_SIGNING',
  type: SceneType.SIGNING,
  contextModel: {
    sceneTitle: 'Godkend',
  },
  ...unusedSections,
};
export const SigningMockFO = SigningMockDK;
export const SigningMockNO = SigningMockDK;
export const SigningMockSE = SigningMockDK;
