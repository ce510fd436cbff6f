// The ciphers that card systems ask for. Heavy: reach a module that uses this one by `import()`.
// The secure random source has to be there before the library loads, see its module.
import './randomBytes';
import 'node-forge/lib/des';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import type { pki } from 'node-forge';
import forge from 'node-forge/lib/forge';

export type RsaPublicKey = pki.rsa.PublicKey;
export type RsaPrivateKey = pki.rsa.PrivateKey;

const { bytesToHex, createBuffer, hexToBytes } = forge.util;

/** From the hexadecimal DER text of a SubjectPublicKeyInfo. */
export const getRsaPublicKey = (der: string): RsaPublicKey =>
  forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(hexToBytes(der))) as RsaPublicKey;

export const createRsaPublicKey = (modulus: string, exponent: number): RsaPublicKey => {
  const { BigInteger } = forge.jsbn;
  return forge.pki.rsa.setPublicKey(new BigInteger(modulus, 16), new BigInteger(`${exponent}`, 10));
};

/** From the PEM text of a PKCS #1 private key; its lines may be indented. */
export const getRsaPrivateKey = (pem: string): RsaPrivateKey => {
  const [message] = forge.pem.decode(pem.replace(/^[ \t]+/gm, ''));
  if (message?.type !== 'RSA PRIVATE KEY') {
    throw new Error('Expected an RSA private key');
  }
  return forge.pki.privateKeyFromAsn1(forge.asn1.fromDer(message.body)) as RsaPrivateKey;
};

export const rsaEncrypt = (
  data: string,
  key: RsaPublicKey,
  scheme: pki.rsa.EncryptionScheme = 'RSAES-PKCS1-V1_5',
): string => {
  if (!globalThis.crypto?.getRandomValues) {
    throw new Error('Expected a secure random source');
  }
  return bytesToHex(key.encrypt(hexToBytes(data), scheme));
};

export const rsaDecrypt = (
  data: string,
  key: RsaPrivateKey,
  scheme: pki.rsa.EncryptionScheme = 'RSAES-PKCS1-V1_5',
): string => bytesToHex(key.decrypt(hexToBytes(data), scheme));

/** A key of 16 bytes stands for K1 K2 K1. */
const toTripleDesKey = (hex: string) => {
  const bytes = hexToBytes(hex);
  return createBuffer(bytes.length === 16 ? bytes + bytes.slice(0, 8) : bytes);
};

const run = (cipher: forge.cipher.BlockCipher, data: string) => {
  cipher.start({});
  cipher.update(createBuffer(hexToBytes(data)));
  if (!cipher.finish()) {
    throw new Error('Unable to decrypt');
  }
  return cipher.output.toHex();
};

export const tripleDESEncrypt = (data: string, key: string): string =>
  run(forge.cipher.createCipher('3DES-ECB', toTripleDesKey(key)), data);

/** Without the leading zeros of the hexadecimal text. */
export const tripleDESDecrypt = (data: string, key: string): string =>
  run(forge.cipher.createDecipher('3DES-ECB', toTripleDesKey(key)), data).replace(/^0+/, '');
