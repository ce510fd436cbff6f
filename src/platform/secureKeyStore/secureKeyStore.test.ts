import { secureKeyStore } from './secureKeyStore';

test('two tabs that start for the first time at once leave a credential that can be read', async () => {
  const { subtle } = globalThis.crypto;
  const encrypt = subtle.encrypt.bind(subtle);
  jest.spyOn(subtle, 'encrypt').mockImplementationOnce(async (...args) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return encrypt(...args);
  });
  const slow = { userName: 'TArn', password: 'slow' };
  const fast = { userName: 'TArn', password: 'fast' };
  await Promise.all([slow, fast].map(secureKeyStore.setCredential));
  expect([slow, fast]).toContainEqual(await secureKeyStore.getCredential());

  await secureKeyStore.resetCredential();
  const first = await Promise.all([slow, fast].map(secureKeyStore.setFirstCredential));
  const stored = await secureKeyStore.getCredential();
  expect(first).toEqual([stored, stored]);
});
