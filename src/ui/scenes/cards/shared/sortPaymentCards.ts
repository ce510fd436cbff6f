import type { PaymentCard } from '~/api/types/cards';
import { sortBySelfServiceAgreement } from '~/base/helpers/lists';

type Sorted = Pick<PaymentCard, 'agreementCombinedKey' | 'userIsCardOwner'>;

export const sortPaymentCards = <Card extends Sorted>(
  agreements: readonly string[],
  cards: readonly Card[],
): readonly Card[] =>
  sortBySelfServiceAgreement(agreements, cards, (card) => card.agreementCombinedKey).sort(
    (first, second) => Number(!first.userIsCardOwner) - Number(!second.userIsCardOwner),
  );
