import { createLogger } from '~/base/createLogger';
import { keyValueStore } from '~/platform/keyValueStore/keyValueStore';
import type { KeyValueStore } from '~/platform/keyValueStore/types';
import { secureKeyStore } from '~/platform/secureKeyStore/secureKeyStore';
import type { SecureKeyStore } from '~/platform/secureKeyStore/types';
import {
  createEncryptionKey,
  createEncryptionKeyCache,
  DEVICE_KEY_USER_NAME,
  type DeviceKey,
  openDeviceKey,
} from './encryptionKeyCache';

/** The one plain entry: it tells which layout the others have. */
export const MIGRATION_VERSION_KEY = '__migration_version__';

const describe = (error: unknown) => (error instanceof Error ? error.message : String(error));

export function createSecureDeviceStorage(entries: KeyValueStore, keyStore: SecureKeyStore) {
  const logger = createLogger('secureDeviceStorage');
  const memory = new Map<string, unknown>();
  const keyCache = createEncryptionKeyCache(keyStore, logger);
  let lastWrite: Promise<unknown> = Promise.resolve();
  let isDeviceKept = false;

  /**
   * Changes run one after the other: a value written during a purge would be sealed with the key
   * that the purge throws away.
   */
  const inOrder = <T>(change: () => Promise<T>): Promise<T> => {
    const result = lastWrite.then(change);
    lastWrite = result.catch(() => undefined);
    return result;
  };

  const write = async (deviceKey: DeviceKey, key: string, json: string) =>
    entries.setItem(deviceKey.toEntryName(key), await deviceKey.values.seal(json, key));

  const listEntries = async () =>
    (await entries.getAllKeys()).filter((name) => name !== MIGRATION_VERSION_KEY);

  async function storeSecurely(key: string, value: unknown): Promise<void> {
    const stored = value ?? null;
    memory.set(key, stored);
    if (isDeviceKept) {
      return;
    }
    try {
      const json = JSON.stringify(stored);
      await inOrder(async () => write(await keyCache.get(), key, json));
    } catch (error) {
      throw new Error(`Failed storing value securely for key: "${key}". ${describe(error)}`);
    }
  }

  /** Null when null was stored, whatever the default. */
  async function getSecurely<T>(key: string, defaultValue: T | null = null): Promise<T | null> {
    if (memory.has(key)) {
      return memory.get(key) as T | null;
    }
    try {
      await lastWrite;
      const deviceKey = await keyCache.get();
      const sealed = await entries.getItem(deviceKey.toEntryName(key));
      if (sealed === null) {
        return defaultValue;
      }
      return JSON.parse(await deviceKey.values.open(sealed, key)) as T | null;
    } catch (error) {
      throw new Error(`Failed looking up stored value for key: "${key}". ${describe(error)}`);
    }
  }

  async function deleteSecurely(keys: string | readonly string[]): Promise<void> {
    const list = typeof keys === 'string' ? [keys] : keys;
    if (isDeviceKept) {
      for (const key of list) {
        memory.set(key, null);
      }
      return;
    }
    for (const key of list) {
      memory.delete(key);
    }
    await inOrder(async () => {
      const { toEntryName } = await keyCache.get();
      await entries.multiRemove(list.map(toEntryName));
    });
  }

  /** From now on the device keeps its entries as they are, and every change lasts as long as the run. */
  const keepDevice = () => {
    isDeviceKept = true;
  };

  /** Ends that: what the device has kept counts again. */
  const releaseDevice = () => {
    if (isDeviceKept) {
      memory.clear();
    }
    isDeviceKept = false;
  };

  /** Holds secrets in the clear: never log more of it than the keys. */
  async function createSecureStorageSnaphot(): Promise<Record<string, unknown>> {
    await lastWrite;
    const { fromEntryName } = await keyCache.get();
    const keys = (await listEntries()).map(fromEntryName).filter((key) => key !== undefined);
    return Object.fromEntries(
      await Promise.all(keys.map(async (key) => [key, await getSecurely(key)] as const)),
    );
  }

  async function purgeSecureStorage(): Promise<void> {
    logger.log('purgeSecureStorage');
    memory.clear();
    await inOrder(async () => {
      await keyCache.clear();
      const names = await listEntries();
      await Promise.all([entries.multiRemove(names), keyStore.resetCredential()]);
    });
  }

  /**
   * Puts these values in place of everything stored. The new device key takes the place of the old
   * credential only after all values are written under it, and old entries go last: an interrupted
   * run leaves either the old storage or the new one whole.
   */
  async function replaceSecureStorage(values: ReadonlyMap<string, unknown>): Promise<void> {
    await inOrder(async () => {
      await keyCache.clear();
      const password = createEncryptionKey();
      const deviceKey = await openDeviceKey(password);
      for (const [key, value] of values) {
        await write(deviceKey, key, JSON.stringify(value ?? null));
      }
      await keyStore.setCredential({ userName: DEVICE_KEY_USER_NAME, password });
      keyCache.set(deviceKey);
      memory.clear();
      await removeForeignEntries(deviceKey);
    });
  }

  const removeForeignEntries = async ({ fromEntryName }: DeviceKey) => {
    const foreign = (await listEntries()).filter((name) => fromEntryName(name) === undefined);
    if (foreign.length > 0) {
      await entries.multiRemove(foreign);
    }
  };

  /** Ends a replacement that was interrupted before the old entries were gone. */
  const removeLeftovers = () => inOrder(async () => removeForeignEntries(await keyCache.get()));

  return {
    storeSecurely,
    getSecurely,
    deleteSecurely,
    keepDevice,
    releaseDevice,
    isDeviceKept: () => isDeviceKept,
    createSecureStorageSnaphot,
    purgeSecureStorage,
    replaceSecureStorage,
    removeLeftovers,
  };
}

export const secureDeviceStorage = createSecureDeviceStorage(keyValueStore, secureKeyStore);

export const {
  storeSecurely,
  getSecurely,
  deleteSecurely,
  createSecureStorageSnaphot,
  purgeSecureStorage,
} = secureDeviceStorage;
