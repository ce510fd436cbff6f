// A call takes no more than some ten thousand arguments.
const CHUNK = 0x8000;

/** Newer engines write it themselves. */
type NativeBase64 = { toBase64?: () => string };

/** Standard alphabet, padded. */
export function bytesToBase64(bytes: Uint8Array): string {
  const native = bytes as Uint8Array & NativeBase64;
  if (native.toBase64) {
    return native.toBase64();
  }
  let binary = '';
  for (let start = 0; start < bytes.length; start += CHUNK) {
    binary += String.fromCharCode(...bytes.subarray(start, start + CHUNK));
  }
  return btoa(binary);
}

export function base64ToBytes(base64: string): Uint8Array<ArrayBuffer> {
  const binary = atob(base64);
  const bytes = new Uint8Array(binary.length);
  for (let i = 0; i < binary.length; i += 1) {
    bytes[i] = binary.charCodeAt(i);
  }
  return bytes;
}

export const bytesToBase64Url = (bytes: Uint8Array) =>
  bytesToBase64(bytes).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

export const base64UrlToBytes = (text: string) =>
  base64ToBytes(text.replace(/-/g, '+').replace(/_/g, '/'));

/** The Base64 of the text's UTF-8 bytes. */
export const textToBase64 = (text: string) => bytesToBase64(new TextEncoder().encode(text));

export const base64ToText = (base64: string) => new TextDecoder().decode(base64ToBytes(base64));
