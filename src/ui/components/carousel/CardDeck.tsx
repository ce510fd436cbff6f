import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { haptics } from '~/platform/haptics/haptics';
import { getPageIndex } from './getPageIndex';
import { useScrollRest } from './useScrollRest';

export type CardDeckHandle = { scrollToIndex: (index: number, animated?: boolean) => void };

type Props = {
  ref?: Ref<CardDeckHandle>;
  /** One for each page, as wide as the deck. */
  children: readonly ReactElement[];
  viewerWidth: number;
  /** Receives the horizontal offset. */
  scrollValue: SharedValue<number>;
  /** Called when a scroll has come to rest. */
  onScrollToIndex?: (index: number) => void;
  /** Fingers go through the deck; its handle still moves it. */
  disabled?: boolean;
  /** Room for shadows above and below the cards. */
  paddingVertical?: number;
};

const isWeb = Platform.OS === 'web';

/** In browsers `pagingEnabled` would wrap every page once more, and later cards would lie in front. */
const snapping = {
  deck: { scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { scrollSnapAlign: 'start' } as ViewStyle,
};

/** Scrolls sideways from card to card. The cards place themselves by `getDeckItemPlace`. */
export const CardDeck = ({
  ref,
  children,
  viewerWidth,
  scrollValue,
  onScrollToIndex,
  disabled = false,
  paddingVertical = 10,
}: Props) => {
  const scrollView = useRef<Animated.ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index, animated = true) =>
      scrollView.current?.scrollTo({ x: viewerWidth * index, animated }),
  }));
  const followOffset = useAnimatedScrollHandler((event) => {
    scrollValue.set(event.contentOffset.x);
  });
  const restHandlers = useScrollRest(scrollValue, (offset) =>
    onScrollToIndex?.(getPageIndex(offset, viewerWidth, children.length)),
  );
  return (
    <Animated.ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled={!isWeb}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEnabled={!disabled}
      pointerEvents={disabled ? 'none' : 'auto'}
      scrollEventThrottle={16}
      onScrollBeginDrag={() => haptics.trigger('impactLight')}
      {...restHandlers}
      onScroll={followOffset}
      style={[styles.deck, isWeb && snapping.deck]}
      contentContainerStyle={{ paddingVertical }}
    >
      {children.map((page, index) => (
        // Earlier cards lie in front.
        <View key={page.key} style={[{ zIndex: -index }, isWeb && snapping.page]}>
          {page}
        </View>
      ))}
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({
  deck: { flexGrow: 0 },
});
