import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DashboardSettingsModuleAccountMockDK: SceneRendering = {
  id: SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
  type: SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
  contextModel: {},
};
export const DashboardSettingsModuleAccountMockFO = DashboardSettingsModuleAccountMockDK;
export const DashboardSettingsModuleAccountMockNO = DashboardSettingsModuleAccountMockDK;
export const DashboardSettingsModuleAccountMockSE = DashboardSettingsModuleAccountMockDK;
