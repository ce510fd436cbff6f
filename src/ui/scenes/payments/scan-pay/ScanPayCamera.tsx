/*
 * Runs the live camera with its overlay, the bar of buttons and the notices for a pending or
 * refused camera and an open library. The preview reports its status; READY starts the animation
 * that uncovers it and unlocks the bar, while UNAVAILABLE leads the customer to the settings.
 * Presses on the bar go to useBillPictures, which works through the camera's ref and hands the
 * result to the two callbacks. When the camera is not wanted, the preview is moved out of sight
 * and stays mounted, so its ref and status live on.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { CameraPreview } from '~/platform/camera/CameraPreview';
import { type CameraHandle, CameraStatus } from '~/platform/camera/types';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { useGuideToCameraSettings } from '~/ui/scenes/payments/internal/useGuideToCameraSettings';
import { CameraBar } from './CameraBar';
import { CameraUIOverlay } from './CameraUIOverlay';
import { animateCameraReady, CAMERA_UI_BACKGROUND_COLOR } from './cameraAnimations';
import { useBillPictures } from './useBillPictures';
import type { BillPicture } from './useScanPay';
import { useScanPayLabels } from './useScanPayLabels';

/** Small print stays readable, and the picture small enough to be sent from anywhere. */
const PICTURE_WIDTH = 2000;

type Props = {
  /** 1 while a picture can be taken, 0 while the preview is covered. */
  captureButtonValue: SharedValue<number>;
  /**
   * Passed through to the wave, where it decides between the black and the white ground.
   */
  cameraActiveValue: SharedValue<number>;
  /**
   * Separate from showCamera, so the bar can stay in view for a while after the preview has been
   * moved away, or leave at another time.
   */
  isBarInPlace: boolean;
  onCaptureImage: (picture: BillPicture) => void;
  onLibraryImageSelected: (picture: BillPicture) => void;
  /**
   * Height of the bar's controls, before the bar adds the wave's top to it.
   */
  uiBottomHeight: number;
  cameraWidth: number;
  cameraHeight: number;
  showCamera: boolean;
};

/** The camera stays on while a picture is looked at, so that the next one can be taken at once. */
export const ScanPayCamera = ({
  captureButtonValue,
  cameraActiveValue,
  isBarInPlace,
  onCaptureImage,
  onLibraryImageSelected,
  uiBottomHeight,
  cameraWidth,
  cameraHeight,
  showCamera,
}: Props) => {
  const labels = useScanPayLabels();
  // Null until the preview has mounted. useBillPictures gets the ref and not the handle, so it can
  // look up the current handle when a button is pressed.
  const camera = useRef<CameraHandle>(null);
  // The text for a refused camera belongs to another scene's labels and is shared with it.
  const { labels: refusalLabels } = useLabelProvider<'guideToSettingsDialogMessage'>(
    SceneType.GIRO_SCANNER,
  );
  // Kept here because both the notice over the preview and the bar depend on it. PENDING is the
  // start, so the waiting text shows until the preview first reports.
  const [status, setStatus] = useState<CameraStatus>(CameraStatus.PENDING);
  const isReady = status === CameraStatus.READY;
  const { isLibraryOpen, capture, pick } = useBillPictures(camera, {
    onCaptureImage,
    onLibraryImageSelected,
  });
  // Called for its function here, at the top level; followStatus then uses that function when the
  // camera turns out to be unavailable.
  const guideToCameraSettings = useGuideToCameraSettings();
  const window = useSafeAreaFrame();

  // Sets the status in either case, but uncovers the preview just when it is on show. A READY that
  // arrives while a picture is being looked at leaves captureButtonValue alone, so the buttons
  // don't rise behind that picture.
  const followStatus = (newStatus: CameraStatus) => {
    setStatus(newStatus);
    if (newStatus === CameraStatus.READY && showCamera) {
      animateCameraReady(captureButtonValue);
    }
    // The notice over the preview switches to the refusal text at the same time, as isReady stays
    // false.
    if (newStatus === CameraStatus.UNAVAILABLE) {
      guideToCameraSettings();
    }
  };

  // Sideways, the preview moves by two window widths: 800 points in a window of 400, which the
  // clipping of the outer view hides. The bar is pushed down by a whole window height instead.
  // Neither is unmounted, so both are back at once.
  return (
    <View {...useHiddenLayer(!showCamera, 'box-none')} style={styles.view}>
      <View style={[styles.camera, { left: showCamera ? 0 : 2 * window.width }]}>
        <CameraPreview
          ref={camera}
          pictureWidth={PICTURE_WIDTH}
          onStatusChange={followStatus}
          style={{ width: cameraWidth, height: cameraHeight }}
        />
        <CameraUIOverlay captureButtonValue={captureButtonValue} />
        <FadeGroup show={!isReady} style={[StyleSheet.absoluteFill, styles.status]}>
          <TextPlain
            text={
              status === CameraStatus.UNAVAILABLE
                ? refusalLabels.guideToSettingsDialogMessage
                : labels.cameraPendingLabel
            }
            color={colorScheme.foregroundColors.light.color}
            defaultTextAlign="center"
          />
        </FadeGroup>
      </View>
      <View style={[styles.bar, { transform: [{ translateY: isBarInPlace ? 0 : window.height }] }]}>
        <CameraBar
          captureButtonValue={captureButtonValue}
          cameraActiveValue={cameraActiveValue}
          height={uiBottomHeight}
          isReady={isReady}
          onCapturePress={capture}
          onLibraryPress={pick}
        />
      </View>
      <FadeGroup show={isLibraryOpen} style={[StyleSheet.absoluteFill, styles.library]}>
        <TextPlain text={labels.libraryPendingLabel} color={colorScheme.staticColors.white.color} />
      </FadeGroup>
    </View>
  );
};

/**
 * The library notice is the last child and has an opaque ground, so it covers the preview and the
 * bar while it is shown.
 */
const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  camera: { position: 'absolute', top: 0 },
  status: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  library: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: '16%',
    backgroundColor: CAMERA_UI_BACKGROUND_COLOR,
  },
});
