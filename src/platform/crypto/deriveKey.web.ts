/*
 * Derives keys with HKDF through Web Crypto, or in script where the page lacks it; both give the
 * same bytes.
 */
import { hkdf } from '@noble/hashes/hkdf.js';
import { sha256 } from '@noble/hashes/sha2.js';
import type { DeriveKey } from './types';

export const deriveKey: DeriveKey = async ({ secret, salt, use, length }) => {
  // Browsers keep theirs from pages that came over plain http.
  const subtle = globalThis.crypto.subtle as SubtleCrypto | undefined;
  if (!subtle) {
    return hkdf(sha256, secret, salt, use, length);
  }
  const key = await subtle.importKey('raw', secret, 'HKDF', false, ['deriveBits']);
  const algorithm = { name: 'HKDF', hash: 'SHA-256', salt, info: use };
  // `deriveBits` counts in bits: a key of 42 bytes is asked for as 336.
  return new Uint8Array(await subtle.deriveBits(algorithm, key, length * 8));
};
