import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const modulePromotionInfoConfig: DashboardModuleConfig = {
  type: DashboardModuleType.PROMOTION_INFO,
  size: DashboardModuleSizes.SEMI,
  sharedElement: false,
};

export const modulePromotionInfo: DashboardModuleViews = {};
