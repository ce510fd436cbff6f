import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getCursorOpacity, getSlotPlace, type WheelShape } from './wheelGeometry';

export type WheelPlace = {
  itemWidth: number;
  shape: WheelShape;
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
  shape,
  scrollValue,
  offset = 0,
  isCursor = false,
}: Options) =>
  useAnimatedStyle(() => {
    const centerOffset = scrollValue.get() - itemPosition;
    const slotsFromMiddle = centerOffset / itemWidth;
    const { x, scale, faceAngle, opacity } = getSlotPlace(slotsFromMiddle, shape);
    return {
      opacity: isCursor ? getCursorOpacity(slotsFromMiddle) : opacity,
      transform: [
        { translateX: centerOffset + offset },
        { perspective: shape.focalLength },
        { translateX: x },
        { scale },
        { rotateY: `${faceAngle}rad` },
      ],
    };
  });
