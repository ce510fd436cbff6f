/*
 * Lays a hint, four corner marks and a black cover over the camera preview. captureButtonValue
 * fades the hint in and the cover out at the same rate, so at 0 there is plain black and at 1 the
 * preview with its frame. The whole overlay ignores touches.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CAMERA_UI_BACKGROUND_COLOR } from './cameraAnimations';
import { useScanPayLabels } from './useScanPayLabels';

/**
 * Gap in points between a corner mark and the two edges of the preview next to it.
 */
const DISTANCE = 20;

/**
 * Draws one corner: the caller's style chooses the position and the two sides that get a line. The
 * base style sets no border width, so the other two sides stay bare.
 */
const CornerMarker = ({ style }: { style: ViewStyle }) => (
  <View style={[styles.marker, { borderColor: colorScheme.staticColors.white.color }, style]} />
);

/** Frames the bill in the camera's picture, and hides that picture until it is wanted. */
export const CameraUIOverlay = ({
  captureButtonValue,
}: {
  /**
   * 0 while the preview is covered, 1 while a picture can be taken.
   */
  captureButtonValue: SharedValue<number>;
}) => {
  const { cameraOverlayLabel } = useScanPayLabels();
  const hint = useAnimatedStyle(() => ({ opacity: captureButtonValue.get() }));
  // The counterpart of the hint: at 0.25 the hint has an opacity of 0.25 and the cover 0.75. The
  // corner marks need no animation of their own, because the cover is the last child and lies over
  // them.
  const cover = useAnimatedStyle(() => ({ opacity: 1 - captureButtonValue.get() }));
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Animated.View style={[styles.hint, hint]}>
        <View style={styles.pill}>
          <TextPlain
            text={cameraOverlayLabel}
            fontSize={13}
            fontWeight="bold"
            color={colorScheme.staticColors.white.color}
          />
        </View>
      </Animated.View>
      <CornerMarker style={styles.topLeft} />
      <CornerMarker style={styles.topRight} />
      <CornerMarker style={styles.bottomRight} />
      <CornerMarker style={styles.bottomLeft} />
      <Animated.View style={[StyleSheet.absoluteFill, styles.cover, cover]} />
    </View>
  );
};

const styles = StyleSheet.create({
  overlay: { pointerEvents: 'none' },
  hint: { position: 'absolute', top: 10, left: 0, right: 0, alignItems: 'center' },
  pill: {
    height: 20,
    paddingHorizontal: 10,
    borderRadius: 10,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  marker: { position: 'absolute', width: 40, height: 40 },
  topLeft: { top: DISTANCE, left: DISTANCE, borderTopWidth: 1, borderLeftWidth: 1 },
  topRight: { top: DISTANCE, right: DISTANCE, borderTopWidth: 1, borderRightWidth: 1 },
  bottomRight: { bottom: DISTANCE, right: DISTANCE, borderBottomWidth: 1, borderRightWidth: 1 },
  bottomLeft: { bottom: DISTANCE, left: DISTANCE, borderBottomWidth: 1, borderLeftWidth: 1 },
  cover: { backgroundColor: CAMERA_UI_BACKGROUND_COLOR },
});
