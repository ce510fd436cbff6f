import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { sleep } from '~/base/helpers/sleep';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import {
  activateCameraAnimation,
  animatedImageContainerDown,
  animatedImageContainerUp,
  CAMERA_SPRING_DURATION,
  deactivateCameraAnimation,
} from './cameraAnimations';

/** The control's animation is seen at least this long, however fast the bank answers. */
const SHORTEST_PENDING_TIME = 1000;

export type BillPicture = { uri: string; base64: string };

/** Leads from the camera over the picture to the bank's receipt, and back for the next bill. */
export const useScanPay = (upload: (base64: string) => Promise<unknown>) => {
  const captureButtonValue = useSharedValue(0);
  const cameraActiveValue = useSharedValue(1);
  const imageContainerValue = useSharedValue(0);
  const [showCamera, setShowCamera] = useState(true);
  const [isCameraBarInPlace, setIsCameraBarInPlace] = useState(true);
  const [approvalState, setApprovalState] = useState<SwipeApproveState>(
    SwipeApproveState.UNDETERMINED,
  );
  const [image, setImage] = useState<BillPicture>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const showImage = (picture: BillPicture) => {
    setImage(picture);
    setShowCamera(false);
    animatedImageContainerDown(imageContainerValue);
    deactivateCameraAnimation(captureButtonValue, cameraActiveValue);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setApprovalState(SwipeApproveState.BUTTON_IDLE);
      setIsCameraBarInPlace(false);
    }, CAMERA_SPRING_DURATION);
  };

  /** The control sinks first, and then asks for the camera. */
  const removeImage = () => {
    animatedImageContainerUp(imageContainerValue);
    setApprovalState(SwipeApproveState.UNDETERMINED);
  };

  const returnToCamera = () => {
    setImage(undefined);
    setShowCamera(true);
    setIsCameraBarInPlace(true);
    activateCameraAnimation(captureButtonValue, cameraActiveValue);
  };

  const sendImage = async () => {
    if (!image) {
      return;
    }
    setApprovalState(SwipeApproveState.PENDING);
    try {
      await sleep(SHORTEST_PENDING_TIME);
      await upload(image.base64);
      setApprovalState(SwipeApproveState.SUCCESS);
    } catch {
      // The upload has told the customer why.
      setApprovalState(SwipeApproveState.FAILURE);
    }
  };

  return {
    captureButtonValue,
    cameraActiveValue,
    imageContainerValue,
    showCamera,
    isCameraBarInPlace,
    approvalState,
    image,
    showImage,
    removeImage,
    returnToCamera,
    sendImage,
  };
};
