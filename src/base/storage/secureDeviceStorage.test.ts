/*
 * Exercises the sealed storage on a fake device, with the real encryption and key cache in
 * between. A storage answers from its memory first, so a test that wants to know what reached the
 * device starts a second storage on the same device and reads there. Several tests start calls
 * without awaiting them one by one, because the order in which changes queue up is what they
 * check.
 */
import { createSecureDeviceStorage } from './secureDeviceStorage';
import { createFakeDevice } from './testing/createFakeDevice';

/**
 * Passing a device on stands for the next run of the app: the entries and the credential stay,
 * while memory and key cache begin empty.
 */
const start = (device = createFakeDevice()) => ({
  device,
  storage: createSecureDeviceStorage(device.entryStore, device.keyStore),
});

test('a value outlives the run; nothing on the device shows it or its name', async () => {
  const { device, storage } = start();
  const pin = { pin: '4711', note: 'æøå 🔑' };
  await storage.storeSecurely('loginPinCode', pin);
  // `toBe` holds because memory hands out the very object that was stored. The next run below
  // decrypts and parses a new one, hence `toEqual`.
  expect(await storage.getSecurely('loginPinCode')).toBe(pin);

  const written = JSON.stringify([...device.entries]);
  expect(written).not.toMatch(/loginPinCode|4711/);
  expect(device.credential?.userName).toBe('TArn');
  expect(await start(device).storage.getSecurely('loginPinCode')).toEqual(pin);
});

test('without the device key the storage is as good as empty', async () => {
  const { device, storage } = start();
  await storage.storeSecurely('accessToken', 'secret');
  device.credential = null;
  // The new run makes another key. The old entry is not found under the name derived from it, so
  // the default is returned, and the snapshot drops names that the key cannot translate back.
  const next = start(device).storage;
  expect(await next.getSecurely('accessToken', 'none')).toBe('none');
  expect(await next.createSecureStorageSnaphot()).toEqual({});
});

test('an entry put in place of another does not open', async () => {
  const { device, storage } = start();
  await storage.storeSecurely('loginPinCode', '1111');
  await storage.storeSecurely('customerId', '2222');
  // The map keeps the order of insertion, so the name of the PIN entry comes first.
  const [pinName, customerName] = [...device.entries.keys()];
  // The text is intact and sealed with the right key, but it was sealed for `customerId`. Opening
  // it for `loginPinCode` must fail, or entries could be swapped.
  device.entries.set(pinName!, device.entries.get(customerName!)!);
  await expect(start(device).storage.getSecurely('loginPinCode')).rejects.toThrow(
    'Failed looking up stored value for key: "loginPinCode". ',
  );
});

test('the default stands for a missing entry, not for a stored null', async () => {
  const { device, storage } = start();
  expect(await storage.getSecurely('terms')).toBeNull();
  expect(await storage.getSecurely('terms', 'default')).toBe('default');
  // Undefined is turned into null before it is stored, so there is an entry from here on and the
  // default no longer applies.
  await storage.storeSecurely('terms', undefined);
  expect(await storage.getSecurely('terms', [])).toBeNull();
  expect(await start(device).storage.getSecurely('terms', [])).toBeNull();
});

test('a kept device has its old values back when it is released', async () => {
  const { device, storage } = start();
  await storage.storeSecurely('locale', 'da-DK');
  await storage.storeSecurely('terms', '1');
  storage.keepDevice();
  await storage.storeSecurely('locale', 'fo-FO');
  // While the device is kept, deleting puts null into memory. Merely forgetting the value would
  // let the '1' on the device show through.
  await storage.deleteSecurely('terms');
  expect(await storage.getSecurely('locale')).toBe('fo-FO');
  expect(await storage.getSecurely('terms')).toBeNull();
  expect(await start(device).storage.getSecurely('locale')).toBe('da-DK');
  // Clears memory, so the next reads go to the device, which still has 'da-DK' and '1'.
  storage.releaseDevice();
  expect(await storage.getSecurely('locale')).toBe('da-DK');
  expect(await storage.getSecurely('terms')).toBe('1');
});

// The read and the first write ask for the key before one exists. Two keys would leave one of them
// sealing values that the stored credential cannot open.
test('first uses at the same time make one device key', async () => {
  const { device, storage } = start();
  const setCredential = jest.spyOn(device.keyStore, 'setFirstCredential');
  await Promise.all([
    storage.getSecurely('locale'),
    storage.storeSecurely('machineId', 'a'),
    storage.storeSecurely('locale', 'da-DK'),
  ]);
  expect(setCredential).toHaveBeenCalledTimes(1);
  expect(await start(device).storage.createSecureStorageSnaphot()).toEqual({
    machineId: 'a',
    locale: 'da-DK',
  });
});

test('what two tabs store that start for the first time at once can be read in the next run', async () => {
  const { device, storage } = start();
  const { storage: otherTab } = start(device);
  // The two storages share no memory, so only the key store can settle on one key: it keeps the
  // first credential and gives that one to both. Otherwise one of the values would be missing from
  // the snapshot.
  await Promise.all([
    storage.storeSecurely('terms', '1'),
    otherTab.storeSecurely('locale', 'da-DK'),
  ]);
  expect(await start(device).storage.createSecureStorageSnaphot()).toEqual({
    terms: '1',
    locale: 'da-DK',
  });
});

test('a key store that refuses once is asked again, and no new key is made meanwhile', async () => {
  const { device, storage } = start();
  await storage.storeSecurely('locale', 'nb-NO');
  const next = start(device).storage;
  // Fails once only. The error must not be taken for a missing credential, since a new key would
  // make 'nb-NO' unreadable, and it must not stay cached, since the second read has to succeed.
  jest.spyOn(device.keyStore, 'getCredential').mockRejectedValueOnce(new Error('locked'));
  await expect(next.getSecurely('locale')).rejects.toThrow('key: "locale". locked');
  expect(await next.getSecurely('locale')).toBe('nb-NO');
});

test('values stored around a purge: earlier ones go, later ones can be read in the next run', async () => {
  const { device, storage } = start();
  device.entries.set('__migration_version__', '1.0.1');
  await storage.storeSecurely('customerId', 'old');
  const firstKey = device.credential?.password;
  // The calls queue in this order. The purge clears memory at once and removes 'before' after its
  // write has ended; the read waits for the purge and finds nothing; 'sv-SE' is sealed only
  // afterwards, with the new key.
  await Promise.all([
    storage.storeSecurely('accessToken', 'before'),
    storage.purgeSecureStorage(),
    storage.getSecurely('customerId').then((value) => expect(value).toBeNull()),
    storage.storeSecurely('locale', 'sv-SE'),
  ]);
  expect(device.credential?.password).not.toBe(firstKey);
  expect(device.entries.get('__migration_version__')).toBe('1.0.1');
  expect(await start(device).storage.createSecureStorageSnaphot()).toEqual({ locale: 'sv-SE' });
});

test('a deleted value does not come back, and one stored right after stays', async () => {
  const { device, storage } = start();
  await storage.storeSecurely('accessToken', 'a');
  await storage.storeSecurely('refreshToken', 'b');
  // `pkceBundle` was never stored, and removing it is no error. The removal is queued ahead of the
  // store below, so it cannot take 'c' with it.
  const deleted = storage.deleteSecurely(['accessToken', 'refreshToken', 'pkceBundle']);
  const stored = storage.storeSecurely('refreshToken', 'c');
  expect(await storage.getSecurely('accessToken')).toBeNull();
  await Promise.all([deleted, stored]);
  expect(await start(device).storage.createSecureStorageSnaphot()).toEqual({ refreshToken: 'c' });
});

test('a failed write is told with its key; the run goes on with the value', async () => {
  const { device, storage } = start();
  // From the first change on all of them fail, so nothing reaches the device. The value is in
  // memory before the write is tried, and that is why the read still returns it.
  device.failAt = 1;
  await expect(storage.storeSecurely('locale', 'da-DK')).rejects.toThrow(
    'Failed storing value securely for key: "locale". The app was ended',
  );
  expect(await storage.getSecurely('locale')).toBe('da-DK');
});
