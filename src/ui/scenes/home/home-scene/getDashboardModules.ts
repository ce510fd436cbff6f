import { moduleAccountsConfig } from '~/ui/scenes/home/modules/accounts/moduleAccounts';
import { moduleAdvisorConfig } from '~/ui/scenes/home/modules/advisor/moduleAdvisor';
import { moduleCurrencyConverterConfig } from '~/ui/scenes/home/modules/currency-converter/moduleCurrencyConverter';
import type {
  DashboardModuleConfig,
  DashboardModuleType,
} from '~/ui/scenes/home/modules/DashboardModule';
import { modulePaymentCardV2Config } from '~/ui/scenes/home/modules/payment-cards/modulePaymentCardV2';
import { modulePromotionInfoConfig } from '~/ui/scenes/home/modules/promotion-info/modulePromotionInfo';
import { modulePDS2Config } from '~/ui/scenes/home/modules/psd2-nav/modulePSD2';
import { moduleActivityConfig } from '~/ui/scenes/home/modules/recent-activity/moduleActivity';

type Offers = {
  isCurrencyConverterEnabled: boolean;
  isContactEnabled: boolean;
  isPsd2Available: boolean;
  isCardWidgetEnabled: boolean;
  /** For which modules the content has texts. */
  describedTypes: readonly string[];
};

/** The modules of the home screen, from top to bottom. */
export const getDashboardModules = ({
  isCurrencyConverterEnabled,
  isContactEnabled,
  isPsd2Available,
  isCardWidgetEnabled,
  describedTypes,
}: Offers): DashboardModuleConfig[] => {
  const isDescribed = (type: DashboardModuleType) => describedTypes.includes(type);
  const offers: [DashboardModuleConfig, boolean][] = [
    [moduleAccountsConfig, true],
    [moduleActivityConfig, true],
    [moduleCurrencyConverterConfig, isCurrencyConverterEnabled],
    [moduleAdvisorConfig, isContactEnabled],
    [modulePromotionInfoConfig, isDescribed(modulePromotionInfoConfig.type)],
    [modulePDS2Config, isPsd2Available && isDescribed(modulePDS2Config.type)],
    [modulePaymentCardV2Config, isCardWidgetEnabled],
  ];
  return offers.flatMap(([module, isOffered]) => (isOffered ? module : []));
};
