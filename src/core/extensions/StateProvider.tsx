import { createContext, type ReactNode, use } from 'react';
import { Provider, ReactReduxContext } from 'react-redux';
import type { Store } from 'redux';
import { AppStoreContext } from '~/base/appStoreHooks';
import { assertIsDefined } from '~/base/errors/errors';
import type { PluginFacade } from './createPluginFacade';

export type PluginConfig = { readonly facade: PluginFacade; readonly store: Store };

export const PluginContext = createContext<PluginConfig | undefined>(undefined);

/**
 * Inside it a plug-in's screens see the plug-in's own store, and the app's components in them the
 * app's. The screens reach the app only through the facade.
 */
export const StateProvider = ({ children }: { children?: ReactNode }) => {
  const { pluginConfig } = StateProvider;
  assertIsDefined(pluginConfig, 'No plugin config provided to the StateProvider component');
  assertIsDefined(pluginConfig.store, 'No store defined in plugin config');
  return (
    <PluginContext value={pluginConfig}>
      <AppStoreContext value={use(AppStoreContext) ?? use(ReactReduxContext)}>
        <Provider store={pluginConfig.store}>{children}</Provider>
      </AppStoreContext>
    </PluginContext>
  );
};

/** Set by the extensions routine once the plug-in's store exists. */
StateProvider.pluginConfig = undefined as PluginConfig | undefined;
