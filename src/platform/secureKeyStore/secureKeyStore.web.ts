import { deviceDatabase } from '~/platform/keyValueStore/deviceDatabase';
import type { Credential, SecureKeyStore } from './types';

const CREDENTIAL = 'credential';
const WRAPPING_KEY = 'wrappingKey';

type SealedCredential = { nonce: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

// Browsers keep their ciphers from pages that came over plain http. There the credential lives as
// long as the page, and what was stored under it is unreadable afterwards.
let unprotected: Credential | null = null;

const getSubtle = () => globalThis.crypto.subtle as SubtleCrypto | undefined;

/** The browser uses this key for the app but never gives out its bytes. */
const getWrappingKey = async (subtle: SubtleCrypto): Promise<CryptoKey> => {
  const stored = await deviceDatabase.get<CryptoKey>('keys', WRAPPING_KEY);
  if (stored) {
    return stored;
  }
  const algorithm = { name: 'AES-GCM', length: 256 };
  const key = await subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
  return deviceDatabase.setOnce('keys', WRAPPING_KEY, key);
};

const seal = async (subtle: SubtleCrypto, credential: Credential): Promise<SealedCredential> => {
  const nonce = globalThis.crypto.getRandomValues(new Uint8Array(12));
  const plain = new TextEncoder().encode(JSON.stringify(credential));
  const algorithm = { name: 'AES-GCM', iv: nonce };
  const data = await subtle.encrypt(algorithm, await getWrappingKey(subtle), plain);
  return { nonce, data };
};

const open = async (subtle: SubtleCrypto, { nonce, data }: SealedCredential) => {
  const algorithm = { name: 'AES-GCM', iv: nonce };
  const plain = await subtle.decrypt(algorithm, await getWrappingKey(subtle), data);
  return JSON.parse(new TextDecoder().decode(plain)) as Credential;
};

export const secureKeyStore: SecureKeyStore = {
  async getCredential() {
    const subtle = getSubtle();
    if (!subtle) {
      return unprotected;
    }
    const sealed = await deviceDatabase.get<SealedCredential>('keys', CREDENTIAL);
    return sealed ? open(subtle, sealed) : null;
  },
  async setCredential(credential) {
    const subtle = getSubtle();
    if (!subtle) {
      unprotected = credential;
      return;
    }
    await deviceDatabase.set('keys', CREDENTIAL, await seal(subtle, credential));
  },
  async setFirstCredential(credential) {
    const subtle = getSubtle();
    if (!subtle) {
      unprotected ??= credential;
      return unprotected;
    }
    const sealed = await seal(subtle, credential);
    return open(subtle, await deviceDatabase.setOnce('keys', CREDENTIAL, sealed));
  },
  async resetCredential() {
    unprotected = null;
    await deviceDatabase.remove('keys', [CREDENTIAL]);
  },
};
