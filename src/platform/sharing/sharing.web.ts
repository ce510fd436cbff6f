import { base64ToBytes } from '~/platform/crypto/base64';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { readDataUri } from './readDataUri';
import type { Sharing } from './types';

const download = (file: File) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

const shareInBrowser = async (data: ShareData) => {
  if (!navigator.canShare?.(data)) {
    return false;
  }
  try {
    await navigator.share(data);
  } catch (error) {
    // Closing the sheet is no failure.
    if (!(error instanceof DOMException && error.name === 'AbortError')) {
      return false;
    }
  }
  return true;
};

/** Browsers without a share sheet save the file, or show the page. */
export const sharing: Sharing = {
  async share({ url, title, fileName }) {
    const data = readDataUri(url, fileName);
    if (data) {
      const file = new File([base64ToBytes(data.base64)], data.fileName, { type: data.type });
      if (!(await shareInBrowser({ files: [file], title }))) {
        download(file);
      }
      return;
    }
    if (!isSafeExternalUrl(url)) {
      throw new Error('Refused to share an unsafe address');
    }
    if (!(await shareInBrowser({ url, title }))) {
      window.open(url, '_blank', 'noopener,noreferrer');
    }
  },
};
