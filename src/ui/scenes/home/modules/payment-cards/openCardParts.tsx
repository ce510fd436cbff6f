/*
 * Animates the parts around the deck from one `openValue`, in animated styles that follow it
 * without a React render. The headers fade in on the spot that the deck leaves as it sinks, while
 * the strips and the wallet area slide down into place.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { PaymentCard } from '~/api/types/cards';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { PaymentCardAddToWalletButton } from '~/ui/scenes/cards/shared/PaymentCardAddToWalletButton';
import {
  PAYMENT_CARD_HEADER_HEIGHT,
  PaymentCardHeader,
} from '~/ui/scenes/cards/shared/PaymentCardHeader';
import { PaymentCardSlider } from '~/ui/scenes/cards/shared/PaymentCardSlider';
import { PaymentCardStatusCarousel } from '~/ui/scenes/cards/shared/PaymentCardStatusCarousel';
import { PaymentCardWalletCarousel } from '~/ui/scenes/cards/shared/PaymentCardWalletCarousel';

// What the grown card shows around the deck. `openValue` runs from 0 to 1 while it grows.

type Opening = { openValue: SharedValue<number> };
/**
 * Leaves out the labels, which the headers have no use for.
 */
type StripProps = Omit<ComponentProps<typeof PaymentCardStatusCarousel>, 'statusLabels'> & Opening;

/**
 * Stays faint for most of the way: 0.4 gives 0.1 and 0.8 gives 0.2, then 0.9 already gives 0.6.
 * The directive is needed because animated styles call this on the UI thread.
 */
const getLateOpacity = (openValue: number) => {
  'worklet';
  return interpolate(openValue, [0, 0.8, 1], [0, 0.2, 1]);
};

export const CardAccountHeaders = ({ openValue, ...stripProps }: StripProps) => {
  const visibility = useAnimatedStyle(() => ({ opacity: getLateOpacity(openValue.get()) }));
  return (
    <Animated.View style={[styles.headers, visibility]}>
      <PaymentCardSlider
        {...stripProps}
        height={PAYMENT_CARD_HEADER_HEIGHT}
        renderItem={(card) => <PaymentCardHeader paymentCard={card} />}
      />
    </Animated.View>
  );
};

/** Makes room for the headers. */
export const SinkingDeck = ({ openValue, children }: Opening & { children: ReactNode }) => {
  // A transform causes no new layout, so the strips below don't move along with the deck. Their
  // own `marginTop` reserves the height by which it sinks.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: PAYMENT_CARD_HEADER_HEIGHT * openValue.get() }],
  }));
  return <Animated.View style={place}>{children}</Animated.View>;
};

type CardStripsProps = ComponentProps<typeof PaymentCardStatusCarousel> &
  Opening & { isLow: boolean };

export const CardStrips = ({ openValue, isLow, statusLabels, ...strip }: CardStripsProps) => {
  // The strips start 20 above their place: at 0.5 they are still 10 above it, with an opacity of
  // 0.125.
  const place = useAnimatedStyle(() => ({
    opacity: getLateOpacity(openValue.get()),
    transform: [{ translateY: -20 * (1 - openValue.get()) }],
  }));
  return (
    <Animated.View
      style={[{ marginTop: PAYMENT_CARD_HEADER_HEIGHT + (isLow ? 10 : 0) }, styles.strips, place]}
    >
      <PaymentCardWalletCarousel {...strip} />
      <PaymentCardStatusCarousel {...strip} statusLabels={statusLabels} />
    </Animated.View>
  );
};

type AddToWalletAreaProps = Opening & { paymentCard: PaymentCard; isShown: boolean };

export const AddToWalletArea = ({ openValue, paymentCard, isShown }: AddToWalletAreaProps) => {
  // Here the opacity follows `openValue` directly, without the delay of the other parts: at 0.5 it
  // is 0.5, and the area is 15 above its place.
  const place = useAnimatedStyle(() => ({
    opacity: openValue.get(),
    transform: [{ translateY: -30 * (1 - openValue.get()) }],
  }));
  return (
    <Animated.View style={[styles.walletArea, place]}>
      <FadeGroup show={isShown}>
        <PaymentCardAddToWalletButton paymentCard={paymentCard} />
      </FadeGroup>
    </Animated.View>
  );
};

/**
 * The headers lie over the deck area and take no room in it. `pointerEvents: 'none'` keeps headers
 * and strips from catching touches, so these can reach the deck.
 */
const styles = StyleSheet.create({
  headers: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  strips: { pointerEvents: 'none' },
  walletArea: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
