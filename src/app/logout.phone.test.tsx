import AsyncStorage from '@react-native-async-storage/async-storage';
import { requireNativeModule } from 'expo-modules-core';
import {
  createSecureStorageSnaphot,
  MIGRATION_VERSION_KEY,
} from '~/base/storage/secureDeviceStorage';
import { phoneCustomer } from './testing/phoneCustomer';
import { phoneScreen } from './testing/phoneScreen';

const { find, press } = phoneScreen;

/** What stays whoever uses the phone next, and why. */
const forEverybody = {
  machineId: 'the bank knows the phone by it',
  customerSettings: 'whoever comes back finds everything as they have arranged it',
  locale: 'the first screen has a language',
};

/** What stays until somebody else logs in here, and why. All of it is sealed. */
const forTheSameCustomer = {
  ...forEverybody,
  customerId: 'the login greets them by name',
  loginStrategyChoice: 'the login asks for the PIN or for their finger',
  loginPinCode: 'the phone itself compares the PIN',
  loginPinOwner: "the PIN must not open anybody else's account",
  refreshToken: 'the PIN opens a session with it',
  pkceBundle: 'the bank wants it together with the refresh token',
  accessToken: 'the next session replaces it; it can do less than the refresh token',
  terms: 'they are accepted once',
  onboarding: 'the introduction is shown once',
  marketingOverlay: 'a promotion is shown once',
  latestCheckedReleaseNotesVersion: 'what is new is told once',
};

/** Copies that the app or a package has made of what is the customer's. */
const copies = [
  'shared/Kontoudtog.pdf',
  'documents/1.pdf',
  'expo-sharing-tmp/Kontoudtog.pdf',
  'DocumentPicker/Regning.pdf',
  'ImagePicker/Regning.jpg',
  'Camera/Regning.jpg',
];

/** The phone's own, which the app finds when it starts. */
const getFileSystem = () => requireNativeModule('FileSystem');

const listFiles = (folder: string): string[] =>
  new (getFileSystem().FileSystemDirectory)(folder)
    .listAsRecords()
    .flatMap(({ isDirectory, uri }: { isDirectory: boolean; uri: string }) =>
      isDirectory ? listFiles(uri) : [uri],
    );

/** Of the settings, by the names that the app knows them by. */
const listStored = async () => Object.keys(await createSecureStorageSnaphot()).sort();

test('what a phone keeps after a logout has a reason', async () => {
  await phoneCustomer.startApp();
  await phoneCustomer.logIn();
  const { FileSystemFile, cacheDirectory, documentDirectory } = getFileSystem();
  for (const copy of copies) {
    new FileSystemFile(cacheDirectory + copy).create({ intermediates: true });
  }
  // After so long the session has ended.
  await phoneCustomer.comeBackByLink('mobilebank://menu', 6);
  await find('PinLoginScene');
  expect(await listStored()).toEqual(Object.keys(forTheSameCustomer).sort());
  expect([cacheDirectory, documentDirectory].flatMap(listFiles)).toEqual([]);

  await press('Skift bruger');
  await press('Accept');
  await find('acceptTermsButton');
  expect(await listStored()).toEqual(Object.keys(forEverybody).sort());
  const plain = (await AsyncStorage.getAllKeys()).filter((name) => !name.startsWith('sealed.'));
  expect(plain).toEqual([MIGRATION_VERSION_KEY]);
});
