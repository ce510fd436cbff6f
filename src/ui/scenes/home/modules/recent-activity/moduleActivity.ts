/*
 * Pairs the component of the payment shortcuts with its settings: the activity type, a quadrant
 * size and no shared element.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleRecentActivity } from './ModuleRecentActivity';

export const moduleActivityConfig: DashboardModuleConfig = {
  type: DashboardModuleType.ACTIVITY,
  size: DashboardModuleSizes.QUADRANT,
  sharedElement: false,
};

export const moduleActivity: DashboardModuleViews = { component: ModuleRecentActivity };
