/*
 * Registers the currency converter with the dashboard; its view is imported directly, not lazily.
 */
import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleCurrencyConverter } from './ModuleCurrencyConverter';

/**
 * Without a shared element the container leaves presses to the module.
 */
export const moduleCurrencyConverterConfig: DashboardModuleConfig = {
  type: DashboardModuleType.CURRENCY_CONVERTER,
  size: DashboardModuleSizes.SEMI,
  sharedElement: false,
};

export const moduleCurrencyConverter: DashboardModuleViews = { component: ModuleCurrencyConverter };
