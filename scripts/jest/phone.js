// What the app finds on a phone, and the test environment lacks.
const { createCipheriv, createDecipheriv, randomFillSync, randomUUID } = require('node:crypto');
const core = require('expo-modules-core');
const { AppState, NativeModules } = require('react-native');
const { createRoot } = require('test-renderer');

const readBytes = (data) => Buffer.from(data, typeof data === 'string' ? 'base64' : undefined);

class EncryptionKey {
  constructor(bytes) {
    this.bytes = bytes;
  }
  static import = async (bytes) => new EncryptionKey(bytes);
}

class SealedData {
  constructor(data) {
    this.data = readBytes(data);
  }
  static fromCombined = (data) => new SealedData(data);
  combined = async (encoding) => this.data.toString(encoding);
}

const keychain = new Map();

const modules = {
  ExponentConstants: { manifest: globalThis.expoConfig },
  ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
  ExpoCryptoAES: {
    EncryptionKey,
    SealedData,
    async encryptAsync(text, { bytes }, { additionalData }) {
      const nonce = randomFillSync(Buffer.alloc(12));
      const cipher = createCipheriv('aes-256-gcm', bytes, nonce);
      cipher.setAAD(readBytes(additionalData));
      const parts = [nonce, cipher.update(text), cipher.final()];
      return new SealedData(Buffer.concat([...parts, cipher.getAuthTag()]));
    },
    async decryptAsync({ data }, { bytes }, { additionalData }) {
      const cipher = createDecipheriv('aes-256-gcm', bytes, data.subarray(0, 12));
      cipher.setAAD(readBytes(additionalData));
      cipher.setAuthTag(data.subarray(-16));
      return Buffer.concat([cipher.update(data.subarray(12, -16)), cipher.final()]);
    },
  },
  // The phones run the bank's own app.
  ExpoGo: null,
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: {},
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key) => keychain.get(key) ?? null,
    setValueWithKeyAsync: async (value, key) => keychain.set(key, value),
    deleteValueWithKeyAsync: async (key) => keychain.delete(key),
  },
};

// The app and a test that changes an answer get the same module.
for (const name of ['requireNativeModule', 'requireOptionalNativeModule']) {
  const find = core[name];
  core[name] = (module) => {
    if (!(module in modules)) {
      modules[module] = find(module);
    }
    return modules[module];
  };
}

// A phone's forms take files by their address.
// biome-ignore lint/suspicious/noReactNativeDeepImports: the package has it as a global only
globalThis.FormData = require('react-native/Libraries/Network/FormData').default;

AppState.currentState = 'active';
NativeModules.ReactNativeBlobUtil = {
  getConstants: () => ({ CacheDir: '/cache', SDCardDir: '/external' }),
  fetchBlob() {},
  fetchBlobForm() {},
  writeFile: async () => undefined,
  unlink: (_path, done) => done(),
  addListener() {},
  removeListeners() {},
};
NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier() {} };

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
require('react-native-gesture-handler/jestSetup');

// Animations run as in a browser whose user wants none, which leaves the page alone. They end with this.
createRoot().container.constructor.prototype.setNativeProps = () => {};
globalThis.document = { getElementById: () => ({}) };
globalThis.matchMedia = () => ({ matches: true });
require('react-native-reanimated');
delete globalThis.document;
delete globalThis.matchMedia;

// The phones' script engine is older than Node's. The clock that tests can set needs all of a date format.
delete globalThis.crypto;
for (const path of globalThis.missingInEngine.filter((name) => !name.includes('DateTimeFormat'))) {
  const [name, ...owners] = path.split('.').reverse();
  const owner = owners.reduceRight((found, part) => found?.[part], globalThis);
  delete owner?.[name];
}
