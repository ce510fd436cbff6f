/** What the app knows of itself and of the device, fixed for the whole run. */
export type DeviceInformation = {
  appName: string;
  appVersion: string;
  buildNumber: string;
  bundleId: string;
  /** The maker's brand. */
  brand: string;
  /** The name that its owner gave the device. */
  deviceName: string;
  model: string;
  osName: string;
  osVersion: string;
};
