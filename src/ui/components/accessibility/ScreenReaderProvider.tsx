import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { screenReader } from '~/platform/screenReader/screenReader';

const ScreenReaderContext = createContext(false);

/** Draws nothing until the phone has said whether a screen reader is on. */
export const ScreenReaderProvider = ({ children }: { children: ReactNode }) => {
  const [isEnabled, setIsEnabled] = useState<boolean>();

  useEffect(() => {
    let isAnswerWanted = true;
    const take = (value: boolean) => {
      isAnswerWanted = false;
      setIsEnabled(value);
    };
    const unsubscribe = screenReader.subscribe(take);
    // A change reported meanwhile is newer than this answer. Without one, no app would appear.
    const answer = (value: boolean) => isAnswerWanted && take(value);
    screenReader.isEnabled().then(answer, () => answer(false));
    return () => {
      isAnswerWanted = false;
      unsubscribe();
    };
  }, []);

  return isEnabled === undefined ? null : (
    <ScreenReaderContext value={isEnabled}>{children}</ScreenReaderContext>
  );
};

export const useScreenReaderStatus = () => ({ isScreenReaderEnabled: use(ScreenReaderContext) });
