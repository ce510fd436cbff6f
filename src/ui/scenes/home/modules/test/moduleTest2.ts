import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const moduleTest2Config: DashboardModuleConfig = {
  type: DashboardModuleType.TEST_2,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const moduleTest2: DashboardModuleViews = {};
