/*
 * Draws the wave as three white paths, a left slope, a plateau and a right slope, above a white
 * strip that closes the lower half. Two shared values move it: the rise scales the height of all
 * three paths, and the drag pushes the left slope towards the right one. The clamped drag is also
 * handed to the shadow, so both move as one.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useDerivedValue,
} from 'react-native-reanimated';
import Svg, { Path, Rect } from 'react-native-svg';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { NSwipeApproveWaveShadow } from './NSwipeApproveWaveShadow';
import { WAVE_PADDING, waveContainerHeight, waveHeight } from './swipeApproveMeasures';
import { getNativePathCenter, getNativePathLeft, getNativePathRight } from './wavePaths';

/**
 * Made once, outside the component: made during a render, it would be a new type each time, and
 * React would mount the paths anew.
 */
const AnimatedPath = Animated.createAnimatedComponent(Path);

type Props = {
  /**
   * From 0, flat, to 1, the full `waveHeight`.
   */
  waveHeightAnimation: SharedValue<number>;
  dragX: SharedValue<number>;
  width: number;
};

/** The white ground that rises under the pill; its left slope follows the knob. */
export const NSwipeApproveWave = ({ waveHeightAnimation, dragX, width }: Props) => {
  // The width between the two slopes before any drag, and so the furthest the left slope can go.
  const ridgeWidth = width - 2 * WAVE_PADDING;
  // Without the upper limit the plateau's width would turn negative.
  const leftTranslateX = useDerivedValue(() => Math.min(Math.max(dragX.get(), 0), ridgeWidth));
  const leftSlope = useAnimatedProps(() => ({
    d: getNativePathLeft(leftTranslateX.get(), waveHeight * waveHeightAnimation.get()),
  }));
  // What the start gains, the width loses: after a drag of 100 the plateau begins 100 further
  // right and is 100 narrower. Its right end therefore stays at `width - WAVE_PADDING`, where the
  // right slope is drawn.
  const plateau = useAnimatedProps(() => ({
    d: getNativePathCenter(
      WAVE_PADDING + leftTranslateX.get(),
      waveHeight * waveHeightAnimation.get(),
      ridgeWidth - leftTranslateX.get(),
    ),
  }));
  const rightSlope = useAnimatedProps(() => ({
    d: getNativePathRight(width - WAVE_PADDING, waveHeight * waveHeightAnimation.get()),
  }));
  const white = colorScheme.staticColors.white.color;

  // The shadow comes first so that the white shapes cover its lower part.
  return (
    <View style={styles.box}>
      <NSwipeApproveWaveShadow
        leftTranslateX={leftTranslateX}
        ridgeWidth={ridgeWidth}
        waveHeightAnimation={waveHeightAnimation}
      />
      <View>
        <Svg width={width} height={waveContainerHeight}>
          <Rect y={waveHeight} width={width} height={waveHeight} fill={white} />
          <AnimatedPath animatedProps={plateau} fill={white} />
          <AnimatedPath animatedProps={leftSlope} fill={white} />
          <AnimatedPath animatedProps={rightSlope} fill={white} />
        </Svg>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ box: { height: waveContainerHeight } });
