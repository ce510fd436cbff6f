import { use } from 'react';
import { assertIsDefined } from '~/base/errors/errors';
import { PluginContext } from './StateProvider';

/** For the screens of a plug-in. */
export const usePluginConfig = () => {
  const pluginConfig = use(PluginContext);
  assertIsDefined(pluginConfig, 'Unable to obtain plugin config');
  return pluginConfig;
};
