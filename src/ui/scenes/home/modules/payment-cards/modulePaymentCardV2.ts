/*
 * Pairs the drawn card module with its config. The view is imported directly, not lazily, and
 * there is no `sharedContent`, in line with `sharedElement: false`.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModulePaymentCardV2 } from './ModulePaymentCardV2';

export const modulePaymentCardV2Config: DashboardModuleConfig = {
  type: DashboardModuleType.PAYMENT_CARD_V2,
  size: DashboardModuleSizes.SEMI,
  sharedElement: false,
};

export const modulePaymentCardV2: DashboardModuleViews = { component: ModulePaymentCardV2 };
