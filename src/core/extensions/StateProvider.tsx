import { createContext, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { assertIsDefined } from '~/base/errors/errors';
import type { PluginFacade } from './createPluginFacade';

export type PluginConfig = { readonly facade: PluginFacade; readonly store: Store };

export const PluginContext = createContext<PluginConfig | undefined>(undefined);

/**
 * Inside it a plug-in's screens see the plug-in's own store. They reach the app only through the
 * facade.
 */
export const StateProvider = ({ children }: { children?: ReactNode }) => {
  const { pluginConfig } = StateProvider;
  assertIsDefined(pluginConfig, 'No plugin config provided to the StateProvider component');
  assertIsDefined(pluginConfig.store, 'No store defined in plugin config');
  return (
    <PluginContext value={pluginConfig}>
      <Provider store={pluginConfig.store}>{children}</Provider>
    </PluginContext>
  );
};

/** Set by the extensions routine once the plug-in's store exists. */
StateProvider.pluginConfig = undefined as PluginConfig | undefined;
