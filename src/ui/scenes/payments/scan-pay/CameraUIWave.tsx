import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CAMERA_UI_BACKGROUND_COLOR } from './cameraAnimations';
import { CAMERA_WAVE_HEIGHT, CAMERA_WAVE_TOP, CAMERA_WAVE_WIDTH, getPath } from './cameraWavePath';

const AnimatedPath = Animated.createAnimatedComponent(Path);

type Props = {
  /** Black at 1, white at 0. */
  cameraActiveValue: SharedValue<number>;
  /** Raised at 1, flat at 0. */
  cameraCaptureButtonValue: SharedValue<number>;
};

/** The ground of the camera's buttons, which becomes that of the approval. */
export const CameraUIWave = ({ cameraActiveValue, cameraCaptureButtonValue }: Props) => {
  const black = useAnimatedProps(() => ({
    d: getPath({ posY: CAMERA_WAVE_TOP * cameraCaptureButtonValue.get(), ridge: 0 }),
  }));
  // Phones animate numbers of a drawing, but no colours: a white wave fades over the black one.
  const white = useAnimatedProps(() => ({
    d: getPath({ posY: CAMERA_WAVE_TOP * cameraCaptureButtonValue.get(), ridge: 0 }),
    fillOpacity: Math.min(Math.max(1 - cameraActiveValue.get(), 0), 1),
  }));
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <Svg width={CAMERA_WAVE_WIDTH} height={CAMERA_WAVE_HEIGHT}>
          <AnimatedPath animatedProps={black} fill={CAMERA_UI_BACKGROUND_COLOR} />
          <AnimatedPath animatedProps={white} fill={colorScheme.staticColors.white.color} />
        </Svg>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: { width: CAMERA_WAVE_WIDTH, height: CAMERA_WAVE_HEIGHT },
});
