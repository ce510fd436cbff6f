/*
 * Pairs the promotion card's component with its settings: the promotion type, a semi size and no
 * shared element.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModulePromotionInfo } from './ModulePromotionInfo';

export const modulePromotionInfoConfig: DashboardModuleConfig = {
  type: DashboardModuleType.PROMOTION_INFO,
  size: DashboardModuleSizes.SEMI,
  sharedElement: false,
};

export const modulePromotionInfo: DashboardModuleViews = { component: ModulePromotionInfo };
