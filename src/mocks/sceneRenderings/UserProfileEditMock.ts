import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const UserProfileEditMockDK: SceneRendering = {
  id: SceneType.USER_PROFILE_EDIT,
  type: SceneType.USER_PROFILE_EDIT,
  contextModel: {},
};
export const UserProfileEditMockFO = UserProfileEditMockDK;
export const UserProfileEditMockNO = UserProfileEditMockDK;
export const UserProfileEditMockSE = UserProfileEditMockDK;
