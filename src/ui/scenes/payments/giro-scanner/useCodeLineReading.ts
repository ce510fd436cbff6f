import { type RefObject, useEffect, useEffectEvent } from 'react';
import { createLogger } from '~/base/createLogger';
import { sleep } from '~/base/helpers/sleep';
import type { CameraHandle } from '~/platform/camera/types';
import { temporaryFiles } from '~/platform/temporaryFiles/temporaryFiles';
import { textRecognition } from '~/platform/textRecognition/textRecognition';
import { findCodeLine, isBoxInsideBounds } from './codeLine';
import { getScanWindow, toPictureArea } from './scanWindow';

const logger = createLogger('giroScanner');

/** At most five pictures a second. */
const PAUSE = 200;

/** Reads picture after picture until one has a code line in the scan window. */
export const useCodeLineReading = (
  camera: RefObject<CameraHandle | null>,
  viewSize: { width: number; height: number },
  isReading: boolean,
  onCodeLine: (codeLine: string) => void,
) => {
  const readPicture = useEffectEvent(async () => {
    const picture = await camera.current?.takePicture({ isSilent: true });
    if (!picture) {
      return undefined;
    }
    const area = toPictureArea(getScanWindow(viewSize), viewSize, picture);
    const blocks = await textRecognition
      .readNumbers(picture, area)
      // In a minute there would be a hundred megabytes of them.
      .finally(() => temporaryFiles.delete(picture.uri));
    return findCodeLine(
      blocks.filter((block) => isBoxInsideBounds(block.area, area)).map(({ text }) => text),
    );
  });
  const report = useEffectEvent(onCodeLine);

  useEffect(() => {
    let isWanted = isReading;
    const read = async () => {
      while (isWanted) {
        // One picture that can't be taken or read costs nothing: the next comes at once.
        const codeLine = await readPicture().catch((error: unknown) => {
          logger.warn('Unable to read a picture', error);
          return undefined;
        });
        if (codeLine && isWanted) {
          isWanted = false;
          report(codeLine);
        }
        await sleep(PAUSE);
      }
    };
    void read();
    return () => {
      isWanted = false;
    };
  }, [isReading]);
};
