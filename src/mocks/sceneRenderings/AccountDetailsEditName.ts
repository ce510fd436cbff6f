import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountDetailsEditNameDK: SceneRendering = {
  id: SceneType.ACCOUNT_DETAILS_EDIT_NAME,
  type: SceneType.ACCOUNT_DETAILS_EDIT_NAME,
  contextModel: {},
};
export const AccountDetailsEditNameMockFO = AccountDetailsEditNameDK;
export const AccountDetailsEditNameMockNO = AccountDetailsEditNameDK;
export const AccountDetailsEditNameMockSE = AccountDetailsEditNameDK;
