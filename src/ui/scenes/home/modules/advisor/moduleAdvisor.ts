import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const moduleAdvisorConfig: DashboardModuleConfig = {
  type: DashboardModuleType.ADVISOR,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const moduleAdvisor: DashboardModuleViews = {};
