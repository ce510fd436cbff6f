import { useEffect, useRef } from 'react';
import { screenReader } from '~/platform/screenReader/screenReader';

/** Says a text that comes up where nobody looks for it, and says it again when it changes. */
export const useAnnouncement = (text: string | false | undefined) =>
  useEffect(() => {
    if (text) {
      screenReader.announce(text);
    }
  }, [text]);

/** Says what a text has become, for who has changed it by a button beside it. iPhones don't by themselves. */
export const useChangeAnnouncement = (text: string | undefined) => {
  const lastText = useRef(text);
  useEffect(() => {
    if (text && text !== lastText.current) {
      screenReader.announce(text);
    }
    lastText.current = text;
  }, [text]);
};
