import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import {
  FOCAL_LENGTH,
  getCursorOpacity,
  START_ANGLE_OFFSET,
  transformHalfCircle,
} from './wheelGeometry';

export type WheelPlace = {
  itemWidth: number;
  radius: number;
  angleDistribution: number;
  scrollValue: SharedValue<number>;
};

type Options = WheelPlace & {
  /** Where the slot would lie if it scrolled with the content. */
  itemPosition: number;
  offset?: number;
  isCursor?: boolean;
};

/** Takes a slot out of the scrolling content and puts it on the wheel. */
export const useWheelTranformStyle = ({
  itemPosition,
  itemWidth,
  radius,
  angleDistribution,
  scrollValue,
  offset = 0,
  isCursor = false,
}: Options) =>
  useAnimatedStyle(() => {
    const centerOffset = scrollValue.get() - itemPosition;
    const slotsFromMiddle = centerOffset / itemWidth;
    const { x, z, faceAngle } = transformHalfCircle(
      slotsFromMiddle * angleDistribution + START_ANGLE_OFFSET,
      radius,
    );
    const scale = FOCAL_LENGTH / (FOCAL_LENGTH - z);
    return {
      opacity: isCursor ? getCursorOpacity(slotsFromMiddle) : Math.max(0, 1 + z / (radius * 0.74)),
      transform: [
        { translateX: centerOffset + offset },
        { perspective: FOCAL_LENGTH },
        { translateX: x * scale },
        { scale },
        { rotateY: `${faceAngle}rad` },
      ],
    };
  });
