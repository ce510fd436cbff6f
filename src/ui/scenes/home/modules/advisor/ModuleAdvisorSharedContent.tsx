/*
 * Draws the advisers module for both the closed dashboard card and the opened view. It fetches the
 * advisers, sizes the deck from the heights it is given, and shows either the deck, an error or a
 * text saying there is none, with a spinner while fetching. The caller decides the state: without
 * an opening value the content stays closed, and without the shared element flag the deck is
 * disabled. Scrolling in one copy is reported through one ref and received through the other.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import {
  DashboardModuleType,
  type ModuleSharedContentProps,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleStandardHeader } from '~/ui/scenes/home/modules/frame/ModuleStandardHeader';
import {
  DeviceModuleSize,
  getDeviceModuleSizeName,
  getModuleHeaderHeight,
} from '~/ui/scenes/home/modules/frame/moduleHeaderSizes';
import { useModuleDescriptor } from '~/ui/scenes/home/modules/frame/useModuleDescriptor';
import { AdvisorCarousel } from './AdvisorCarousel';
import type { AdvisorModuleDescriptor } from './AdvisorModuleDescriptor';
import { useSelectedAdvisors } from './useSelectedAdvisors';

export const ModuleAdvisorSharedContent = ({
  semiHeight,
  fullheight,
  openValue,
  sharedElement,
  ref,
  moduleRef,
}: ModuleSharedContentProps) => {
  const { textHeader, noAdvisorPlaceholder } = useModuleDescriptor<AdvisorModuleDescriptor>(
    DashboardModuleType.ADVISOR,
  );
  // The error is null as long as there is data, so a failed refresh does not by itself bring up
  // the error placeholder.
  const { advisors, isFetching, error } = useSelectedAdvisors();
  // Stays at 0 and stands in when no opening value is given. It is created in either case, since
  // hooks must run in the same order on each render.
  const closedValue = useSharedValue(0);
  const scrollValue = useSharedValue(0);
  const deck = useRef<CardDeckHandle>(null);
  // What others call to bring this deck to a card. The deck is looked up at the time of the call,
  // and nothing happens while there is none, as with an empty list.
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => deck.current?.scrollToIndex(index, false),
  }));

  const size = getDeviceModuleSizeName(semiHeight);
  const headerHeight = getModuleHeaderHeight(size);
  // Share of the space below the header. With a full height of 703 and a header of 60, a large
  // module gets 643 * 0.7 = 450.1, rounded to 450.
  const deckPart = size === DeviceModuleSize.LARGE ? 0.7 : 0.8;
  // Whole, or a gap opens between the pictures of a card's shadow.
  const deckHeight = Math.round((fullheight - headerHeight) * deckPart);
  // The root takes the full height, but placeholder and spinner are centred in the closed height
  // below the header, the part a closed card shows.
  return (
    <View style={{ height: fullheight }}>
      <ModuleStandardHeader semiHeight={semiHeight} title={textHeader} openValue={openValue} />
      <TransitionFade show={!isFetching}>
        {advisors.length > 0 ? (
          <AdvisorCarousel
            ref={deck}
            advisors={advisors}
            viewerWidth={displayWidth}
            scrollValue={scrollValue}
            onScrollToIndex={(index) => moduleRef?.current?.scrollToIndex(index)}
            disabled={!sharedElement}
            height={deckHeight}
            openAnimatedValue={openValue ?? closedValue}
            backgroundColor={colorScheme.mutedColors.mute2.bg.color}
          />
        ) : (
          <View style={[styles.placeholder, { height: semiHeight - headerHeight }]}>
            {error ? (
              <FailedListPlaceholder error={error} />
            ) : (
              <TextPlain text={noAdvisorPlaceholder} fontSize={13} style={styles.placeholderText} />
            )}
          </View>
        )}
      </TransitionFade>
      <View style={[styles.spinner, { top: headerHeight, height: semiHeight - headerHeight }]}>
        <LoaderSpinner loading={isFetching} />
      </View>
    </View>
  );
};

/**
 * The spinner's box covers the deck, so it must let touches through. The percentage of padding
 * counts from the parent's width: 16% of 400 is 64.
 */
const styles = StyleSheet.create({
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 40,
    paddingBottom: '16%',
  },
  placeholderText: { textAlign: 'center' },
  spinner: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
