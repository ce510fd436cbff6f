import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { isIos } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { STARTUP_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { useArrival } from '~/platform/inert/useInert';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { CarouselPaginator } from '~/ui/components/carousel/CarouselPaginator';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { setThemedStatusBarStyle } from '~/ui/components/scene/statusBar';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FirstVisitSagaActions } from '~/ui/scenes/first-visit/shared/FirstVisitSagaActions';
import { onboardingSelector } from '~/ui/scenes/first-visit/shared/onboardingReducer';
import { OnboardingButton } from './OnboardingButton';
import { type CarouselHandle, OnboardingCarousel } from './OnboardingCarousel';
import {
  ONBOARDING_FOOTER_HEIGHT,
  ONBOARDING_TOP_HEIGHT,
  useOnboardingLayoutProps,
} from './onboardingLayout';

const { skip } = obtainFunctionalTestElements(SceneType.ONBAORDING);

/** Introduces the app in slides that the customer has not seen yet. */
export const OnboardingScene = () => {
  const dispatch = useDispatch();
  const { labels } = useLabelProvider<'skipButtonText'>(SceneType.ONBAORDING);
  const { startGlobalActivity } = useGlobalActivity();
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  // The store forgets them while this scene is still seen beneath the overlay.
  const [slides] = useState(useSelector(onboardingSelector.slides));
  const [currentIndex, setCurrentIndex] = useState(0);
  const [isCompleted, setIsCompleted] = useState(slides.length === 1);
  const [completion] = useState(() => new Animated.Value(0));
  const scrollValue = useSharedValue(0);
  const carousel = useRef<CarouselHandle>(null);
  const carouselHeight = useOnboardingLayoutProps();
  const lastIndex = slides.length - 1;

  useEffect(() => setThemedStatusBarStyle(colorScheme.mutedColors.mute1.fg.theme), []);

  useEffect(() => {
    Animated.timing(completion, {
      toValue: isCompleted ? 1 : 0,
      duration: 200,
      useNativeDriver: false,
    }).start();
  }, [completion, isCompleted]);

  const showSlide = (index: number) => {
    if (index === lastIndex) {
      setIsCompleted(true);
    } else {
      setCurrentIndex(index);
    }
  };

  const showNextSlide = () => {
    const next = Math.min(currentIndex + 1, lastIndex);
    carousel.current?.scrollToIndex(next);
    // Only there does a scroll that the app has started report its end.
    if (!isIos()) {
      showSlide(next);
    }
  };

  const completeOnboarding = async () => {
    await startGlobalActivity(STARTUP_ACTIVITY_ID);
    dispatch(FirstVisitSagaActions.completeOnboarding());
  };

  return (
    <SafeAreaView
      ref={useArrival(false)}
      edges={['top']}
      style={[styles.scene, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
      testID={SceneType.ONBAORDING}
    >
      <View style={styles.top}>
        <ButtonShy title={labels.skipButtonText} testID={skip} onPress={completeOnboarding} />
      </View>
      <View style={{ height: carouselHeight }}>
        <OnboardingCarousel
          componentRef={carousel}
          data={slides}
          viewerWidth={displayWidth}
          viewerHeight={carouselHeight}
          scrollValue={scrollValue}
          onScrollToIndex={showSlide}
          isScreenReaderEnabled={isScreenReaderEnabled}
        />
      </View>
      <View style={styles.footer}>
        <OnboardingButton
          completeOnboarding={completeOnboarding}
          animatedValue={completion}
          onboardingCompleted={isCompleted}
          nextItemHandler={isScreenReaderEnabled ? completeOnboarding : showNextSlide}
        />
        {slides.length > 1 && !isScreenReaderEnabled && (
          <CarouselPaginator
            totalItems={slides.length}
            scrollValue={scrollValue}
            viewerWidth={displayWidth}
          />
        )}
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  scene: { flex: 1 },
  top: { height: ONBOARDING_TOP_HEIGHT, alignItems: 'flex-end', justifyContent: 'center' },
  footer: { height: ONBOARDING_FOOTER_HEIGHT },
});
