import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ConfirmUserInformationMockDK: SceneRendering = {
  id: SceneType.CONFIRM_USER_INFORMATION,
  type: SceneType.CONFIRM_USER_INFORMATION,
  contextModel: {},
};
export const ConfirmUserInformationMockFO = ConfirmUserInformationMockDK;
export const ConfirmUserInformationMockNO = ConfirmUserInformationMockDK;
export const ConfirmUserInformationMockSE = ConfirmUserInformationMockDK;
