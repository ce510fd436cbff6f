/*
 * Reads the details of app and phone once, when the module loads. What the system doesn't tell
 * becomes an empty text, so readers need no check for null.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import type { DeviceInformation } from './types';

export const deviceInformation: DeviceInformation = {
  appName: Application.applicationName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  brand: Device.brand ?? '',
  deviceName: Device.deviceName ?? '',
  model: Device.modelName ?? '',
  osName: Device.osName ?? '',
  osVersion: Device.osVersion ?? '',
};
