import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

const SET_CUSTOMER_SETTINGS = 'customerSettingsReducer/SET_CUSTOMER_SETTINGS';

export const CustomerSettingsReducerActions = {
  /** Keeps the settings that are not given. */
  setCustomerSettings: (customerSettings: Partial<LocalCustomerSettings>) =>
    createAction(SET_CUSTOMER_SETTINGS, { customerSettings }),
};

/** Of a customer who has chosen nothing yet. */
export const builtInCustomerSettings = {
  dashboardAccountsList: [],
  recentSecuritySearchResults: [],
  appBuisnessIsReconciliationEnabled: true,
  appPrivateIsReconciliationEnabled: true,
  selectedAccountHolders: [],
  currencyConverterHistory: { latestCurrencyList: [] },
} as const satisfies Partial<LocalCustomerSettings>;

const initialState: LocalCustomerSettings = { customerName: '', ...builtInCustomerSettings };

export const customerSettingsReducer = (
  state = initialState,
  action: ReturnType<typeof CustomerSettingsReducerActions.setCustomerSettings>,
): LocalCustomerSettings =>
  action.type === SET_CUSTOMER_SETTINGS ? { ...state, ...action.customerSettings } : state;

export const customerSettingsSelector = {
  customerSettings: (state: RootState) => state.customerSettings,
};
