import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';

export const modulePaymentCardV2Config: DashboardModuleConfig = {
  type: DashboardModuleType.PAYMENT_CARD_V2,
  size: DashboardModuleSizes.SEMI,
  sharedElement: false,
};

export const modulePaymentCardV2: DashboardModuleViews = {};
