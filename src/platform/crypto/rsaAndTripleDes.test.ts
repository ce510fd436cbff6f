/*
 * Checks triple DES against a published example and RSA against Node's own crypto, with data
 * passed as hexadecimal text.
 */
import { constants, generateKeyPairSync, privateDecrypt, publicEncrypt } from 'node:crypto';
import {
  createRsaPublicKey,
  getRsaPrivateKey,
  getRsaPublicKey,
  rsaDecrypt,
  rsaEncrypt,
  tripleDESDecrypt,
  tripleDESEncrypt,
} from './rsaAndTripleDes';

// The example of NIST SP 800-67, "The qufck brown fox jump".
const key = '0123456789abcdef23456789abcdef01456789abcdef0123';
const plain = '54686520717566636b2062726f776e20666f78206a756d70';
const sealed = 'a826fd8ce53b855fcce21c8112256fe668d5c05dd9b6b900';

test('triple DES in blocks, with one block of padding', () => {
  const encrypted = tripleDESEncrypt(plain, key);
  // The 24 bytes of `plain` fill three blocks of 8, so the padding needs a fourth: 48 known
  // digits, then 16 more.
  expect(encrypted).toMatch(new RegExp(`^${sealed}[0-9a-f]{16}$`));
  expect(tripleDESDecrypt(encrypted, key)).toBe(plain);
  // Without the padding block the last byte of the text, 0x70, is taken for the padding's length,
  // 112, which is more than a block holds.
  expect(() => tripleDESDecrypt(sealed, key)).toThrow('Unable to decrypt');
});

test('a double-length key counts as K1 K2 K1; leading zeros are dropped', () => {
  const double = key.slice(0, 32);
  const encrypted = tripleDESEncrypt('00041234ffffffff', double);
  // The first 16 digits once more turn the 32 of `double` into a full key of 48.
  expect(encrypted).toBe(tripleDESEncrypt('00041234ffffffff', double + double.slice(0, 16)));
  // Three zeros are lost: 16 digits went in and 13 come back.
  expect(tripleDESDecrypt(encrypted, double)).toBe('41234ffffffff');
});

test('RSA agrees with another implementation in both directions', () => {
  const pair = generateKeyPairSync('rsa', { modulusLength: 1024, publicExponent: 3 });
  const der = pair.publicKey.export({ type: 'spki', format: 'der' }).toString('hex');
  const pem = pair.privateKey.export({ type: 'pkcs1', format: 'pem' }).toString();
  const padding = constants.RSA_PKCS1_PADDING;
  const open = (hex: string) =>
    privateDecrypt({ key: pair.privateKey, padding }, Buffer.from(hex, 'hex')).toString('hex');

  const publicKey = getRsaPublicKey(der);
  // The padding is random, so the ciphertext can't be compared; the other side has to open it.
  expect(open(rsaEncrypt('00ff10', publicKey))).toBe('00ff10');
  expect(open(rsaEncrypt('01', createRsaPublicKey(publicKey.n.toString(16), 3)))).toBe('01');

  const received = publicEncrypt({ key: pair.publicKey, padding }, Buffer.from('00aa', 'hex'));
  const privateKey = getRsaPrivateKey(pem.replace(/\n/g, '\n    '));
  expect(rsaDecrypt(received.toString('hex'), privateKey)).toBe('00aa');
});
