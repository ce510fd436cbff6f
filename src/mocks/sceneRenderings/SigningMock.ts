import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SigningMockDK: SceneRendering = {
  id: 'PAYMENT_SIGNING',
  type: SceneType.SIGNING,
  contextModel: {},
};
export const SigningMockFO = SigningMockDK;
export const SigningMockNO = SigningMockDK;
export const SigningMockSE = SigningMockDK;
