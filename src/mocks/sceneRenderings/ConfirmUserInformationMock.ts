import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ConfirmUserInformationMockDK: SceneRendering = {
  id: SceneType.CONFIRM_USER_INFORMATION,
  type: SceneType.CONFIRM_USER_INFORMATION,
  contextModel: {
    headerTitle: 'Is your contact information correct?',
    noButtonLabel: 'Update',
    yesButtonLabel: 'Yes',
    skipButtonLabel: 'Remind me later',
  },
  ...unusedSections,
};
export const ConfirmUserInformationMockFO = ConfirmUserInformationMockDK;
export const ConfirmUserInformationMockNO = ConfirmUserInformationMockDK;
export const ConfirmUserInformationMockSE = ConfirmUserInformationMockDK;
