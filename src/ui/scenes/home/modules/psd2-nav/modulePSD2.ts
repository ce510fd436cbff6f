/*
 * Pairs the component of the PSD2 card with its settings: its type, a semi size and no shared
 * element.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModulePSD2Nav } from './ModulePSD2Nav';

export const modulePDS2Config: DashboardModuleConfig = {
  type: DashboardModuleType.PSD2_NAV,
  size: DashboardModuleSizes.SEMI,
  sharedElement: false,
};

export const modulePSD2: DashboardModuleViews = { component: ModulePSD2Nav };
