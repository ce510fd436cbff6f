import { readBuildEnvironment } from '~/platform/buildEnvironment/readBuildEnvironment';
import type { DeviceInformation } from './types';

const { APP_DISPLAY_NAME, APP_BUNDLE_IDENTIFIER, TARN_APP_VERSION } = readBuildEnvironment();

/** A browser tells little about the device, and the app has no use for more. */
export const deviceInformation: DeviceInformation = {
  appName: APP_DISPLAY_NAME ?? document.title,
  appVersion: TARN_APP_VERSION ?? '1.0.0',
  buildNumber: '1',
  bundleId: APP_BUNDLE_IDENTIFIER ?? '',
  brand: 'Browser',
  deviceName: 'Browser',
  model: 'Browser',
  osName: 'web',
  osVersion: '',
};
