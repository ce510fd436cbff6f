import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const modulePaymentCardConfig: DashboardModuleConfig = {
  type: DashboardModuleType.PAYMENT_CARD,
  size: DashboardModuleSizes.SEMI,
  sharedElement: true,
};

export const modulePaymentCard: DashboardModuleViews = {};
