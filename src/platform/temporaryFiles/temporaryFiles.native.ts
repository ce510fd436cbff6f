import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import type { TemporaryFiles } from './types';

/** The first two are our own; the others belong to the packages that share, pick and take pictures. */
const folders = [
  'shared',
  'documents',
  'expo-sharing-tmp',
  'DocumentPicker',
  'ImagePicker',
  'Camera',
];

/** Android's web view leaves them where computers, and on older phones other apps, can read them. */
const deletePhotographsForPages = () => {
  const folder = new Directory(`file://${ReactNativeBlobUtil.fs.dirs.SDCardDir}`);
  const files = folder.exists ? folder.list() : [];
  for (const file of files.filter(({ name }) => /^(image|video)-/.test(name))) {
    file.delete();
  }
};

export const temporaryFiles: TemporaryFiles = {
  delete(address) {
    const file = new File(address);
    if (file.exists) {
      file.delete();
    }
  },
  deleteAll() {
    for (const name of folders) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) {
        folder.delete();
      }
    }
    if (Platform.OS === 'android') {
      deletePhotographsForPages();
    }
  },
};
