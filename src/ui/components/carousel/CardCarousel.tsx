import type { ReactNode, Ref } from 'react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { CardDeck, type CardDeckHandle } from './CardDeck';

type ScaleRange = readonly [number, number, number, number, number];

type ItemProps = {
  children: ReactNode;
  index: number;
  /** Of the carousel, counted in pages. */
  position: SharedValue<number>;
  width: number;
  height: number;
  itemOffsetX: number;
  scaleOutputRange: ScaleRange;
};

const ItemContainer = ({
  children,
  index,
  position,
  width,
  height,
  itemOffsetX,
  scaleOutputRange,
}: ItemProps) => {
  const place = useAnimatedStyle(() => {
    const distance = position.get() - index;
    return {
      transform: [
        {
          translateX: interpolate(
            distance,
            [-2, -1, 0, 1, 2],
            [-itemOffsetX, -itemOffsetX, 0, itemOffsetX, itemOffsetX],
          ),
        },
        { scale: interpolate(distance, [-2, -1, 0, 1, 2], scaleOutputRange) },
      ],
    };
  });
  return (
    <Animated.View
      shouldRasterizeIOS
      renderToHardwareTextureAndroid
      style={[styles.item, { width, height }, place]}
    >
      {children}
    </Animated.View>
  );
};

type Props<Item> = {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Of a page: the carousel must be as wide. */
  viewerWidth: number;
  viewerHeight: number;
  /** Receives the horizontal offset. */
  scrollValue: SharedValue<number>;
  /** Called when a scroll has come to rest. */
  onScrollToIndex?: (index: number) => void;
  disabled?: boolean;
  componentRef?: Ref<CardDeckHandle>;
  /** How far the neighbours of the item in the middle are pulled towards it. */
  itemOffsetX?: number;
  scaleOutputRange?: ScaleRange;
};

const defaultScales: ScaleRange = [0.8, 0.9, 1, 0.9, 0.8];

/** One item in the middle at full size, and the edges of its smaller neighbours on both sides. */
export const CardCarousel = <Item,>({
  data,
  renderItem,
  viewerWidth,
  viewerHeight,
  scrollValue,
  onScrollToIndex,
  disabled,
  componentRef,
  itemOffsetX = 54,
  scaleOutputRange = defaultScales,
}: Props<Item>) => {
  const position = useDerivedValue(() => scrollValue.get() / viewerWidth);
  useEffect(() => () => scrollValue.set(0), [scrollValue]);
  return (
    <CardDeck
      ref={componentRef}
      paddingVertical={0}
      {...{ viewerWidth, scrollValue, onScrollToIndex, disabled }}
    >
      {data.map((item, index) => (
        <ItemContainer
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its position, and items may be equal
          key={index}
          width={viewerWidth}
          height={viewerHeight}
          {...{ index, position, itemOffsetX, scaleOutputRange }}
        >
          {renderItem(item, index)}
        </ItemContainer>
      ))}
    </CardDeck>
  );
};

const styles = StyleSheet.create({ item: { alignItems: 'center' } });
