/*
 * Holds the title and the private and business labels for choosing a user at login, as one object
 * under four names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

/**
 * The two labels match privateLabel and businessLabel in the menu.
 */
export const LoginCompanySelectorRenderingDK: SceneRendering = {
  id: SceneType.LOGIN_COMPANY_SELECTOR,
  type: SceneType.LOGIN_COMPANY_SELECTOR,
  contextModel: {
    sceneTitle: 'Vælg bruger',
    privateLabel: 'Privat',
    businessLabel: 'Erhverv',
  },
};
export const LoginCompanySelectorRenderingFO = LoginCompanySelectorRenderingDK;
export const LoginCompanySelectorRenderingNO = LoginCompanySelectorRenderingDK;
export const LoginCompanySelectorRenderingSE = LoginCompanySelectorRenderingDK;
