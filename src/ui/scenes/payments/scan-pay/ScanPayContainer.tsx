/*
 * Lays out the whole scene and joins its parts to useScanPay, which holds the state, the shared
 * values and the actions. The approval lies at the back and the camera over it, both beneath a
 * space left for the header. A picture taken or picked goes to showImage, which both camera
 * callbacks share; sending goes through sendImage. The scene's state is also written to the
 * navigation params, from where it can be read outside this tree.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { CAMERA_UI_BACKGROUND_COLOR } from './cameraAnimations';
import { ScanPayApprove } from './ScanPayApprove';
import { ScanPayCamera } from './ScanPayCamera';
import { getScanApproveState } from './ScanPayState';
import { useScanPay } from './useScanPay';

/**
 * Taken off the picture's height and given to the bar as its own, so the two fill the space below
 * the header without a gap.
 */
const CAMERA_BAR_HEIGHT = 112;

type Props = {
  /** Sends the picture, as Base64 text, and tells the customer if that fails. */
  upload: (base64: string) => Promise<unknown>;
  /**
   * Leaves the scene; it is handed on to the approval container.
   */
  onExitPayment: () => void;
};

/** A bill is photographed, looked at and sent. */
export const ScanPayContainer = ({ upload, onExitPayment }: Props) => {
  // What is left in scan are the shared values, the flag for the bar and the actions, which are
  // passed on below.
  const { approvalState, showCamera, image, ...scan } = useScanPay(upload);
  const navigation = useNavigation();
  const frame = useSafeAreaFrame();
  const headerHeight = NAVIGATION_HEIGHT + useSafeAreaInsets().top;
  // In a frame of 844 points with a header of 100 this gives 844 - 100 - 112 = 632. The preview
  // and the picture both get this height and the frame's width, so a picture can start at exactly
  // the preview's size.
  const imageHeight = frame.height - headerHeight - CAMERA_BAR_HEIGHT;
  // Light signs on the black header of the camera, dark ones on the pale ground of the approval.
  useFocusAwareStatusBar(showCamera ? 'light' : 'dark');

  const scanPayState = getScanApproveState(approvalState, showCamera);
  // Runs after the render, so the param is missing at first, and the header has to cope with
  // undefined. The state is a plain string, so a render that leaves it unchanged sets nothing
  // again.
  useEffect(() => {
    navigation.setParams({ scanPayState } as never);
  }, [navigation, scanPayState]);

  // The camera layer comes last and thus lies on top. Its top replaces the 0 of absoluteFill,
  // which works because it stands later in the style list.
  return (
    <View style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <View style={{ height: headerHeight }}>
        <TransitionFade show={showCamera} style={[StyleSheet.absoluteFill, styles.black]} />
        <TransitionFade
          show={!showCamera}
          style={[styles.line, { backgroundColor: colorScheme.foregroundColors.dark.shade1 }]}
        />
      </View>
      <ScanPayApprove
        imageContainerValue={scan.imageContainerValue}
        imageWidth={frame.width}
        imageHeight={imageHeight}
        image={image}
        swipeApproveState={approvalState}
        onRemoveImage={scan.removeImage}
        onUndeterminedAnimationComplete={scan.returnToCamera}
        onSendImageButtonPress={scan.sendImage}
        onExitPayment={onExitPayment}
        onAdditionalScanPayPress={scan.removeImage}
      />
      <View style={[StyleSheet.absoluteFill, styles.camera, { top: headerHeight }]}>
        <ScanPayCamera
          captureButtonValue={scan.captureButtonValue}
          cameraActiveValue={scan.cameraActiveValue}
          isBarInPlace={scan.isCameraBarInPlace}
          onCaptureImage={scan.showImage}
          onLibraryImageSelected={scan.showImage}
          uiBottomHeight={CAMERA_BAR_HEIGHT}
          cameraWidth={frame.width}
          cameraHeight={imageHeight}
          showCamera={showCamera}
        />
      </View>
    </View>
  );
};

/**
 * box-none on the camera layer lets touches through to the approval beneath once the preview and
 * the bar have moved away. The line hangs 1 point below the header's box, so it takes no height
 * from it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  black: { backgroundColor: CAMERA_UI_BACKGROUND_COLOR },
  line: { position: 'absolute', left: 0, right: 0, bottom: -1, height: 1 },
  camera: { pointerEvents: 'box-none' },
});
