/*
 * Registers the advisers module with the dashboard: its configuration, and views whose code is
 * imported only on demand.
 */
import { loadAhead } from '~/ui/components/loading/createLazyComponent';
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

/**
 * Shared by the lazy view and the early load, so both ask for the same import. It brings the
 * shared content along, which the card imports directly.
 */
const loadAdvisor = () => import('./ModuleAdvisor').then((m) => m.ModuleAdvisor);

export const loadAdvisorAhead = () => loadAhead(loadAdvisor);

export const moduleAdvisor: DashboardModuleViews = {
  component: lazyModule(loadAdvisor),
  sharedContent: lazyModule(() =>
    import('./ModuleAdvisorSharedContent').then((m) => m.ModuleAdvisorSharedContent),
  ),
};
