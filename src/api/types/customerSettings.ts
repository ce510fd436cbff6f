import type { AccountHolder } from './accountHolders';
import type { SecuritySearchResult } from './securities';

export const DashboardAccountDescriptorType = { TARN: 0, PSD2: 1 } as const;
export type DashboardAccountDescriptorType =
  (typeof DashboardAccountDescriptorType)[keyof typeof DashboardAccountDescriptorType];

export interface DashboardAccountDescriptor {
  readonly type: DashboardAccountDescriptorType;
  /** The account's combined key, or the aggregated account's id. */
  readonly id: string;
}

/** What one customer has chosen on this device. */
export interface LocalCustomerSettings {
  readonly customerName: string;
  /** One entry per set of selected account holders. */
  readonly dashboardAccountsList: readonly {
    readonly accountHolderIds: readonly string[];
    readonly dashboardAccounts: readonly DashboardAccountDescriptor[];
  }[];
  readonly recentSecuritySearchResults: readonly SecuritySearchResult[];
  readonly appBuisnessIsReconciliationEnabled: boolean;
  readonly appPrivateIsReconciliationEnabled: boolean;
  readonly selectedAccountHolders: readonly AccountHolder[];
  readonly currencyConverterHistory: {
    readonly latestCurrencyList: readonly string[];
    readonly latestFromCurrency?: string;
  };
  readonly dynamicYieldId?: string;
}
