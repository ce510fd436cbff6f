/*
 * Keeps a device's entries and credential in memory and lets tests read or alter both directly.
 * Reads and changes alike wait for a timer first, so calls made at the same time interleave as on
 * real stores.
 */
import type { KeyValueStore } from '~/platform/keyValueStore/types';
import type { Credential, SecureKeyStore } from '~/platform/secureKeyStore/types';

/** A phone's two stores for tests. `failAt` breaks off before the n-th change, as a killed app does. */
export function createFakeDevice() {
  const entries = new Map<string, string>();
  const device = {
    entries,
    credential: null as Credential | null,
    failAt: Number.POSITIVE_INFINITY,
  };
  // Counts across both stores, so `failAt` can fall on an entry as well as on the credential.
  let changes = 0;

  const pause = () => new Promise((resolve) => setTimeout(resolve, 0));
  const change = async (apply: () => void) => {
    await pause();
    changes += 1;
    // With `>=` the later changes fail too, until a test raises `failAt`.
    if (changes >= device.failAt) {
      throw new Error('The app was ended');
    }
    apply();
  };

  const entryStore: KeyValueStore = {
    async getItem(name) {
      await pause();
      return entries.get(name) ?? null;
    },
    setItem: (name, text) => change(() => entries.set(name, text)),
    async getAllKeys() {
      await pause();
      return [...entries.keys()];
    },
    multiRemove: (names) =>
      change(() => {
        // However many names there are, this is one change.
        for (const name of names) {
          entries.delete(name);
        }
      }),
  };
  const keyStore: SecureKeyStore = {
    async getCredential() {
      await pause();
      return device.credential;
    },
    setCredential: (credential) =>
      change(() => {
        device.credential = credential;
      }),
    async setFirstCredential(credential) {
      await change(() => {
        // Keeps a credential that is already there; the caller gets that one back and has to use
        // it.
        device.credential ??= credential;
      });
      return device.credential ?? credential;
    },
    resetCredential: () =>
      change(() => {
        device.credential = null;
      }),
  };
  // Returns `device` itself, not a copy, so a test's assignment to `failAt` or `credential`
  // reaches the stores.
  return Object.assign(device, { entryStore, keyStore });
}
