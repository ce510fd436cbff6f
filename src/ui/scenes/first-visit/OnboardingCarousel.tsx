import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useDerivedValue,
} from 'react-native-reanimated';
import { haptics } from '~/platform/haptics/haptics';
import { useSetScreenReaderFocusOnMount } from '~/ui/components/accessibility/screenReaderFocus';
import { getPageIndex } from '~/ui/components/carousel/getPageIndex';
import { useScrollRest } from '~/ui/components/carousel/useScrollRest';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { OnboardingSlide as Slide } from '~/ui/scenes/first-visit/shared/onboardingReducer';
import { OnboardingSlide } from './OnboardingSlide';
import { BodyContainer, HeaderContainer } from './SlideContainers';

export type CarouselHandle = { scrollToIndex: (index: number) => void };

type Props = {
  data: readonly Slide[];
  viewerWidth: number;
  viewerHeight: number;
  /** Receives the horizontal offset. */
  scrollValue: SharedValue<number>;
  /** Called when a scroll has come to rest. */
  onScrollToIndex?: (index: number) => void;
  disabled?: boolean;
  isScreenReaderEnabled: boolean;
  componentRef: Ref<CarouselHandle>;
};

const HEADER_HEIGHT = 90;

const SlideHeader = ({ text }: { text: string }) => (
  <TextPlain
    text={text}
    fontSize={18}
    fontWeight="bold"
    accessibilityRole="header"
    style={styles.headerText}
  />
);

/** For screen readers: the slides one below the other, without motion. */
const SpokenSlides = ({ data, viewerHeight }: Pick<Props, 'data' | 'viewerHeight'>) => {
  const firstHeader = useRef<ComponentRef<typeof View>>(null);
  useSetScreenReaderFocusOnMount(firstHeader);
  return (
    <ScrollView>
      {data.map((slide, index) => (
        <View key={slide.id}>
          <View ref={index === 0 ? firstHeader : undefined}>
            <SlideHeader text={slide.header} />
          </View>
          <OnboardingSlide item={slide} index={index} height={viewerHeight - HEADER_HEIGHT} />
        </View>
      ))}
    </ScrollView>
  );
};

export const OnboardingCarousel = ({
  data,
  viewerWidth,
  viewerHeight,
  scrollValue,
  onScrollToIndex,
  disabled = false,
  isScreenReaderEnabled,
  componentRef,
}: Props) => {
  const scrollView = useRef<Animated.ScrollView>(null);
  useImperativeHandle(componentRef, () => ({
    scrollToIndex: (index) => scrollView.current?.scrollTo({ x: viewerWidth * index }),
  }));
  const progress = useDerivedValue(() => scrollValue.get() / viewerWidth);
  const followOffset = useAnimatedScrollHandler((event) => {
    scrollValue.set(event.contentOffset.x);
  });
  const restHandlers = useScrollRest(scrollValue, (offset) =>
    onScrollToIndex?.(getPageIndex(offset, viewerWidth, data.length)),
  );

  if (isScreenReaderEnabled) {
    return <SpokenSlides data={data} viewerHeight={viewerHeight} />;
  }
  return (
    <Animated.ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEnabled={!disabled}
      scrollEventThrottle={16}
      onScrollBeginDrag={() => haptics.trigger('impactLight')}
      {...restHandlers}
      onScroll={followOffset}
    >
      {data.map((slide, index) => {
        const place = { width: viewerWidth, index, scrollValue: progress };
        const bodyHeight = viewerHeight - HEADER_HEIGHT;
        return (
          <View key={slide.id}>
            <HeaderContainer {...place} height={HEADER_HEIGHT}>
              <SlideHeader text={slide.header} />
            </HeaderContainer>
            <BodyContainer {...place} height={bodyHeight}>
              <OnboardingSlide item={slide} index={index} height={bodyHeight} />
            </BodyContainer>
          </View>
        );
      })}
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({
  headerText: { textAlign: 'center', lineHeight: 26, paddingHorizontal: 30 },
});
