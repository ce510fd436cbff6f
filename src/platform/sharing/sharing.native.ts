import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { type DataUri, readDataUri } from './readDataUri';
import type { Sharing } from './types';

const folder = () => new Directory(Paths.cache, 'shared');

const clear = () => {
  if (folder().exists) {
    folder().delete();
  }
};

/** An iPhone reads the type from the name. Told of it as well, it would call "a.jpg" "a.jpg.jpeg". */
const getMimeType = ({ fileName, type }: DataUri) =>
  Platform.OS === 'ios' && /\.[a-z]\w{1,4}$/i.test(fileName) ? undefined : type;

export const sharing: Sharing = {
  async share({ url, title, fileName }) {
    const document = readDataUri(url, fileName);
    if (!document) {
      if (!isSafeExternalUrl(url)) {
        throw new Error('Refused to share an unsafe address');
      }
      await Share.share(Platform.OS === 'ios' ? { url } : { message: url, title });
      return;
    }
    // On Android the receiving app may still read the file when the sheet has gone, so there it
    // stays until the next one.
    clear();
    folder().create();
    const file = new File(folder(), document.fileName);
    await file.write(document.base64, { encoding: 'base64' });
    try {
      await shareAsync(file.uri, { mimeType: getMimeType(document), dialogTitle: title });
    } finally {
      if (Platform.OS === 'ios') {
        clear();
      }
    }
  },
};
