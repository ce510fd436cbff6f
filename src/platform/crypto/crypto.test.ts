/*
 * Checks hashes, Base64, key derivation and the cipher against published values, and by round
 * trips where there is no fixed result. The last group runs twice, with Web Crypto's `subtle` in
 * place and with it taken away, so that both ways through the same functions have to meet the same
 * expectations.
 */
import { base64ToBytes, base64ToText, bytesToBase64, textToBase64 } from './base64';
import { createCodeChallenge, createPkceBundle } from './createPkceBundle';
import { createTextCipher } from './createTextCipher';
import { deriveKey } from './deriveKey';
import { sha256 } from './sha256';

const fromHex = (hex: string) => Uint8Array.from(hex.match(/../g)!, (pair) => parseInt(pair, 16));

test('SHA-256 (FIPS 180-4)', () => {
  expect(sha256('abc')).toEqual(
    fromHex('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad'),
  );
});

test('the code challenge of RFC 7636, appendix B', async () => {
  expect(createCodeChallenge('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk')).toBe(
    'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
  );
  const bundle = await createPkceBundle();
  expect(bundle.codeVerifier).toMatch(/^[\w-]{43}$/);
  expect(bundle.codeChallenge).toBe(createCodeChallenge(bundle.codeVerifier));
});

test.each([
  ['', ''],
  ['foobar', 'Zm9vYmFy'],
  ['fooba', 'Zm9vYmE='],
  ['Blåbærgrød 🫐', 'QmzDpWLDpnJncsO4ZCDwn6uQ'],
])('Base64 of "%s" (RFC 4648, UTF-8)', (text, base64) => {
  expect(textToBase64(text)).toBe(base64);
  expect(base64ToText(base64)).toBe(text);
});

test('Base64 of more bytes than a call takes arguments', () => {
  // 251 is odd, so the pattern stays out of step with chunks whose size is a power of two, and
  // chunks in the wrong order would show.
  const bytes = Uint8Array.from({ length: 300_000 }, (_, index) => index % 251);
  expect(base64ToBytes(bytesToBase64(bytes))).toEqual(bytes);
});

describe.each(['browser', 'script'])('keys and authenticated cipher in %s', (kind) => {
  const { subtle } = globalThis.crypto;
  beforeEach(() => {
    // The functions look for `subtle` when they are called, not when they load, so replacing it
    // before each test is enough.
    const value = kind === 'browser' ? subtle : undefined;
    Object.defineProperty(globalThis.crypto, 'subtle', { value, configurable: true });
  });
  afterAll(() => {
    // The script run leaves `subtle` undefined, so the value saved above goes back.
    Object.defineProperty(globalThis.crypto, 'subtle', { value: subtle, configurable: true });
  });

  // Test case 14 of the GCM specification: nonce, ciphertext and tag, one after the other.
  const sealedZeros = fromHex(
    `${'00'.repeat(12)}cea7403d4d606b6e074ec5d3baf39d18d0d1c8a799996bf0265b98b5d48ab919`,
  );

  // Only opening can be compared with a published value, since `seal` draws its own nonce.
  test('opens the published test case', async () => {
    const cipher = createTextCipher(new Uint8Array(32));
    expect(await cipher.open(bytesToBase64(sealedZeros), '')).toBe('\0'.repeat(16));
  });

  test('derives the key of RFC 5869, appendix A.1', async () => {
    const key = await deriveKey({
      secret: fromHex('0b'.repeat(22)),
      salt: fromHex('000102030405060708090a0b0c'),
      use: fromHex('f0f1f2f3f4f5f6f7f8f9'),
      length: 42,
    });
    // Spread into plain arrays, so that only the bytes are compared and not the kind of array that
    // holds them.
    expect([...key]).toEqual([
      ...fromHex(
        '3cb25f25faacd57a90434f64d0362f2a2d2d0a90cf1a5a4c5db02d56ecc4c5bf34007208d5b887185865',
      ),
    ]);
  });

  test('opens only what was sealed, with its label', async () => {
    const cipher = createTextCipher(fromHex('0f'.repeat(32)));
    const sealed = await cipher.seal('{"pin":"1234"}', 'pin');
    expect(await cipher.seal('{"pin":"1234"}', 'pin')).not.toBe(sealed);
    expect(await cipher.open(sealed, 'pin')).toBe('{"pin":"1234"}');
    await expect(cipher.open(sealed, 'locale')).rejects.toThrow();
    const bytes = base64ToBytes(sealed);
    // The nonce takes bytes 0 to 11, so this flips one bit in the ninth byte of the ciphertext (20
    // - 12 = 8).
    bytes[20]! ^= 1;
    await expect(cipher.open(bytesToBase64(bytes), 'pin')).rejects.toThrow();
  });
});
