import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const moduleActivityConfig: DashboardModuleConfig = {
  type: DashboardModuleType.ACTIVITY,
  size: DashboardModuleSizes.QUADRANT,
  sharedElement: false,
};

export const moduleActivity: DashboardModuleViews = {};
