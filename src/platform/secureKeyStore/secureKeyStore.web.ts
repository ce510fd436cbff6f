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

export const secureKeyStore: SecureKeyStore = {
  async getCredential() {
    const subtle = getSubtle();
    if (!subtle) {
      return unprotected;
    }
    const sealed = await deviceDatabase.get<SealedCredential>('keys', CREDENTIAL);
    if (!sealed) {
      return null;
    }
    const algorithm = { name: 'AES-GCM', iv: sealed.nonce };
    const plain = await subtle.decrypt(algorithm, await getWrappingKey(subtle), sealed.data);
    return JSON.parse(new TextDecoder().decode(plain)) as Credential;
  },
  async setCredential(credential) {
    const subtle = getSubtle();
    if (!subtle) {
      unprotected = credential;
      return;
    }
    const nonce = globalThis.crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(JSON.stringify(credential));
    const algorithm = { name: 'AES-GCM', iv: nonce };
    const data = await subtle.encrypt(algorithm, await getWrappingKey(subtle), plain);
    await deviceDatabase.set('keys', CREDENTIAL, { nonce, data } satisfies SealedCredential);
  },
  async resetCredential() {
    unprotected = null;
    await deviceDatabase.remove('keys', [CREDENTIAL]);
  },
};
