/*
 * Derives keys in script with HKDF; `use` serves as its info input.
 */
import { hkdf } from '@noble/hashes/hkdf.js';
import { sha256 } from '@noble/hashes/sha2.js';
import type { DeriveKey } from './types';

export const deriveKey: DeriveKey = async ({ secret, salt, use, length }) =>
  hkdf(sha256, secret, salt, use, length);
