/**
 * Authenticated encryption of texts under one key (AES-GCM). The label is not hidden, but a sealed
 * text opens only with the label it was sealed with.
 */
export type TextCipher = {
  seal(text: string, label: string): Promise<string>;
  open(sealed: string, label: string): Promise<string>;
};

/** Makes a key for one use out of a secret (HKDF with SHA-256). `length` counts bytes. */
export type DeriveKey = (source: {
  secret: Uint8Array<ArrayBuffer>;
  salt: Uint8Array<ArrayBuffer>;
  use: Uint8Array<ArrayBuffer>;
  length: number;
}) => Promise<Uint8Array>;
