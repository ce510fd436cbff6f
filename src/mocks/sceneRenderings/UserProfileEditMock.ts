import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, maxLength, minLength } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const UserProfileEditMockDK: SceneRendering = {
  id: SceneType.USER_PROFILE_EDIT,
  type: SceneType.USER_PROFILE_EDIT,
  contextModel: {
    sceneTitle: 'Rediger kontaktoplysninger',
    submitButtonTitle: 'Gem',
    infoText: 'Du skal angive et mobilnummer, en e-mail eller begge dele.',
    mandatoryFormFields: {
      countryPrefix: field(
        'Country prefix',
        maxLength(3, 'Må maksimalt være 3 tegn', 1),
        minLength(2, 'Skal mindst være 2 tegn', 1),
      ),
      mobileNumber: field('Mobilnummer'),
      emailAddress: field('E-mail'),
    },
  },
  ...unusedSections,
};
export const UserProfileEditMockFO = UserProfileEditMockDK;
export const UserProfileEditMockNO = UserProfileEditMockDK;
export const UserProfileEditMockSE = UserProfileEditMockDK;
