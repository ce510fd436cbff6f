import { getRandomBytes, getRandomValues, randomUUID } from 'expo-crypto';

// Phone engines have no `crypto`. Without it some libraries silently fall back to Math.random,
// so this module has to load before them.
if (!globalThis.crypto?.getRandomValues) {
  Object.defineProperty(globalThis, 'crypto', {
    value: { ...globalThis.crypto, getRandomValues, randomUUID },
    configurable: true,
  });
}

export const randomBytes = (length: number): Uint8Array => getRandomBytes(length);
