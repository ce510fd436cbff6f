/*
 * Draws the strip beneath the camera preview: a wave as the ground, a round capture button and a
 * round button to the photo library. One shared value, captureButtonValue, drives the wave's
 * height, the capture button's rise and the fade of both buttons, so the strip moves as one piece.
 * It is read inside animated styles, which follow it without a new render. The bar takes no
 * pictures itself and hands presses to the two callbacks.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon112 } from '~/ui/components/icons/Icon112';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CameraUIWave } from './CameraUIWave';
import { CAMERA_WAVE_HEIGHT, CAMERA_WAVE_TOP } from './cameraWavePath';
import { useScanPayLabels } from './useScanPayLabels';

/**
 * Both shared values are read here and not written; whoever owns them starts the springs.
 */
type Props = {
  captureButtonValue: SharedValue<number>;
  cameraActiveValue: SharedValue<number>;
  /** Of the part beneath the preview. */
  height: number;
  /**
   * While false, the layer that holds both buttons is hidden, the library's as well as the
   * camera's. The wave lies outside that layer and stays.
   */
  isReady: boolean;
  onCapturePress: () => void;
  onLibraryPress: () => void;
};

/** The two ways to a picture: the camera, and what the customer has taken before. */
export const CameraBar = ({
  captureButtonValue,
  cameraActiveValue,
  height,
  isReady,
  onCapturePress,
  onLibraryPress,
}: Props) => {
  // The same words as the hint over the preview, here read out as the name of a button that has no
  // text.
  const { cameraOverlayLabel } = useScanPayLabels();
  // Borrowed from the labels of another scene, so a change of that label there also renames this
  // button.
  const { labels } = useLabelProvider<'actionSheetUploadOptionImagePickerTitle'>(
    SceneType.COMMUNICATION_THREAD,
  );
  // Nothing shows until 0.6, then the opacity climbs to 1: a value of 0.8 gives 0.5. The capture
  // button is thus well on its way to full size before it can be seen.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(captureButtonValue.get(), [0, 0.6, 1], [0, 0, 1]),
  }));
  // At 0.5 the button sits 13 points low at half its size. The shift stands before the scale, so
  // it is measured in unscaled points.
  const rise = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(captureButtonValue.get(), [0, 1], [25, 1]) },
      { scale: captureButtonValue.get() },
    ],
  }));
  const white = colorScheme.staticColors.white.color;
  return (
    <View style={styles.bar}>
      <CameraUIWave
        cameraActiveValue={cameraActiveValue}
        cameraCaptureButtonValue={captureButtonValue}
      />
      <View
        {...useHiddenLayer(!isReady, 'box-none')}
        style={[styles.controls, { height: height + CAMERA_WAVE_TOP }]}
      >
        <Animated.View style={[fade, rise]}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={cameraOverlayLabel}
            activeOpacity={ACTIVE_OPACITY}
            onPress={onCapturePress}
            style={styles.capture}
          >
            <View style={[StyleSheet.absoluteFill, styles.ring, { borderColor: white }]} />
            <View style={[styles.disc, { backgroundColor: white }]} />
          </TouchableOpacity>
        </Animated.View>
        <Animated.View style={[styles.libraryPlace, fade]}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={labels.actionSheetUploadOptionImagePickerTitle}
            activeOpacity={ACTIVE_OPACITY}
            onPress={onLibraryPress}
            style={styles.library}
          >
            <Icon112 name="photo" color={white} />
          </TouchableOpacity>
        </Animated.View>
      </View>
    </View>
  );
};

/**
 * The bar is as tall as the wave's drawing and clips what leaves it; box-none lets touches beside
 * the buttons reach what lies behind. The radii are half the sizes, and the disc leaves 5 points
 * on each side: 5 + 60 + 5 = 70.
 */
const styles = StyleSheet.create({
  bar: { height: CAMERA_WAVE_HEIGHT, overflow: 'hidden', pointerEvents: 'box-none' },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 8,
    alignItems: 'center',
  },
  capture: { width: 70, height: 70, borderRadius: 35, backgroundColor: 'rgb(100, 100, 100)' },
  ring: { borderWidth: 1, borderRadius: 35 },
  disc: { position: 'absolute', top: 5, left: 5, width: 60, height: 60, borderRadius: 30 },
  libraryPlace: { position: 'absolute', left: 30, bottom: 30 },
  library: {
    width: 54,
    height: 54,
    borderRadius: 27,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(30, 30, 30)',
  },
});
