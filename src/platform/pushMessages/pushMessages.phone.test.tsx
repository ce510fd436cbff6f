import { requireNativeModule } from 'expo-modules-core';
import { Platform } from 'react-native';
import { pushMessages } from './pushMessages';

test.each([
  [
    'an iPhone whose owner was never asked',
    { status: 'undetermined', canAskAgain: true },
    'notDetermined',
  ],
  [
    'an Android phone whose owner was never asked',
    { status: 'denied', canAskAgain: true },
    'notDetermined',
  ],
  ['a phone whose owner wants none', { status: 'denied', canAskAgain: false }, 'denied'],
  ['a phone that shows them', { status: 'granted', canAskAgain: true }, 'authorized'],
  [
    'an iPhone that shows them quietly',
    { status: 'undetermined', ios: { status: 3 } },
    'provisional',
  ],
])('%s', async (_, answer, permission) => {
  const phone = requireNativeModule('ExpoNotificationPermissionsModule');
  phone.getPermissionsAsync = async () => answer;
  expect(await pushMessages.getPermission()).toBe(permission);
});

test('nobody is told that an iPhone gets messages', async () => {
  requireNativeModule('ExpoPushTokenManager').getDevicePushTokenAsync = async () => 'token';
  const token = pushMessages.getDeviceToken().catch(({ name }: Error) => name);
  expect(await token).toBe(Platform.OS === 'ios' ? 'NotSupportedError' : 'token');
});
