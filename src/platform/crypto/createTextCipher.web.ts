/*
 * Encrypts and authenticates texts with AES-GCM, through Web Crypto where the page has it and in
 * script elsewhere. Both ways put the tag at the end of the ciphertext, so what one has sealed the
 * other can open. A sealed text is the Base64 of the nonce followed by that output.
 */
import { gcm } from '@noble/ciphers/aes.js';
import { base64ToBytes, bytesToBase64 } from './base64';
import { randomBytes } from './randomBytes';
import type { TextCipher } from './types';

const NONCE_LENGTH = 12;

type BytesCipher = {
  encrypt(nonce: Uint8Array, label: Uint8Array, plain: Uint8Array): Promise<Uint8Array>;
  decrypt(nonce: Uint8Array, label: Uint8Array, sealed: Uint8Array): Promise<Uint8Array>;
};

const inBrowser = (subtle: SubtleCrypto, key: Uint8Array): BytesCipher => {
  // Imported once, as a promise that each call awaits, because `createTextCipher` itself is
  // synchronous.
  const imported = subtle.importKey('raw', key as BufferSource, 'AES-GCM', false, [
    'encrypt',
    'decrypt',
  ]);
  const options = (nonce: Uint8Array, label: Uint8Array): AesGcmParams => ({
    name: 'AES-GCM',
    iv: nonce as BufferSource,
    additionalData: label as BufferSource,
  });
  return {
    encrypt: async (nonce, label, plain) =>
      new Uint8Array(
        await subtle.encrypt(options(nonce, label), await imported, plain as BufferSource),
      ),
    decrypt: async (nonce, label, sealed) =>
      new Uint8Array(
        await subtle.decrypt(options(nonce, label), await imported, sealed as BufferSource),
      ),
  };
};

const inScript = (key: Uint8Array): BytesCipher => ({
  encrypt: async (nonce, label, plain) => gcm(key, nonce, label).encrypt(plain),
  decrypt: async (nonce, label, sealed) => gcm(key, nonce, label).decrypt(sealed),
});

export const createTextCipher = (key: Uint8Array): TextCipher => {
  // Browsers keep theirs from pages that came over plain http.
  const subtle = globalThis.crypto.subtle as SubtleCrypto | undefined;
  const cipher = subtle ? inBrowser(subtle, key) : inScript(key);
  const encode = (text: string) => new TextEncoder().encode(text);
  return {
    async seal(text, label) {
      // A nonce must not come back under the same key, or GCM loses its protection, so each call
      // draws a new one.
      const nonce = randomBytes(NONCE_LENGTH);
      const sealed = await cipher.encrypt(nonce, encode(label), encode(text));
      // GCM adds a tag of 16 bytes: a text of 14 bytes takes 12 + 14 + 16 = 42, or 56 characters
      // of Base64.
      const combined = new Uint8Array(NONCE_LENGTH + sealed.length);
      combined.set(nonce);
      combined.set(sealed, NONCE_LENGTH);
      return bytesToBase64(combined);
    },
    async open(sealed, label) {
      const combined = base64ToBytes(sealed);
      const nonce = combined.subarray(0, NONCE_LENGTH);
      // Rejects when the tag doesn't match the key, nonce, label and ciphertext, so altered bytes
      // never reach the decoder.
      const plain = await cipher.decrypt(nonce, encode(label), combined.subarray(NONCE_LENGTH));
      return new TextDecoder().decode(plain);
    },
  };
};
