import type { Reducer } from 'redux';
import type { Extension } from '~/core/extensions/Extension';
import type { PluginConfig } from '~/core/extensions/StateProvider';

type ExtensionList = {
  readonly extensions: readonly Extension[];
  readonly storeConfig?: {
    readonly reducer: Reducer;
    readonly rootSaga: (config: PluginConfig) => Generator;
  };
  /** Must be finished before the navigation is shown. */
  readonly initialize?: () => void | Promise<void>;
};

/** What this build plugs into the app. */
export const extensionList: ExtensionList = { extensions: [] };
