import { all, call } from 'typed-redux-saga';
import { isAndroid } from '~/base/config/deviceInfo';
import { createLogger } from '~/base/createLogger';
import { keyValueStore } from '~/platform/keyValueStore/keyValueStore';
import { secureKeyStore } from '~/platform/secureKeyStore/secureKeyStore';
import type { Credential } from '~/platform/secureKeyStore/types';
import { DEVICE_KEY_USER_NAME, isSealedEntry } from './encryptionKeyCache';
import { StorageKey } from './StorageKey';
import {
  deleteSecurely,
  getSecurely,
  MIGRATION_VERSION_KEY,
  purgeSecureStorage,
  secureDeviceStorage,
} from './secureDeviceStorage';

export const MigrationVersion = {
  /** Encrypted storage. */
  VERSION_1_0_0: '1.0.0',
  /** Android's new biometric key pair. */
  VERSION_1_0_1: '1.0.1',
} as const;
export type MigrationVersion = (typeof MigrationVersion)[keyof typeof MigrationVersion];

const NO_VERSION = '0.0.0';
const logger = createLogger('migrationSaga');

export const getStoredMigrationVersion = async (): Promise<string> =>
  (await keyValueStore.getItem(MIGRATION_VERSION_KEY)) ?? NO_VERSION;

export const storeMigrationVersion = (version: string): Promise<void> =>
  keyValueStore.setItem(MIGRATION_VERSION_KEY, version);

/** A text that is no dotted version counts as none: each migration knows what it has already done. */
export function isVersionBelow(version: string, limit: MigrationVersion): boolean {
  const parse = (text: string) =>
    (/^\d+(\.\d+)*$/.test(text) ? text : NO_VERSION).split('.').map(Number);
  const parts = parse(version);
  for (const [index, part] of parse(limit).entries()) {
    const difference = (parts[index] ?? 0) - part;
    if (difference !== 0) {
      return difference < 0;
    }
  }
  return false;
}

const parseObject = (text: string): Record<string, unknown> => {
  const value: unknown = JSON.parse(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new Error('Expected a stored object');
  }
  return value as Record<string, unknown>;
};

/**
 * The version is written late in the start. After a start that ended before, the encrypted layout
 * is already there: its credential is the device key, which is no object.
 */
const isEncryptedLayout = ({ userName, password }: Credential) => {
  if (userName !== DEVICE_KEY_USER_NAME) {
    return false;
  }
  try {
    parseObject(password);
    return false;
  } catch {
    return true;
  }
};

async function collectLegacyValues(credential: Credential | null, entryNames: readonly string[]) {
  const values = new Map<string, unknown>(
    credential ? Object.entries(parseObject(credential.password)) : [],
  );
  for (const name of entryNames) {
    const text = await keyValueStore.getItem(name);
    if (text) {
      // Another package may have stored a plain number: that has no data, and costs nothing else.
      values.set(name, (JSON.parse(text) as { data?: unknown } | null)?.data);
    }
  }
  return values;
}

export async function migrateFromLegacyDeviceStorage(storedVersion: string): Promise<void> {
  logger.log('migrateFromLegacyDeviceStorage', storedVersion);
  if (!isVersionBelow(storedVersion, MigrationVersion.VERSION_1_0_0)) {
    return;
  }
  try {
    // Before the credential: a browser's other tab that starts for the first time stores that first.
    const names = (await keyValueStore.getAllKeys()).filter(
      (name) => name !== MIGRATION_VERSION_KEY,
    );
    const credential = await secureKeyStore.getCredential();
    if (credential && isEncryptedLayout(credential)) {
      await secureDeviceStorage.removeLeftovers();
      return;
    }
    if (!credential && names.length === 0) {
      return;
    }
    // Sealed entries without their key are what an interrupted migration had written.
    const values = await collectLegacyValues(
      credential,
      names.filter((name) => !isSealedEntry(name)),
    );
    await secureDeviceStorage.replaceSecureStorage(values);
  } catch {
    logger.warn('migrateFromLegacyDeviceStorage failed');
    await purgeSecureStorage();
  }
}

type BiometricEnrolment = { deleteEnrolment(): Promise<unknown> };

function* migrateAndroidToNewBiometricKeyPair(
  storedVersion: string,
  getBiometricManager: () => BiometricEnrolment | undefined,
) {
  logger.log('migrateAndroidToNewBiometricKeyPair', storedVersion);
  if (!isAndroid()) {
    return;
  }
  if (!isVersionBelow(storedVersion, MigrationVersion.VERSION_1_0_1)) {
    return;
  }
  try {
    const choice = yield* call(getSecurely<string>, StorageKey.LOGIN_STRATEGY_CHOICE);
    if (choice !== 'biometrics') {
      return;
    }
    const manager = getBiometricManager();
    if (!manager) {
      throw new Error('Expected biometricManager to be available');
    }
    yield* all([
      call([manager, manager.deleteEnrolment]),
      call(deleteSecurely, StorageKey.SIGNING_ENROLMENT_ID),
    ]);
  } catch {
    logger.warn('Error during migrateAndroidToNewBiometricKeyPair');
  }
}

/** Has to end before anything else reads or writes the device storage. */
export function* migrateAtStartup() {
  const storedVersion = yield* call(getStoredMigrationVersion);
  yield* call(migrateFromLegacyDeviceStorage, storedVersion);
  return storedVersion;
}

export function* migratePostApiInitialization(
  storedVersion: string,
  getBiometricManager: () => BiometricEnrolment | undefined,
) {
  yield* call(migrateAndroidToNewBiometricKeyPair, storedVersion, getBiometricManager);
  if (storedVersion !== MigrationVersion.VERSION_1_0_1) {
    yield* call(storeMigrationVersion, MigrationVersion.VERSION_1_0_1);
  }
}
