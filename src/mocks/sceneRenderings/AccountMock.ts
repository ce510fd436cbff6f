import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountMockDK: SceneRendering = {
  id: SceneType.ACCOUNT,
  type: SceneType.ACCOUNT,
  contextModel: {},
};
export const AccountMockFO = AccountMockDK;
export const AccountMockNO = AccountMockDK;
export const AccountMockSE = AccountMockDK;
