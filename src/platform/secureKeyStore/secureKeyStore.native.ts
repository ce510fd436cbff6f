import * as SecureStore from 'expo-secure-store';
import type { Credential, SecureKeyStore } from './types';

const NAME = 'credential';

// The key of this device's entries: it must not travel to another phone with a backup.
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
};

export const secureKeyStore: SecureKeyStore = {
  async getCredential() {
    const text = await SecureStore.getItemAsync(NAME, options);
    return text === null ? null : (JSON.parse(text) as Credential);
  },
  setCredential: (credential) =>
    SecureStore.setItemAsync(NAME, JSON.stringify(credential), options),
  async setFirstCredential(credential) {
    await secureKeyStore.setCredential(credential);
    return credential;
  },
  resetCredential: () => SecureStore.deleteItemAsync(NAME, options),
};
