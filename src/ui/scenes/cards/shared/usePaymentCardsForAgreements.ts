import { useSelector } from 'react-redux';
import { usePaymentCards } from '~/api/queries/cards/usePaymentCards';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { sortPaymentCards } from './sortPaymentCards';

/** The cards of whom the customer acts for, the own ones first. */
export const usePaymentCardsForAgreements = (options?: Parameters<typeof usePaymentCards>[1]) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data = [], isFetching, isLoading, error } = usePaymentCards({ agreements }, options);
  return { paymentCards: sortPaymentCards(agreements, data), isFetching, isLoading, error };
};
