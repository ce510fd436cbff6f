import { Directory, File, Paths } from 'expo-file-system';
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
  },
};
