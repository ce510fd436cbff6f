import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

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
