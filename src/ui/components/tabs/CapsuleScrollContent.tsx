import { Children, type ReactNode, type RefObject, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { getPageIndex } from '~/ui/components/carousel/getPageIndex';
import { useScrollRest } from '~/ui/components/carousel/useScrollRest';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import type { CapsuleContentHandle } from './useCapsuleScrollProps';

type Props = {
  /** The pages, each a `TabScrollScreen`. */
  children: ReactNode;
  scrollValue: SharedValue<number>;
  scrollLockedValue: SharedValue<number>;
  scrollSpringValue: SharedValue<number>;
  contentScrollRef: RefObject<CapsuleContentHandle | null>;
  onChangeIndex: (index: number) => void;
  /** The only page that can be reached. */
  activeIndex: number;
  initialIndex?: number;
  /** Of a page. */
  width: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
};

const isWeb = Platform.OS === 'web';
/** Only there does a scroll that the app began report its end. */
const reportsOwnScrolls = Platform.OS === 'ios';

const catchUp = { duration: 200 };

type PageProps = { isShown: boolean; width: number; children: ReactNode };

/** Beside the open page, the others are out of sight only. */
const Page = ({ isShown, width, children }: PageProps) => (
  <View {...useHiddenLayer(!isShown)} style={[{ width }, isWeb && styles.browserPage]}>
    {children}
  </View>
);

/** The pages under a strip of capsule tabs. */
export const CapsuleScrollContent = ({
  children,
  scrollValue,
  scrollLockedValue,
  scrollSpringValue,
  contentScrollRef,
  onChangeIndex,
  activeIndex,
  initialIndex = 0,
  width,
  height,
  style,
  scrollEnabled = true,
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const pager = useAnimatedRef<Animated.ScrollView>();
  const isSettling = useSharedValue(false);
  const placed = useRef({ index: initialIndex, width: 0 });
  const pages = Children.toArray(children);

  const rest = (offset: number, index: number) => {
    placed.current.index = index;
    scrollLockedValue.set(offset);
    scrollSpringValue.set(0);
    isSettling.set(false);
    onChangeIndex(index);
  };
  const scrollRestProps = useScrollRest(scrollValue, (offset) =>
    rest(offset, getPageIndex(offset, width, pages.length)),
  );
  const followPages = useAnimatedScrollHandler({
    onScroll: (event) => {
      scrollValue.set(event.contentOffset.x);
      // Browsers don't say when the finger is lifted.
      if (isWeb && scrollSpringValue.get() === 0) {
        scrollSpringValue.set(withTiming(1, catchUp));
      }
    },
    onEndDrag: () => {
      scrollSpringValue.set(withTiming(1, catchUp));
    },
    onMomentumBegin: () => {
      isSettling.set(true);
    },
  });

  useImperativeHandle(contentScrollRef, () => ({
    scrollToIndex: (index) => {
      scrollSpringValue.set(1);
      pager.current?.scrollTo({ x: width * index, animated: true });
      if (!reportsOwnScrolls) {
        placed.current.index = index;
        onChangeIndex(index);
      }
    },
  }));

  /** A page keeps its place when the width changes, as it does with a browser's window. */
  const placePages = () => {
    if (placed.current.width === width) {
      return;
    }
    placed.current.width = width;
    const { index } = placed.current;
    pager.current?.scrollTo({ x: width * index, animated: false });
    rest(width * index, index);
  };

  const shield = useAnimatedStyle(() => ({
    transform: [{ translateX: isSettling.get() ? 0 : width }],
  }));
  return (
    <View onLayout={placePages} style={[styles.container, { width, height }, style]}>
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        disableIntervalMomentum
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEnabled={scrollEnabled && !isScreenReaderEnabled}
        scrollEventThrottle={16}
        onScroll={followPages}
        {...scrollRestProps}
      >
        {pages.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its position
          <Page key={index} isShown={index === activeIndex} width={width}>
            {page}
          </Page>
        ))}
      </Animated.ScrollView>
      {/* Takes the touches while the pages settle. */}
      <Animated.View style={[StyleSheet.absoluteFill, shield]} />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  // There, each page lies in one more box, and a list in it would grow to its full length.
  browserPage: { flex: 1 },
});
