import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { sleep } from '~/base/helpers/sleep';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { LoadViewSlide } from '~/ui/components/loading/LoadViewSlide';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { PullRefreshContainer } from '~/ui/components/scroll/PullRefreshContainer';
import { usePullToRefreshProps } from '~/ui/components/scroll/usePullToRefreshProps';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';
import { CapsuleSample, LoadViewSample, PendingSuccessSample } from './loader/LoaderSamples';

const { SECONDARY_SPINNER } = SpinnerAnimations;

export const UICatalogLoader = () => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  const onRefreshHandler = async () => {
    setIsRefreshing(true);
    await sleep(4000);
    setIsRefreshing(false);
  };
  const controls = (
    <UICatalogSection.Controls>
      <ButtonShy
        title={isLoading ? 'Hide loader' : 'Show Loader'}
        onPress={() => setIsLoading(!isLoading)}
      />
    </UICatalogSection.Controls>
  );
  return (
    <SceneBackground navHeaderTop>
      <PullRefreshContainer
        scrollValue={scrollValue}
        refreshing={isRefreshing}
        spinnerThemeType="dark"
        style={styles.fill}
      >
        <Animated.ScrollView
          onScroll={onScrollAnimated}
          scrollEventThrottle={16}
          {...usePullToRefreshProps(onRefreshHandler, isRefreshing)}
        >
          <TextPlain text="Pull to Refresh" fontSize={13} uppercase style={styles.hint} />
          <UICatalogSection text="LoadViewExpand">
            <LoadViewSlide loading={isLoading}>
              <View style={styles.content}>
                <TextPlain text="content" />
              </View>
            </LoadViewSlide>
            {controls}
          </UICatalogSection>
          <UICatalogSection text="LoadingCapsule">
            <CapsuleSample title="Capsule Small" />
            <CapsuleSample title="Capsule Medium" size="medium" />
          </UICatalogSection>
          <UICatalogSection text="LoaderSpinner">
            <View style={styles.band}>
              <LoaderSpinner loading={isLoading} />
              <LoaderSpinner loading={isLoading} spinnerType={SECONDARY_SPINNER} />
              <LoaderSpinner
                loading={isLoading}
                spinnerType={SECONDARY_SPINNER}
                colorTheme="light"
              />
            </View>
            {controls}
          </UICatalogSection>
          <UICatalogSection text="PendingSuccessSpinner">
            <PendingSuccessSample />
          </UICatalogSection>
          <UICatalogSection text="LoadView">
            <LoadViewSample />
          </UICatalogSection>
        </Animated.ScrollView>
      </PullRefreshContainer>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hint: { textAlign: 'center', padding: 10 },
  content: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'lightgrey',
  },
  band: { minHeight: 150, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
