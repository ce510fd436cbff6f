import { moduleAccounts } from './accounts/moduleAccounts';
import { moduleAdvisor } from './advisor/moduleAdvisor';
import { moduleCurrencyConverter } from './currency-converter/moduleCurrencyConverter';
import type { DashboardModuleType, DashboardModuleViews } from './DashboardModule';
import { modulePaymentCard } from './payment-cards/modulePaymentCard';
import { modulePaymentCardV2 } from './payment-cards/modulePaymentCardV2';
import { modulePromotionInfo } from './promotion-info/modulePromotionInfo';
import { modulePSD2 } from './psd2-nav/modulePSD2';
import { moduleActivity } from './recent-activity/moduleActivity';
import { moduleTest } from './test/moduleTest';
import { moduleTest2 } from './test/moduleTest2';

/** What draws each module of the dashboard, from the folder of the module. */
export const dashboardModules: Record<DashboardModuleType, DashboardModuleViews> = {
  Accounts: moduleAccounts,
  Activity: moduleActivity,
  Test: moduleTest,
  Test2: moduleTest2,
  PSD2Nav: modulePSD2,
  PromotionInfo: modulePromotionInfo,
  PaymentCard: modulePaymentCard,
  PaymentCardV2: modulePaymentCardV2,
  CurrencyConverter: moduleCurrencyConverter,
  Advisor: moduleAdvisor,
};
