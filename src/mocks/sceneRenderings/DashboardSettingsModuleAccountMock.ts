import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const DashboardSettingsModuleAccountMockDK: SceneRendering = {
  id: SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
  type: SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
  contextModel: {
    sceneTitle: 'Konti på forsiden',
    dashboardAccountsHeader: 'Konti på forsiden',
    availableAccountsHeader: 'Andre konti',
    submitButton: 'Gem',
    errorMessageMinimumAccounts: 'Du skal vælge mindst én konto til forsiden.',
    errorMessageMinimumAccountsTitle: 'Vælg minimum 1 konto',
    errorMessageMinimumAccountsButton: 'OK',
  },
  ...unusedSections,
};
export const DashboardSettingsModuleAccountMockFO = DashboardSettingsModuleAccountMockDK;
export const DashboardSettingsModuleAccountMockNO = DashboardSettingsModuleAccountMockDK;
export const DashboardSettingsModuleAccountMockSE = DashboardSettingsModuleAccountMockDK;
