/*
 * Lays the advisers out as a deck of cards that can be swiped. The caller owns the scroll value,
 * which goes to the deck in pixels and to the items as a position counted in cards. The opening
 * value goes to both the item and the card inside it, so that veil and contents move in step. The
 * texts come from the module's content descriptor.
 */
import type { Ref } from 'react';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import type { Advisor } from '~/api/types/messages';
import { CardDeck, type CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { DashboardModuleType } from '~/ui/scenes/home/modules/DashboardModule';
import { useModuleDescriptor } from '~/ui/scenes/home/modules/frame/useModuleDescriptor';
import { AdvisorCard } from './AdvisorCard';
import type { AdvisorModuleDescriptor } from './AdvisorModuleDescriptor';
import { AdvisorScrollItem } from './AdvisorScrollItem';

type Props = {
  ref?: Ref<CardDeckHandle>;
  advisors: readonly Advisor[];
  viewerWidth: number;
  scrollValue: SharedValue<number>;
  onScrollToIndex?: (index: number) => void;
  /**
   * Also leaves out the actions on each card.
   */
  disabled?: boolean;
  /**
   * Of an open card, even while the deck is shown closed.
   */
  height: number;
  /** From 0 to 1 while the card around the deck grows. */
  openAnimatedValue: SharedValue<number>;
  /** Of the surface behind the deck. */
  backgroundColor: string;
};

export const AdvisorCarousel = ({
  ref,
  advisors,
  viewerWidth,
  scrollValue,
  onScrollToIndex,
  disabled = false,
  height,
  openAnimatedValue,
  backgroundColor,
}: Props) => {
  // With a width of 390, a scroll of 585 gives 1.5, halfway between the second and third cards.
  // The width must not be zero.
  const position = useDerivedValue(() => scrollValue.get() / viewerWidth);
  const { phone, messageAction, phoneCallAction, accessibilityLabelAvatarAltText } =
    useModuleDescriptor<AdvisorModuleDescriptor>(DashboardModuleType.ADVISOR);
  return (
    <CardDeck ref={ref} {...{ viewerWidth, scrollValue, onScrollToIndex, disabled }}>
      {advisors.map((advisor, index) => (
        <AdvisorScrollItem
          // biome-ignore lint/suspicious/noArrayIndexKey: one adviser can serve several agreements
          key={index}
          index={index}
          width={viewerWidth}
          scrollValue={position}
          openheight={height}
          openAnimatedValue={openAnimatedValue}
          backgroundColor={backgroundColor}
        >
          <AdvisorCard
            advisor={advisor}
            height={height}
            animatedValue={openAnimatedValue}
            phoneLabel={phone}
            hasActions={!disabled}
            {...{ messageAction, phoneCallAction, accessibilityLabelAvatarAltText }}
          />
        </AdvisorScrollItem>
      ))}
    </CardDeck>
  );
};
