import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import { StorageKey } from '~/base/storage/StorageKey';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';

/** A new value can be read again. */
const mockUnreadable = new Set<string>();

jest.mock('~/base/storage/secureDeviceStorage', () => {
  const storage = jest.requireActual('~/base/storage/secureDeviceStorage');
  return {
    ...storage,
    getSecurely: async (key: string, ...rest: unknown[]) => {
      if (mockUnreadable.has(key)) {
        throw new Error('Failed looking up stored value');
      }
      return storage.getSecurely(key, ...rest);
    },
    storeSecurely: async (key: string, value: unknown) => {
      mockUnreadable.delete(key);
      return storage.storeSecurely(key, value);
    },
  };
});

let app: ReturnType<typeof startTestApp>;

afterEach(() => {
  app.stop();
  mockUnreadable.clear();
});

test.each([
  [StorageKey.REFRESH_TOKEN, SceneType.LOGIN],
  [StorageKey.LOGIN_STRATEGY_CHOICE, SceneType.LOGIN],
  [StorageKey.TERMS, AppArea.TERMS],
  [StorageKey.ONBOARDING, AppArea.ONBOARDING],
  [StorageKey.LOCALE, SceneType.PIN_LOGIN],
  [StorageKey.MACHINE_ID, SceneType.PIN_LOGIN],
  [StorageKey.SIGNING_ENROLMENT_ID, SceneType.PIN_LOGIN],
  [StorageKey.CUSTOMER_ID, SceneType.PIN_LOGIN],
  [StorageKey.CUSTOMER_SETTINGS, SceneType.PIN_LOGIN],
])('an unreadable %s leads to %s, as if it had never been stored', async (key, scene) => {
  await prepareDevice(returningCustomer);
  mockUnreadable.add(key);
  app = startTestApp();
  await app.reach(scene);
});
