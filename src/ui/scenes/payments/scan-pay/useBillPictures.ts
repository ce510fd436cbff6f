import { type RefObject, useRef, useState } from 'react';
import { Image } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { NO_ACTION_ERROR_CONFIG, SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import type { CameraHandle } from '~/platform/camera/types';
import { filePicker } from '~/platform/filePicker/filePicker';
import type { BillPicture } from './useScanPay';

/** Browsers let the customer pick any file. What can't be shown mustn't be sent unseen. */
const assertIsPicture = (uri: string) =>
  new Promise<void>((resolve, reject) => {
    Image.getSize(
      uri,
      () => resolve(),
      () => reject(new Error('Expected a file that can be shown as a picture')),
    );
  });

/** Takes or picks one picture at a time: a second press would replace the one that comes. */
export const useBillPictures = (
  camera: RefObject<CameraHandle | null>,
  {
    onCaptureImage,
    onLibraryImageSelected,
  }: Record<'onCaptureImage' | 'onLibraryImageSelected', (picture: BillPicture) => void>,
) => {
  const dispatchError = useDispatchError();
  const isBusy = useRef(false);
  const [isLibraryOpen, setIsLibraryOpen] = useState(false);

  const runOnce = async (getPicture: () => Promise<void>) => {
    if (isBusy.current) {
      return;
    }
    isBusy.current = true;
    try {
      await getPicture();
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    } finally {
      isBusy.current = false;
    }
  };

  const capture = () =>
    runOnce(async () => {
      const picture = await camera.current?.takePicture({ base64: true });
      if (picture) {
        const base64 = assertExists(picture.base64, 'Unable to obtain base64 encoded image data');
        onCaptureImage({ uri: picture.uri, base64 });
      }
    });

  const openLibrary = async () => {
    setIsLibraryOpen(true);
    try {
      return await filePicker.pickImage({ base64: true });
    } catch (error) {
      // The phone has explained why it shows none.
      dispatchError(error, SUPPRESS_ERROR_CONFIG);
      return undefined;
    } finally {
      setIsLibraryOpen(false);
    }
  };

  const pick = () =>
    runOnce(async () => {
      const file = await openLibrary();
      if (file) {
        const base64 = assertExists(file.base64, 'Expected image to have base64 string');
        await assertIsPicture(file.uri);
        onLibraryImageSelected({ uri: file.uri, base64 });
      }
    });

  return { isLibraryOpen, capture, pick };
};
