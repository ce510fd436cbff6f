/*
 * Lays out the payment cards for both the module and the grown card: title, deck and, with
 * `sharedElement`, the account headers, strips and wallet button. `useSelectedCard` keeps the card
 * in front, while the parts around the deck get the same `scrollValue` as the deck itself. When
 * the deck reports an index, the card is selected here and the index passed on through
 * `moduleRef`, so the deck in the module can show the same card.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { LoadView } from '~/ui/components/loading/LoadView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentCardCarousel } from '~/ui/scenes/cards/shared/PaymentCardCarousel';
import { PaymentCardPlaceholder } from '~/ui/scenes/cards/shared/PaymentCardPlaceholder';
import { usePaymentCardStatusLabels } from '~/ui/scenes/cards/shared/paymentCardTexts';
import { usePaymentCardsForAgreements } from '~/ui/scenes/cards/shared/usePaymentCardsForAgreements';
import {
  DashboardModuleType,
  type ModuleSharedContentProps,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleStandardHeader } from '~/ui/scenes/home/modules/frame/ModuleStandardHeader';
import {
  getDeviceModuleSizeName,
  getModuleHeaderHeight,
} from '~/ui/scenes/home/modules/frame/moduleHeaderSizes';
import { useModuleDescriptor } from '~/ui/scenes/home/modules/frame/useModuleDescriptor';
import { AddToWalletArea, CardAccountHeaders, CardStrips, SinkingDeck } from './openCardParts';
import { useSelectedCard } from './useSelectedCard';

export const ModulePaymentCardSharedContent = ({
  semiHeight,
  fullheight,
  openValue,
  sharedElement,
  ref,
  moduleRef,
}: ModuleSharedContentProps) => {
  const { textHeader, noCardsLabel } = useModuleDescriptor<{
    textHeader: string;
    noCardsLabel: string;
  }>(DashboardModuleType.PAYMENT_CARD);
  const { labels } = useLabelProvider<'expiresLabel'>(SceneType.PAYMENT_CARD_DETAILS);
  const statusLabels = usePaymentCardStatusLabels();
  const { paymentCards, isFetching } = usePaymentCardsForAgreements();
  // Takes the place of a missing `openValue` and stays at 0, so the parts below get a shared value
  // either way. It is created even when `openValue` is given, because hooks must run on each
  // render.
  const closedValue = useSharedValue(0);
  const scrollValue = useSharedValue(0);
  const deck = useRef<CardDeckHandle>(null);
  const { selectedCard, selectCard } = useSelectedCard(paymentCards, isFetching, deck);
  // Lets another instance bring this deck to a card. The index is selected as well as scrolled to,
  // because `useSelectedCard` scrolls to its selected card once loading ends; without that, a
  // reload would bring the former card back. There is no dependency list, so the handle is renewed
  // on each render and uses the current `paymentCards`.
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      selectCard(index);
      deck.current?.scrollToIndex(index, false);
    },
  }));

  const { navigateRequest } = useAppNavigation();
  const openDetails = () => {
    // Undefined while the list is empty or once the selected card has gone from it; a press then
    // does nothing.
    if (selectedCard) {
      const { cardCombinedKey } = selectedCard;
      navigateRequest(MutedSceneProcedures.paymentCardDetailsScene({ cardCombinedKey }));
    }
  };
  // Passes the index from this deck to the one in the module. `ModulePaymentCard` gives its
  // content no `moduleRef`, so the chain ends there and the two decks can't send each other in
  // circles.
  const followDeck = (index: number) => {
    selectCard(index);
    moduleRef?.current?.scrollToIndex(index);
  };

  const open = openValue ?? closedValue;
  // Goes to headers, deck and strips alike, so that they share one sideways position.
  const strip = { paymentCards, viewerWidth: displayWidth, scrollValue };
  // Header and deck area add up to `semiHeight`: 280 is Medium, so the header takes 60 and the
  // deck area 220. The rest, up to `fullheight`, is left to the wallet button.
  const headerHeight = getModuleHeaderHeight(getDeviceModuleSizeName(semiHeight));
  return (
    <View style={{ height: fullheight }}>
      <ModuleStandardHeader semiHeight={semiHeight} title={textHeader} openValue={openValue} />
      <View style={{ height: semiHeight - headerHeight }}>
        <LoadView loading={isFetching} keepChildStaged>
          {paymentCards.length > 0 ? (
            <>
              {sharedElement && <CardAccountHeaders {...strip} openValue={open} />}
              <SinkingDeck openValue={open}>
                <PaymentCardCarousel
                  {...strip}
                  ref={deck}
                  statusLabels={statusLabels}
                  expiresLabel={labels.expiresLabel}
                  backgroundColor={colorScheme.mutedColors.mute2.bg.color}
                  onScrollToIndex={followDeck}
                  onCardPress={sharedElement ? openDetails : undefined}
                  disabled={!sharedElement}
                />
              </SinkingDeck>
              {sharedElement && (
                <CardStrips
                  {...strip}
                  statusLabels={statusLabels}
                  openValue={open}
                  isLow={semiHeight <= 300}
                />
              )}
            </>
          ) : (
            <View style={styles.placeholder}>
              <PaymentCardPlaceholder text={noCardsLabel} />
            </View>
          )}
        </LoadView>
      </View>
      {sharedElement && selectedCard && (
        <AddToWalletArea paymentCard={selectedCard} openValue={open} isShown={!isFetching} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
