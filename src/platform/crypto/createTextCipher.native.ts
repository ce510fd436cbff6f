import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import type { TextCipher } from './types';

// In the phone's own code: in script a cached content document would take about a second.
export const createTextCipher = (key: Uint8Array): TextCipher => {
  let imported: Promise<AESEncryptionKey> | undefined;
  const importKey = () => {
    imported ??= AESEncryptionKey.import(key);
    return imported;
  };
  return {
    async seal(text, label) {
      const options = { additionalData: new TextEncoder().encode(label) };
      const plain = new TextEncoder().encode(text);
      const sealed = await aesEncryptAsync(plain, await importKey(), options);
      return sealed.combined('base64');
    },
    async open(sealed, label) {
      const options = { additionalData: new TextEncoder().encode(label) };
      const data = AESSealedData.fromCombined(sealed);
      return new TextDecoder().decode(await aesDecryptAsync(data, await importKey(), options));
    },
  };
};
