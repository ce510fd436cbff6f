import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const modulePDS2Config: DashboardModuleConfig = {
  type: DashboardModuleType.PSD2_NAV,
  size: DashboardModuleSizes.SEMI,
  sharedElement: false,
};

export const modulePSD2: DashboardModuleViews = {};
