import type { CurrencyCode } from '~/api/types/CurrencyCode';
import type { AccountHolder } from '~/app/accountHolders/AccountHolder';

export type LocalCustomerSettings = {
  customerName: string;
  dashboardAccountsList: {
    accountHolderIds: string[];
    dashboardAccounts: { type: number; id: string }[];
  }[];
  recentSecuritySearchResults: { securityCombinedKey: string }[];
  appBuisnessIsReconciliationEnabled: boolean;
  appPrivateIsReconciliationEnabled: boolean;
  selectedAccountHolders: AccountHolder[];
  currencyConverterHistory: {
    latestCurrencyList: CurrencyCode[];
    latestFromCurrency?: CurrencyCode;
  };
  dynamicYieldId?: string;
};

const initialState: LocalCustomerSettings = {
  customerName: '',
  dashboardAccountsList: [],
  recentSecuritySearchResults: [],
  appBuisnessIsReconciliationEnabled: true,
  appPrivateIsReconciliationEnabled: true,
  selectedAccountHolders: [],
  currencyConverterHistory: { latestCurrencyList: [] },
};

export const customerSettingsReducer = (state = initialState): LocalCustomerSettings => state;
