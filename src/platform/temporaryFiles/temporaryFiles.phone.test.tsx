import { requireNativeModule } from 'expo-modules-core';
import { Platform } from 'react-native';
import { temporaryFiles } from './temporaryFiles';

test('what a web page had photographed on an Android phone does not outlive the logout', () => {
  const { FileSystemFile } = requireNativeModule('FileSystem');
  const [passport, other] = ['image-1735100000000123.jpg', 'other.txt'].map((name) => {
    const file = new FileSystemFile(`file:///external/${name}`);
    file.create({ intermediates: true });
    return file;
  });
  temporaryFiles.deleteAll();
  expect([passport.exists, other.exists]).toEqual([Platform.OS === 'ios', true]);
});
