/*
 * Supplies the menu scene's texts for logging out, switching user and sharing pension information,
 * and attaches the menu items from a sibling module. The four exports share one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { menuItemsMock } from './menuItemsMock';

/**
 * The id differs from the enum member used for type, so a lookup by id must use 'MENU_SCENE'. The
 * slot in the pension message is spelt bankname, in lower case throughout.
 */
export const MenuRenderingMockDK: SceneRendering = {
  id: 'MENU_SCENE',
  type: SceneType.MENU,
  contextModel: {
    linkToLogoutTitle: 'Log af',
    logOutModalActionTitle: 'Log af',
    logOutModalActionBody: 'Vil du logge af mobilbanken?',
    logOutModalActionButtonOK: 'Ja',
    logOutModalActionButtonCancel: 'Nej',
    companySelectorToggleButtonTitle: 'Skift',
    changeUserTitle: 'Skift bruger',
    privateLabel: 'Privat',
    businessLabel: 'Erhverv',
    dialogPensionsInfoTitle: 'Del PensionsInfo',
    dialogPensionsInfoMessage: 'Vil du dele din PensionsInfo med {{bankname}}',
    dialogPensionsInfoApproveButton: 'Del',
    dialogPensionsInfoCancelButton: 'Annuller',
    lastLoginLabel: 'Sidste login: {{timestamp}}',
    items: menuItemsMock,
  },
  ...unusedSections,
};
export const MenuRenderingMockFO = MenuRenderingMockDK;
export const MenuRenderingMockNO = MenuRenderingMockDK;
export const MenuRenderingMockSE = MenuRenderingMockDK;
