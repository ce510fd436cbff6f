import {
  getAppVersionBuild,
  getBundleId,
  getModel,
  getSystemName,
  getSystemVersion,
} from '~/base/config/deviceInfo';
import { ExtensionType } from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { displayHeight, displayWidth } from '~/ui/components/layout/displaySize';

export type VersionInfoDescriptor = {
  appVersionBuild: string;
  bundleId: string;
  model: string;
  systemName: string;
  displayWidth: string;
  displayHeight: string;
  pluginVersion?: string;
};

/** What doesn't change while the app runs. */
export const getVersionInfoDescriptor = async (): Promise<VersionInfoDescriptor> => ({
  appVersionBuild: getAppVersionBuild(),
  bundleId: getBundleId(),
  model: getModel(),
  systemName: `${getSystemName()} ${getSystemVersion()}`,
  displayWidth: String(displayWidth),
  displayHeight: String(displayHeight),
  pluginVersion: await lookupExtension(ExtensionType.PluginConfig)?.config.getVersion(),
});
