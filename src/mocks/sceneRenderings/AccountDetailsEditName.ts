/*
 * Builds the Danish texts and the single form field for renaming an account, then exposes the same
 * object under three more names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { accountNameRules } from '~/mocks/sceneRenderings/kit/accountNameRules';
import { field } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The shared name rules are spread into field after the label, so they arrive as separate
 * arguments in list order.
 */
export const AccountDetailsEditNameDK: SceneRendering = {
  id: SceneType.ACCOUNT_DETAILS_EDIT_NAME,
  type: SceneType.ACCOUNT_DETAILS_EDIT_NAME,
  contextModel: {
    sceneTitle: 'Omdøb konto',
    saveButton: 'Gem',
    mandatoryFormFields: { accountName: field('Navn på konto', ...accountNameRules) },
  },
  ...unusedSections,
};
/**
 * This name carries Mock while the DK constant does not, so imports must match each spelling.
 */
export const AccountDetailsEditNameMockFO = AccountDetailsEditNameDK;
export const AccountDetailsEditNameMockNO = AccountDetailsEditNameDK;
export const AccountDetailsEditNameMockSE = AccountDetailsEditNameDK;
