import { NotSupportedError } from '~/platform/nativeModule/NotSupportedError';
import { type PushMessages, PushPermission } from './types';

const refuse = async () => {
  throw new NotSupportedError('Push messaging');
};

export const pushMessages: PushMessages = {
  isSupported: false,
  getPermission: async () => PushPermission.DENIED,
  requestPermission: async () => PushPermission.DENIED,
  getDeviceToken: refuse,
  registerDevice: refuse,
};
