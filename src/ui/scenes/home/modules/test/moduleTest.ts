import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const moduleTestConfig: DashboardModuleConfig = {
  type: DashboardModuleType.TEST,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const moduleTest: DashboardModuleViews = {};
