import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getCursorOpacity } from './wheelGeometry';

type Props = {
  children: ReactNode;
  index: number;
  itemWidth: number;
  scrollValue: SharedValue<number>;
  footerOffsetY: number;
};

/** Slides with the wheel, and is seen while its option is in the middle, whose name says as much. */
export const WheelFooterItemContainer = ({
  children,
  index,
  itemWidth,
  scrollValue,
  footerOffsetY,
}: Props) => {
  const slide = useAnimatedStyle(() => {
    const distance = itemWidth * index - scrollValue.get();
    return {
      opacity: getCursorOpacity(distance / itemWidth),
      transform: [{ translateX: distance }, { translateY: footerOffsetY }],
    };
  });
  return (
    <Animated.View aria-hidden style={[styles.item, slide]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  item: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
