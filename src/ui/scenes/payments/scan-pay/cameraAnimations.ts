import { type SharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';

export const CAMERA_UI_BACKGROUND_COLOR = 'rgba(0, 0, 0, 1)';

const cameraSpring = springConfig({ stiffness: 4000, damping: 600, mass: 30 });
/** After this time the spring can't be seen to move any more. */
export const CAMERA_SPRING_DURATION = 600;
const PAUSE = 200;

type Value = SharedValue<number>;

export const activateCameraAnimation = (...values: Value[]) => {
  for (const value of values) {
    value.set(withSpring(1, cameraSpring));
  }
};

export const deactivateCameraAnimation = (...values: Value[]) => {
  for (const value of values) {
    value.set(withSpring(0, cameraSpring));
  }
};

export const animateCameraReady = (value: Value) =>
  value.set(withDelay(PAUSE, withSpring(1, cameraSpring)));

/** The picture shrinks from the camera's size to that in which it is approved. */
export const animatedImageContainerDown = animateCameraReady;

export const animatedImageContainerUp = (value: Value) =>
  value.set(withDelay(PAUSE, withSpring(0, cameraSpring)));
