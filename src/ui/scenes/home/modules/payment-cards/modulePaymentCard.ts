/*
 * Describes the payment card module to the dashboard and supplies its views. The config is plain
 * data, ready at once, while both views are imported on demand; `then` picks the named export,
 * because `lazyModule` expects the component itself.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { lazyModule } from '~/ui/scenes/home/modules/lazyModule';

export const modulePaymentCardConfig: DashboardModuleConfig = {
  type: DashboardModuleType.PAYMENT_CARD,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const modulePaymentCard: DashboardModuleViews = {
  component: lazyModule(() => import('./ModulePaymentCard').then((m) => m.ModulePaymentCard)),
  sharedContent: lazyModule(() =>
    import('./ModulePaymentCardSharedContent').then((m) => m.ModulePaymentCardSharedContent),
  ),
};
