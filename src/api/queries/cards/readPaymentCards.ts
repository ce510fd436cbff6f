import type { ListPaymentCardsResponse, PaymentCard } from '~/api/types/cards';

/** The cards of an answer, whatever it left out. */
export const readPaymentCards = ({ cards }: ListPaymentCardsResponse): readonly PaymentCard[] =>
  (cards ?? []).map((card) => ({
    ...card,
    maskedCardNumber: card.maskedCardNumber ?? '',
    enrollments: card.enrollments ?? [],
    inAppWallets: card.inAppWallets ?? [],
    tokens: card.tokens ?? [],
    cardPermissions: card.cardPermissions ?? { blockAllowed: false },
  }));
