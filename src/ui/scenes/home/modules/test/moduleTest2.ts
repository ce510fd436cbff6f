/*
 * Describes the second test card, also semi-sized. It declares a shared element but supplies no
 * shared content, only a component that is imported lazily.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { lazyModule } from '~/ui/scenes/home/modules/lazyModule';

export const moduleTest2Config: DashboardModuleConfig = {
  type: DashboardModuleType.TEST_2,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const moduleTest2: DashboardModuleViews = {
  component: lazyModule(() => import('./ModuleTest2').then((m) => m.ModuleTest2)),
};
