import { type RefObject, useEffect, useState } from 'react';
import type { PaymentCard } from '~/api/types/cards';
import type { CardDeckHandle } from '~/ui/components/carousel/CardDeck';

/** The card in front of the deck, which stays there when the list is loaded or ordered anew. */
export const useSelectedCard = (
  paymentCards: readonly PaymentCard[],
  isFetching: boolean,
  deck: RefObject<CardDeckHandle | null>,
) => {
  const [selectedKey, setSelectedKey] = useState<string>();
  const selectedIndex = selectedKey
    ? paymentCards.findIndex(({ cardCombinedKey }) => cardCombinedKey === selectedKey)
    : 0;

  useEffect(() => {
    if (isFetching || selectedIndex < 0) {
      return;
    }
    // The deck is laid out after this.
    const timer = setTimeout(() => deck.current?.scrollToIndex(selectedIndex, false));
    return () => clearTimeout(timer);
  }, [deck, isFetching, selectedIndex]);

  return {
    selectedCard: paymentCards[selectedIndex],
    selectCard: (index: number) => {
      const card = paymentCards[index];
      if (card) {
        setSelectedKey(card.cardCombinedKey);
      }
    },
  };
};
