/*
 * Draws the chosen picture as a sheet of paper that shrinks from the size of the camera preview to
 * its place above the send button. One shared value moves the sheet, brings in its shadow and
 * lifts the black cover, so the change from the camera looks like one motion.
 */
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CAMERA_UI_BACKGROUND_COLOR } from './cameraAnimations';
import { getImagePlace } from './imagePlace';

type Props = {
  /** From 0, as large as the camera's picture and covered, to 1, in its place. */
  imageContainerValue: SharedValue<number>;
  /**
   * Width and height are those of the preview, before scaling.
   */
  imageWidth: number;
  imageHeight: number;
  uri?: string;
};

/** The picture that the customer is about to send. */
export const ScanPayImage = ({ imageContainerValue, imageWidth, imageHeight, uri }: Props) => {
  // Scale and shift depend on the height alone, and the strip for a new scan is measured by the
  // same function.
  const { scale, translateY } = getImagePlace(imageHeight);
  const backgroundColor = colorScheme.staticColors.white.color;
  // With a scale of 0.8 and a shift of 20, a value of 0.5 gives a scale of 0.9 and a shift of 10.
  // The shift comes first and so isn't scaled.
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateY: translateY * imageContainerValue.get() },
      { scale: interpolate(imageContainerValue.get(), [0, 1], [1, scale]) },
    ],
  }));
  // Fades the white sheet behind the picture along with its shadow. The sheet fills the margins
  // that "contain" leaves around a picture of another shape.
  const shadow = useAnimatedStyle(() => ({ opacity: imageContainerValue.get() }));
  const cover = useAnimatedStyle(() => ({ opacity: 1 - imageContainerValue.get() }));
  return (
    <Animated.View style={[styles.layer, { width: imageWidth, height: imageHeight }, place]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.paper, { backgroundColor }, shadow]} />
      {uri !== undefined && (
        <ImageInaccessible
          source={{ uri }}
          // All of it is sent, so all of it is seen.
          resizeMode="contain"
          style={{ width: imageWidth, height: imageHeight }}
        />
      )}
      <Animated.View style={[StyleSheet.absoluteFill, styles.cover, cover]} />
    </Animated.View>
  );
};

/**
 * The layer takes no touches, since at full size it lies over the button for a new scan.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  paper: createDropShadow({
    shadowRadius: 8,
    shadowOpacity: 0.2,
    shadowOffset: { width: 0, height: 6 },
    shadowColor: 'black',
  }),
  cover: { backgroundColor: CAMERA_UI_BACKGROUND_COLOR },
});
