import { Dimensions, Platform, StatusBar } from 'react-native';
import { deviceInformation } from '~/platform/deviceInformation/deviceInformation';
import buildEnvironment, { Environment } from './buildEnvironment';

/** The browser is neither iOS nor Android. */
export const isIos = () => Platform.OS === 'ios';
export const isAndroid = () => Platform.OS === 'android';

export const isDev = () =>
  buildEnvironment.ENVIRONMENT === Environment.DEVELOPMENT ||
  buildEnvironment.ENVIRONMENT === Environment.DEVTEST;

export const isProduction = () => buildEnvironment.ENVIRONMENT === Environment.PRODUCTION;

export const getAppName = () => deviceInformation.appName;
export const getBundleId = () => deviceInformation.bundleId;
export const getDeviceName = () => deviceInformation.deviceName;
export const getModel = () => deviceInformation.model;
export const getOsName = () => deviceInformation.osName;
export const getSystemName = getOsName;
export const getSystemVersion = () => deviceInformation.osVersion;

export const getAppVersionBuild = () =>
  `${buildEnvironment.TARN_APP_VERSION} (${deviceInformation.buildNumber})`;

export const getAppVersionNoBuildNumber = () => deviceInformation.appVersion.replace(/-.*/s, '');

export const getBankSpecificVersion = () => buildEnvironment.BANK_APP_VERSION;

// Read once: the layout does not follow a rotation.
const deviceWindow = Dimensions.get('window');

export const getDeviceWidth = () => deviceWindow.width;

export const isSmallDeviceHeight = deviceWindow.height <= 570;

export const deviceWidthFork = <Small, Large>(small: Small, large: Large, threshold = 340) =>
  deviceWindow.width <= threshold ? small : large;

export const deviceHeightFork = <Small, Large>(small: Small, large: Large, threshold = 570) =>
  deviceWindow.height <= threshold ? small : large;

export const statusBarHeight = isIos() ? 20 : (StatusBar.currentHeight ?? 0);
