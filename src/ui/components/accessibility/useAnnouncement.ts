import { useEffect } from 'react';
import { screenReader } from '~/platform/screenReader/screenReader';

/** Says a text that comes up where nobody looks for it, and says it again when it changes. */
export const useAnnouncement = (text: string | false | undefined) =>
  useEffect(() => {
    if (text) {
      screenReader.announce(text);
    }
  }, [text]);
