import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import type { VyxApi } from '~/api/client/VyxApi';
import type {
  PaymentCardKeyPayload,
  RetrievePinDKPayload,
  RetrievePinNOPayload,
} from '~/api/types/cards';
import { apiConfigMock } from '~/mocks/dataContext/apiConfigMock';
import { demoRsaPrivateKey } from '~/mocks/stubs/cards/demoRsaPrivateKey';
import { getRsaPrivateKey, rsaDecrypt, tripleDESEncrypt } from '~/platform/crypto/rsaAndTripleDes';
import { retrievePinAgain, retrievePinDK, retrievePinNO } from './retrievePin';

const privateKey = getRsaPrivateKey(demoRsaPrivateKey);
const random = '0123456789abcdef0123456789abcdef';

const createDanishBank = (blocks: string[]) => {
  const sessionKeys: string[] = [];
  const api = {
    retrievePinDK: async ({ sessionKey }: RetrievePinDKPayload) => {
      const key = rsaDecrypt(sessionKey, privateKey);
      sessionKeys.push(key);
      return { encryptedPin: tripleDESEncrypt(blocks.shift() ?? '', key) };
    },
  } as unknown as VyxApi;
  const retrieve = () => retrievePinAgain(retrievePinDK)(api, 'card', apiConfigMock.services.rsa);
  return { retrieve, sessionKeys };
};

test('a PIN that can not be read is asked for once more, under a new key', async () => {
  const bank = createDanishBank(['0412abffffffffff', '144729ffffffffff']);
  expect(await bank.retrieve()).toBe('4729');
  expect(new Set(bank.sessionKeys).size).toBe(2);
});

test('a second one ends it', async () => {
  const bank = createDanishBank(['0412abffffffffff', '0412abffffffffff', '144729ffffffffff']);
  await expect(bank.retrieve()).rejects.toThrow('Only format 1');
});

test('a Norwegian bank gives half of the key, and learns the whole of it with the card', async () => {
  const pair = generateKeyPairSync('rsa', { modulusLength: 1024, publicExponent: 3 });
  const { n = '' } = pair.publicKey.export({ format: 'jwk' });
  const open = (hex: string) =>
    privateDecrypt(
      { key: pair.privateKey, padding: constants.RSA_PKCS1_PADDING },
      Buffer.from(hex, 'hex'),
    ).toString();
  const api = {
    retrievePinDetailsNO: async ({ cardCombinedKey }: PaymentCardKeyPayload) => ({
      random,
      audit: `audit of ${cardCombinedKey}`,
      cookie: 'cookie',
      maskedPan: '457199xxxxxx8531',
    }),
    retrievePinNO: async ({ encryptedPwk, ...received }: RetrievePinNOPayload) => {
      expect(received).toEqual({ audit: 'audit of card', cookie: 'cookie' });
      const [format, workingKey = '', ...rest] = open(encryptedPwk).split(',');
      expect([format, ...rest]).toEqual(['03', random.toUpperCase(), '457199xxxxxx8531']);
      return { encryptedPin: tripleDESEncrypt('144729ffffffffff', workingKey) };
    },
  } as unknown as VyxApi;

  const rsaPublicKey = Buffer.from(n, 'base64url').toString('hex');
  expect(await retrievePinNO(api, 'card', { publicKeyVersion: 1, rsaPublicKey })).toBe('4729');
});
