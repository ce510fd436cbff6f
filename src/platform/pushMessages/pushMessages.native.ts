import * as Notifications from 'expo-notifications';
import { NotSupportedError } from '~/platform/nativeModule/NotSupportedError';
import { type PushMessages, PushPermission } from './types';

const { IosAuthorizationStatus } = Notifications;

const toPermission = ({
  ios,
  status,
  canAskAgain,
}: Notifications.NotificationPermissionsStatus) => {
  if (ios?.status === IosAuthorizationStatus.PROVISIONAL) {
    return PushPermission.PROVISIONAL;
  }
  if (status === 'granted') {
    return PushPermission.AUTHORIZED;
  }
  // Android calls the permission denied before anybody was asked.
  return canAskAgain ? PushPermission.NOT_DETERMINED : PushPermission.DENIED;
};

/** The bank sends by Android's message service, to which the token of an iPhone says nothing. */
const getDeviceToken = async () => {
  const { type, data } = await Notifications.getDevicePushTokenAsync();
  if (type !== 'android') {
    throw new NotSupportedError('Push messages');
  }
  return String(data);
};

export const pushMessages: PushMessages = {
  isSupported: true,
  getPermission: async () => toPermission(await Notifications.getPermissionsAsync()),
  requestPermission: async () => toPermission(await Notifications.requestPermissionsAsync()),
  getDeviceToken,
  // Asking for the token registers the phone with its maker's message service.
  registerDevice: async () => {
    await getDeviceToken();
  },
};
