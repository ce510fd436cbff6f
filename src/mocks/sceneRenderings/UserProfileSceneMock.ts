import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const UserProfileSceneMockDK: SceneRendering = {
  id: SceneType.USER_PROFILE,
  type: SceneType.USER_PROFILE,
  contextModel: {
    sceneTitle: 'Profile',
    listTermsTitle: 'Samtykker',
    userFullNameHeadline: 'Navn',
    userMobileNumberHeadline: 'Mobil',
    userEmailHeadline: 'E-mail',
    userAddressHeadline: 'Adresse',
    userIdHeadline: 'Brugernummer',
  },
};
export const UserProfileSceneMockFO = UserProfileSceneMockDK;
export const UserProfileSceneMockNO = UserProfileSceneMockDK;
export const UserProfileSceneMockSE = UserProfileSceneMockDK;
