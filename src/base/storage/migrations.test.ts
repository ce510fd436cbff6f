/*
 * Runs the storage migrations against an in-memory device and checks what its two stores hold
 * afterwards. The device outlives the apps started on it, so one run hands state to the next only
 * through the entries and the credential. A test prepares the device, starts an app, runs the
 * sagas and looks at the result through the storage module or on the device itself. `migrate`
 * comes first and resolves to the stored version, which `finish` needs to decide what is left to
 * do.
 */
import { runSaga } from 'redux-saga';
import { createFakeDevice } from './testing/createFakeDevice';

type Device = ReturnType<typeof createFakeDevice>;

/** Each call loads the modules anew: a new run of the app on the same device. */
function startApp(device: Device, isAndroid = true) {
  // Without the reset, `require` would return cached modules that still hold the values and device
  // key of the run before. `doMock` is not hoisted, so it can use `device`, but it has to come
  // before the `require` calls.
  jest.resetModules();
  jest.doMock('~/platform/keyValueStore/keyValueStore', () => ({
    keyValueStore: device.entryStore,
  }));
  jest.doMock('~/platform/secureKeyStore/secureKeyStore', () => ({
    secureKeyStore: device.keyStore,
  }));
  jest.doMock('~/base/config/deviceInfo', () => ({ isAndroid: () => isAndroid }));
  const migrations = require('./migrations') as typeof import('./migrations');
  const storage = require('./secureDeviceStorage') as typeof import('./secureDeviceStorage');
  // The empty `onError` keeps an expected failure out of the console; the promise still rejects
  // with it.
  const run = (saga: () => Generator) => runSaga({ onError: () => undefined }, saga).toPromise();
  return {
    storage,
    migrate: () => run(migrations.migrateAtStartup),
    finish: (storedVersion: string, deleteEnrolment = jest.fn(async () => undefined)) =>
      run(() =>
        migrations.migratePostApiInitialization(storedVersion, () => ({ deleteEnrolment })),
      ),
    isVersionBelow: migrations.isVersionBelow,
  };
}

/**
 * `locale` stands in both old stores. The plain entry wins, because it goes into the map after the
 * values of the credential.
 */
const legacyValues = { accessToken: 'a', locale: 'da-DK', terms: { version: 3 } };

function createLegacyDevice() {
  const device = createFakeDevice();
  device.credential = {
    userName: 'customer',
    password: JSON.stringify({ accessToken: 'a', locale: 'overruled' }),
  };
  device.entries.set('locale', JSON.stringify({ data: 'da-DK' }));
  device.entries.set('terms', JSON.stringify({ data: { version: 3 } }));
  // An empty text is skipped before parsing. `JSON.parse` would throw on it, and the whole
  // migration would end in a purge.
  device.entries.set('empty', '');
  return device;
}

test('the values of an old installation move into the sealed storage', async () => {
  const device = createLegacyDevice();
  // Parses as a number without `data`, so the value is undefined and gets stored as null.
  device.entries.set('starts', '5');
  const app = startApp(device);
  await app.migrate();
  expect(await app.storage.createSecureStorageSnaphot()).toEqual({ ...legacyValues, starts: null });
  expect([...device.entries.keys()].filter((name) => !name.startsWith('sealed.'))).toEqual([]);
});

// The changes are three sealed values (accessToken, locale, terms), the new credential as the
// fourth and the removal of old entries as the fifth. Up to the fourth the old credential still
// stands, so the next run starts over; at the fifth the new key is in place and only leftovers
// have to go.
test.each([1, 2, 3, 4, 5])(
  'a migration that breaks off at its %d. change loses nothing',
  async (failAt) => {
    const device = createLegacyDevice();
    device.failAt = failAt;
    // An app that was ended changes nothing more: the clean-up after its failure fails as well.
    await startApp(device)
      .migrate()
      .catch(() => undefined);
    // The purge starts two changes at once and rejects with the first. The other must also meet
    // `failAt` before the limit is lifted, or it would still change the device.
    await new Promise((resolve) => setTimeout(resolve, 20));
    device.failAt = Number.POSITIVE_INFINITY;

    const app = startApp(device);
    await app.migrate();
    expect(await app.storage.createSecureStorageSnaphot()).toEqual(legacyValues);
    expect(device.entries.has('terms')).toBe(false);
  },
);

test('a first start leaves alone what another tab stores meanwhile', async () => {
  const device = createFakeDevice();
  const otherTab = startApp(device);
  const app = startApp(device);
  // The other tab stores after the names were listed but before the credential is answered. The
  // list is empty by then, so the migration returns; listed later, the new entry would pass for an
  // old installation and be replaced.
  jest.spyOn(device.keyStore, 'getCredential').mockImplementationOnce(async () => {
    await otherTab.storage.storeSecurely('machineId', 'phone');
    return null;
  });
  await app.migrate();
  expect(await startApp(device).storage.getSecurely('machineId')).toBe('phone');
});

test('a first start that ended before the version was written keeps what it stored', async () => {
  const device = createFakeDevice();
  const first = startApp(device);
  await first.migrate();
  expect(device.credential).toBeNull();
  await first.storage.storeSecurely('machineId', 'phone');

  const second = startApp(device);
  // Still '0.0.0', although a device key exists now: the credential, not the version, shows that
  // the layout is encrypted.
  const version = await second.migrate();
  expect(await second.storage.getSecurely('machineId')).toBe('phone');
  await second.finish(version);
  expect(device.entries.get('__migration_version__')).toBe('1.0.1');
});

test('an old installation that cannot be read starts as a new one', async () => {
  const device = createLegacyDevice();
  // One text that does not parse makes the collecting throw before anything is written, and the
  // purge then empties both stores.
  device.entries.set('broken', 'no JSON');
  const app = startApp(device);
  await app.migrate();
  expect(device.credential).toBeNull();
  expect(device.entries.size).toBe(0);
});

test('a device that has the encrypted layout is left alone', async () => {
  const device = createLegacyDevice();
  device.entries.set('__migration_version__', '1.0.0');
  await startApp(device).migrate();
  expect(device.entries.has('locale')).toBe(true);
});

describe('biometric enrolments of older Android versions', () => {
  // Only the first row meets all three conditions: Android, a version below 1.0.1 and biometrics
  // as the choice. The new version is stored in all the rows, also where nothing had to be
  // deleted.
  test.each([
    ['android', '1.0.0', 'biometrics', true],
    ['android', '1.0.0', 'pin', false],
    ['android', '1.0.1', 'biometrics', false],
    ['ios', '1.0.0', 'biometrics', false],
  ] as const)('%s %s %s: deleted %s', async (os, version, choice, deleted) => {
    const device = createFakeDevice();
    device.entries.set('__migration_version__', version);
    const app = startApp(device, os === 'android');
    await app.storage.storeSecurely('loginStrategyChoice', choice);
    await app.storage.storeSecurely('signingEnrolmentId', 'enrolment');
    const deleteEnrolment = jest.fn(async () => undefined);
    await app.finish(version, deleteEnrolment);
    expect(deleteEnrolment).toHaveBeenCalledTimes(deleted ? 1 : 0);
    expect(await app.storage.getSecurely('signingEnrolmentId')).toBe(deleted ? null : 'enrolment');
    expect(await app.storage.getSecurely('loginStrategyChoice')).toBe(choice);
    expect(device.entries.get('__migration_version__')).toBe('1.0.1');
  });
});

// Parts are compared as numbers and a missing one counts as 0, so '1.0' equals '1.0.0', while
// '0.9.12' is decided by its first part, 0 - 1. 'unknown' is read as '0.0.0'.
test.each([
  ['0.0.0', true],
  ['0.9.12', true],
  ['1.0.0', false],
  ['1.0', false],
  ['10.0.0', false],
  ['unknown', true],
])('version %s is below 1.0.0: %s', (version, expected) => {
  expect(startApp(createFakeDevice()).isVersionBelow(version, '1.0.0')).toBe(expected);
});
