import { requireNativeModule } from 'expo-modules-core';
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
