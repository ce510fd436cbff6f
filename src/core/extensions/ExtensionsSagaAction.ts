import type { Action } from 'redux';
import { createAction } from '~/base/createAction';

const DISPATCH_PLUGIN_ACTION = 'extensionsSaga/DISPATCH_PLUGIN_ACTION';

export const ExtensionsSagaAction = {
  DISPATCH_PLUGIN_ACTION,
  /** Hands an action to the plug-in's own store. */
  dispatchPluginAction: (action: Action) => createAction(DISPATCH_PLUGIN_ACTION, { action }),
} as const;
