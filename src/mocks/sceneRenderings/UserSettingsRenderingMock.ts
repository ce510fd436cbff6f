import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const UserSettingsRenderingMockDK: SceneRendering = {
  id: 'USER_SETTINGS_SCENE',
  type: SceneType.USER_SETTINGS,
  contextModel: {
    sceneTitle: 'Indstillinger',
    showReconciliationText: 'Vis afstemning',
    language: 'Sprog',
    selectLanguageSceneTitle: 'Vælg sprog',
    toggleBiometricTouchLoginText: 'Log ind med fingeraftryk',
    toggleBiometricFaceLoginText: 'Log ind med ansigtsgenkendelse',
    disablePinAlertMessageText:
      'Vil du slå hurtigt login fra? Du skal så logge ind med NemID hver gang.',
    disablePinAlertTitle: 'Slå hurtigt login fra',
    enablePinAlertMessageText: 'Vil du vælge en kode, så du kan logge hurtigere ind?',
    enablePinAlertTitle: 'Slå hurtigt login til',
    pinAlertCancelButtonText: 'Nej tak',
    pinAlertOkButtonText: 'Ja',
    togglePinLoginText: 'Hurtigt login',
    transferLimitButtonText: 'Beløbsgrænse',
    highColorContrast: 'Høj farvekontrast',
    editAccountOrderTitle: 'Sortér konti',
    privateShowReconciliation: true,
    businessShowReconciliation: false,
    avoidOverdraft: 'Undgå overtræk',
    bankIdLink: 'BankId',
  },
  ...unusedSections,
  config: { ...unusedSections.config, formFields: [] },
};
export const UserSettingsRenderingMockFO = UserSettingsRenderingMockDK;

export const UserSettingsRenderingMockNO: SceneRendering = {
  ...UserSettingsRenderingMockDK,
  contextModel: {
    ...UserSettingsRenderingMockDK.contextModel,
    sceneTitle: 'Innstillinger',
    showReconciliationText: 'Vis avstemning',
    language: 'Språk',
    selectLanguageSceneTitle: 'Velg språk',
    toggleBiometricTouchLoginText: 'Logg inn med fingeravtrykk',
    toggleBiometricFaceLoginText: 'Logg inn med ansiktsgjenkjenning',
    privateShowReconciliation: false,
    avoidOverdraft: '[Undgå overtræk]',
  },
};

export const UserSettingsRenderingMockSE = UserSettingsRenderingMockDK;
