import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CreateAccountMockDK: SceneRendering = {
  id: SceneType.CREATE_ACCOUNT,
  type: SceneType.CREATE_ACCOUNT,
  contextModel: {},
};
export const CreateAccountMockFO = CreateAccountMockDK;
export const CreateAccountMockNO = CreateAccountMockDK;
export const CreateAccountMockSE = CreateAccountMockDK;
