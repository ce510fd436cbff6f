/*
 * Builds the wave's shadow from three pictures: a left end, a stretched middle and a right end.
 * The left end moves with the drag, the middle is squeezed to fill what remains, and the right end
 * stands still. The whole sinks as the wave lies down.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import centerPicture from '../../../../assets/pictures/swipe-approve-v2/wave-shadow-center.png';
import leftPicture from '../../../../assets/pictures/swipe-approve-v2/wave-shadow-left.png';
import rightPicture from '../../../../assets/pictures/swipe-approve-v2/wave-shadow-right.png';
import { WAVE_SHADOW_HEIGHT } from './swipeApproveMeasures';

type Props = {
  /**
   * Expected within 0 and `ridgeWidth`; `NSwipeApproveWave` clamps it before passing it on.
   */
  leftTranslateX: SharedValue<number>;
  ridgeWidth: number;
  waveHeightAnimation: SharedValue<number>;
};

/**
 * The middle is scaled rather than given a new width. For a ridge of 300 and a drag of 100 it is
 * scaled to two thirds, 200 wide, and moved by 50, so it spans 100 to 300. The shift must stand
 * before the scale in the list, or it would be scaled too.
 */
export const NSwipeApproveWaveShadow = ({
  leftTranslateX,
  ridgeWidth,
  waveHeightAnimation,
}: Props) => {
  // Flat, the shadow lies 45 lower; half risen, 22.5.
  const dropStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: 45 * (1 - waveHeightAnimation.get()) }],
  }));
  const leftStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: leftTranslateX.get() }],
  }));
  // It shrinks about its own centre, and moves so that its right end stays where it is.
  const centerStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: leftTranslateX.get() / 2 },
      // Android draws nothing of a layer that was once without width.
      { scaleX: Math.max(0.001, 1 - leftTranslateX.get() / ridgeWidth) },
    ],
  }));

  // The left piece lies wholly before the ridge with its picture at its right end, so the picture
  // touches the middle's left edge and keeps touching it as both move.
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.shadow, { width: ridgeWidth }, dropStyle]}>
        <Animated.View
          style={[styles.piece, styles.left, { left: -ridgeWidth, width: ridgeWidth }, leftStyle]}
        >
          <ImageInaccessible source={leftPicture} style={styles.picture} />
        </Animated.View>
        <Animated.View style={[styles.piece, { left: 0, width: ridgeWidth }, centerStyle]}>
          <ImageInaccessible
            source={centerPicture}
            resizeMode="stretch"
            style={[styles.picture, { width: ridgeWidth }]}
          />
        </Animated.View>
        <View style={[styles.piece, { left: ridgeWidth, width: ridgeWidth }]}>
          <ImageInaccessible source={rightPicture} style={styles.picture} />
        </View>
      </Animated.View>
    </View>
  );
};

/**
 * The two opacities multiply: 0.5 of the box and 0.1 of the picture leave 0.05. The box reaches
 * `WAVE_SHADOW_HEIGHT` above the wave and cuts off what goes beyond. Centring the ridge leaves the
 * same margin on both sides as the wave's padding.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: -WAVE_SHADOW_HEIGHT,
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    opacity: 0.5,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  shadow: { height: 200 },
  piece: { position: 'absolute', top: 0 },
  left: { alignItems: 'flex-end' },
  picture: { width: 100, height: 200, opacity: 0.1 },
});
