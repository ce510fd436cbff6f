import {
  type DashboardModuleConfig,
  DashboardModuleSizes,
  DashboardModuleType,
  type DashboardModuleViews,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleAccounts } from './ModuleAccounts';

export const moduleAccountsConfig: DashboardModuleConfig = {
  type: DashboardModuleType.ACCOUNT,
  size: DashboardModuleSizes.DODRANT,
  sharedElement: false,
};

export const moduleAccounts: DashboardModuleViews = { component: ModuleAccounts };
