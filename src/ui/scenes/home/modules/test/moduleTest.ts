/*
 * Describes a semi-sized test card with a shared element. The card and its shared content are each
 * imported inside a function, which leaves the moment of loading to the lazy wrapper.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { lazyModule } from '~/ui/scenes/home/modules/lazyModule';

export const moduleTestConfig: DashboardModuleConfig = {
  type: DashboardModuleType.TEST,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const moduleTest: DashboardModuleViews = {
  component: lazyModule(() => import('./ModuleTest').then((m) => m.ModuleTest)),
  sharedContent: lazyModule(() =>
    import('./ModuleTestSharedContent').then((m) => m.ModuleTestSharedContent),
  ),
};
