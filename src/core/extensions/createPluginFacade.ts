import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import type { UserInformation } from '~/api/types/users';
import { createAction } from '~/base/createAction';
import type { SceneConfig } from '~/core/navigation/SceneConfig';

type Resolve<Value = void> = (value: Value) => void;

const types = {
  SELECT_USER_INFORMATION: 'createPluginFacade/SELECT_USER_INFORMATION',
  GO_BACK: 'createPluginFacade/navigation/GO_BACK',
  NAVIGATE: 'createPluginFacade/navigation/NAVIGATE',
  NAVIGATE_OVERLAY: 'createPluginFacade/navigation/NAVIGATE_OVERLAY',
  NAVIGATE_PUSH: 'createPluginFacade/navigation/NAVIGATE_PUSH',
  IS_CORE_BANK_CUSTOMER: 'createPluginFacade/IS_CORE_BANK_CUSTOMER',
  SHOW_NOTIFICATION: 'createPluginFacade/SHOW_NOTIFICATIONS',
  SELECT_CUSTOMER_SETTINGS: 'createPluginFacade/SELECT_CUSTOMER_SETTINGS',
} as const;

/** What a plug-in asks of the app. */
export const PluginFacadeChannelAction = {
  ...types,
  selectUserInformation: (resolve: Resolve<UserInformation>) =>
    createAction(types.SELECT_USER_INFORMATION, { resolve }),
  goBack: (resolve: Resolve) => createAction(types.GO_BACK, { resolve }),
  navigate: (resolve: Resolve, config: SceneConfig) =>
    createAction(types.NAVIGATE, { resolve, config }),
  navigateOverlay: (resolve: Resolve, config: SceneConfig) =>
    createAction(types.NAVIGATE_OVERLAY, { resolve, config }),
  navigatePush: (resolve: Resolve, config: SceneConfig) =>
    createAction(types.NAVIGATE_PUSH, { resolve, config }),
  isCoreBankCustomer: (resolve: Resolve<boolean>) =>
    createAction(types.IS_CORE_BANK_CUSTOMER, { resolve }),
  showNotification: (show: boolean) => createAction(types.SHOW_NOTIFICATION, { show }),
  selectCustomerSettings: (resolve: Resolve<LocalCustomerSettings>) =>
    createAction(types.SELECT_CUSTOMER_SETTINGS, { resolve }),
} as const;

type ActionCreators = Extract<
  (typeof PluginFacadeChannelAction)[keyof typeof PluginFacadeChannelAction],
  (...args: never[]) => unknown
>;
export type PluginFacadeMessage = ReturnType<ActionCreators>;

/** The only way in which a plug-in reaches the app. */
export const createPluginFacade = (emit: (message: PluginFacadeMessage) => void) => {
  const ask = <Value>(createMessage: (resolve: Resolve<Value>) => PluginFacadeMessage) =>
    new Promise<Value>((resolve) => emit(createMessage(resolve)));
  const actions = PluginFacadeChannelAction;
  return {
    selectUserInformation: () => ask(actions.selectUserInformation),
    isCoreBankCustomer: () => ask(actions.isCoreBankCustomer),
    showNotification: (show: boolean) => emit(actions.showNotification(show)),
    selectCustomerSettings: () => ask(actions.selectCustomerSettings),
    navigation: {
      goBack: () => ask(actions.goBack),
      navigate: (config: SceneConfig) => ask<void>((resolve) => actions.navigate(resolve, config)),
      navigateOverlay: (config: SceneConfig) =>
        ask<void>((resolve) => actions.navigateOverlay(resolve, config)),
      navigatePush: (config: SceneConfig) =>
        ask<void>((resolve) => actions.navigatePush(resolve, config)),
    },
  };
};

export type PluginFacade = ReturnType<typeof createPluginFacade>;
export type PluginNavigation = PluginFacade['navigation'];
