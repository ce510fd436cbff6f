import type { VyxApi } from '~/api/client/VyxApi';
import { randomBytes } from '~/platform/crypto/randomBytes';
import { createTransportKey, PARSE_PIN_FORMAT_ERROR_MESSAGE, parsePin, xorHex } from './pinBlock';

/** Of the bank, from its content. */
export type PinKey = { readonly publicKeyVersion: number; readonly rsaPublicKey: string };

export type RetrievePin = (api: VyxApi, cardCombinedKey: string, key: PinKey) => Promise<string>;

const NORWEGIAN_KEY_EXPONENT = 3;

const loadCiphers = () => import('~/platform/crypto/rsaAndTripleDes');

const makeTransportKey = () => createTransportKey(randomBytes(16));

const writeInHex = (text: string) =>
  Array.from(text, (character) => character.charCodeAt(0).toString(16).padStart(2, '0')).join('');

/** The PIN comes back under a key that the app makes up for this one time. */
export const retrievePinDK: RetrievePin = async (api, cardCombinedKey, key) => {
  const { getRsaPublicKey, rsaEncrypt, tripleDESDecrypt } = await loadCiphers();
  const transportKey = makeTransportKey();
  const { encryptedPin } = await api.retrievePinDK({
    sessionKey: rsaEncrypt(transportKey, getRsaPublicKey(key.rsaPublicKey)),
    cardCombinedKey,
    publicKeyVersion: key.publicKeyVersion,
  });
  return parsePin(tripleDESDecrypt(encryptedPin, transportKey));
};

/** The PIN comes back under a key to which the bank and the app have each given a half. */
export const retrievePinNO: RetrievePin = async (api, cardCombinedKey, key) => {
  const { createRsaPublicKey, rsaEncrypt, tripleDESDecrypt } = await loadCiphers();
  const { random, audit, cookie, maskedPan } = await api.retrievePinDetailsNO({ cardCombinedKey });
  const workingKey = xorHex(makeTransportKey(), random);
  const message = ['03', workingKey, random.toUpperCase(), maskedPan].join(',');
  const { encryptedPin } = await api.retrievePinNO({
    audit,
    encryptedPwk: rsaEncrypt(
      writeInHex(message),
      createRsaPublicKey(key.rsaPublicKey, NORWEGIAN_KEY_EXPONENT),
    ),
    cookie,
  });
  return parsePin(tripleDESDecrypt(encryptedPin, workingKey));
};

/** Asks once more when the answer held no PIN that the app can read. */
export const retrievePinAgain =
  (retrievePin: RetrievePin): RetrievePin =>
  async (...parameters) => {
    try {
      return await retrievePin(...parameters);
    } catch (error) {
      if (error instanceof Error && error.message === PARSE_PIN_FORMAT_ERROR_MESSAGE) {
        return retrievePin(...parameters);
      }
      throw error;
    }
  };
