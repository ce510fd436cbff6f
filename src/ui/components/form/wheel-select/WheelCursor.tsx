import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { useWheelTranformStyle, type WheelPlace } from './useWheelTranformStyle';

type CursorProps = WheelPlace & {
  label: string;
  index: number;
  itemHeight: number;
  color: string;
};

/** An option's label as it reads in the middle. */
export const WheelCursor = ({ label, index, itemHeight, color, ...place }: CursorProps) => {
  const { itemWidth } = place;
  const transform = useWheelTranformStyle({
    ...place,
    itemPosition: index * itemWidth,
    isCursor: true,
  });
  return (
    <Animated.View style={[styles.label, { width: itemWidth, height: itemHeight }, transform]}>
      <TextPlain text={label} fontSize={14} fontWeight="black" color={color} numberOfLines={1} />
    </Animated.View>
  );
};

type ContainerProps = {
  children: ReactNode;
  width: number;
  cursorWidth: number;
  itemHeight: number;
  scrollValue: SharedValue<number>;
  paddingHorizontal: number;
  colorPair: ColorPair;
};

/** The pill in the middle, which covers the plain label, and the bold labels over it. */
export const WheelCursorContainer = ({
  children,
  width,
  cursorWidth,
  itemHeight,
  scrollValue,
  paddingHorizontal,
  colorPair: { bg, fg },
}: ContainerProps) => {
  const stay = useAnimatedStyle(() => ({
    transform: [{ translateX: scrollValue.get() + (width - cursorWidth) / 2 }],
  }));
  return (
    <>
      <Animated.View style={[styles.pillLayer, { height: itemHeight }, stay]}>
        <View
          style={[
            styles.pill,
            { width: cursorWidth, borderColor: fg.shade5, backgroundColor: bg.color },
          ]}
        />
      </Animated.View>
      <View aria-hidden style={[styles.labels, { paddingHorizontal }]}>
        {children}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  pillLayer: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1000,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pill: { height: 42, borderRadius: 21, borderWidth: 1 },
  labels: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2000,
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  label: { alignItems: 'center', justifyContent: 'center' },
});
