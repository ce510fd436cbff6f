import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { custodyAccountStub } from '~/mocks/stubs/custody/custodyAccounts';
import { CardCarousel } from '~/ui/components/carousel/CardCarousel';
import type { CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { CarouselPaginator } from '~/ui/components/carousel/CarouselPaginator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { CustodyAccountInvestBox } from '~/ui/scenes/investment/overview/boxes/CustodyAccountInvestBox';
import { useInvestBoxLayout } from '~/ui/scenes/investment/overview/boxes/useInvestBoxLayout';
import { SceneTexts } from '~/ui-catalog/kit/SceneTexts';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';

const custodyAccounts = Array.from({ length: 9 }, () => custodyAccountStub());

export const UICatalogInvestBox = () => {
  const { width } = useSafeAreaFrame();
  const { carouselHeight } = useInvestBoxLayout();
  const carousel = useRef<CardDeckHandle>(null);
  const scrollValue = useSharedValue(0);
  return (
    <SceneTexts of={SceneType.INVESTMENT_OVERVIEW}>
      <SceneBackground navHeaderTop>
        <ScrollView contentContainerStyle={styles.content}>
          <CardCarousel
            data={custodyAccounts}
            renderItem={(custodyAccount) => (
              <CustodyAccountInvestBox
                custodyAccount={custodyAccount}
                onPress={doNothing}
                isLoading={false}
              />
            )}
            viewerWidth={width}
            viewerHeight={carouselHeight}
            scrollValue={scrollValue}
            componentRef={carousel}
          />
          <CarouselPaginator
            totalItems={custodyAccounts.length}
            scrollValue={scrollValue}
            viewerWidth={width}
            onPress={(index) => carousel.current?.scrollToIndex(index)}
          />
        </ScrollView>
      </SceneBackground>
    </SceneTexts>
  );
};

const styles = StyleSheet.create({ content: { paddingTop: 20 } });
