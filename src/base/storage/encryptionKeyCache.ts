import { aessiv } from '@noble/ciphers/aes.js';
import type { ConsoleLogger } from '~/base/createLogger';
import { base64UrlToBytes, bytesToBase64, bytesToBase64Url } from '~/platform/crypto/base64';
import { createTextCipher } from '~/platform/crypto/createTextCipher';
import { deriveKey } from '~/platform/crypto/deriveKey';
import { randomBytes } from '~/platform/crypto/randomBytes';
import type { TextCipher } from '~/platform/crypto/types';
import type { SecureKeyStore } from '~/platform/secureKeyStore/types';

export const DEVICE_KEY_USER_NAME = 'TArn';

/** Tells entries of this layout from the plain ones of older installations. */
const ENTRY_PREFIX = 'sealed.';

export const isSealedEntry = (entryName: string) => entryName.startsWith(ENTRY_PREFIX);

export type DeviceKey = {
  encryptionKey: string;
  cipherSalt: string;
  values: TextCipher;
  toEntryName(key: string): string;
  /** Absent for an entry that another device key wrote. */
  fromEntryName(entryName: string): string | undefined;
};

export const createEncryptionKey = () => bytesToBase64(randomBytes(32));

export async function openDeviceKey(encryptionKey: string): Promise<DeviceKey> {
  const cipherSalt = encryptionKey.slice(2, 10);
  const secret = new TextEncoder().encode(encryptionKey);
  const salt = new TextEncoder().encode(cipherSalt);
  const derive = (use: string, length: number) =>
    deriveKey({ secret, salt, use: new TextEncoder().encode(use), length });
  // Deterministic, so that a key leads to its entry; the salt alone would be too short for a key.
  const [nameKey, valueKey] = await Promise.all([
    derive('entry names', 64),
    derive('entry values', 32),
  ]);
  const entryNames = new Map<string, string>();

  return {
    encryptionKey,
    cipherSalt,
    values: createTextCipher(valueKey),
    toEntryName(key) {
      const known = entryNames.get(key);
      if (known) {
        return known;
      }
      const entryName =
        ENTRY_PREFIX + bytesToBase64Url(aessiv(nameKey).encrypt(new TextEncoder().encode(key)));
      entryNames.set(key, entryName);
      return entryName;
    },
    fromEntryName(entryName) {
      if (!isSealedEntry(entryName)) {
        return undefined;
      }
      try {
        const sealed = base64UrlToBytes(entryName.slice(ENTRY_PREFIX.length));
        return new TextDecoder().decode(aessiv(nameKey).decrypt(sealed));
      } catch {
        return undefined;
      }
    },
  };
}

export type EncryptionKeyCache = {
  get(): Promise<DeviceKey>;
  set(key: DeviceKey): void;
  clear(): Promise<void>;
};

/** Holds the lookup itself, so that first uses at the same time make one device key. */
export function createEncryptionKeyCache(
  keyStore: SecureKeyStore,
  logger: ConsoleLogger,
): EncryptionKeyCache {
  let lookup: Promise<DeviceKey> | undefined;

  const getEncryptionKey = async () => {
    const credential = await keyStore.getCredential();
    logger.log(credential ? 'Encryption key found' : 'No encryption key found');
    if (credential) {
      return credential.password;
    }
    const stored = await keyStore.setFirstCredential({
      userName: DEVICE_KEY_USER_NAME,
      password: createEncryptionKey(),
    });
    logger.log('Encryption key stored');
    return stored.password;
  };

  return {
    get() {
      if (lookup) {
        return lookup;
      }
      const current = getEncryptionKey().then(openDeviceKey);
      lookup = current;
      // A locked phone refuses its key store for a while: the next operation asks again.
      current.catch(() => {
        if (lookup === current) {
          lookup = undefined;
        }
      });
      return current;
    },
    set(key) {
      lookup = Promise.resolve(key);
    },
    async clear() {
      // A lookup under way could still store the key that it has drawn.
      await lookup?.catch(() => undefined);
      lookup = undefined;
    },
  };
}
