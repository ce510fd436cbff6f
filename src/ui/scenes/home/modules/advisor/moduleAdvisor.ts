import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { lazyModule } from '~/ui/scenes/home/modules/lazyModule';

export const moduleAdvisorConfig: DashboardModuleConfig = {
  type: DashboardModuleType.ADVISOR,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const moduleAdvisor: DashboardModuleViews = {
  component: lazyModule(() => import('./ModuleAdvisor').then((m) => m.ModuleAdvisor)),
  sharedContent: lazyModule(() =>
    import('./ModuleAdvisorSharedContent').then((m) => m.ModuleAdvisorSharedContent),
  ),
};
