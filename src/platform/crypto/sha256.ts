import { sha256 as hash } from '@noble/hashes/sha2.js';

const toBytes = (data: string | Uint8Array) =>
  typeof data === 'string' ? new TextEncoder().encode(data) : data;

/** Of a text's UTF-8 bytes, or of the bytes as they are. */
export const sha256 = (data: string | Uint8Array): Uint8Array => hash(toBytes(data));
