import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { isWalletInformed } from '~/api/auth/tokenStore';
import { usePaymentCards } from '~/api/queries/cards/usePaymentCards';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { sortPaymentCards } from './sortPaymentCards';
import { useSaveCardsToAppleAppGroup } from './useSaveCardsToAppleAppGroup';
import { useApplePayAvailable } from './walletAvailability';

/** The cards of whom the customer acts for, the own ones first. */
export const usePaymentCardsForAgreements = (options?: Parameters<typeof usePaymentCards>[1]) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const query = usePaymentCards({ agreements }, options);
  const { data = [], dataUpdatedAt, isFetching, isLoading, error } = query;
  const hasApplePay = useApplePayAvailable();
  const saveCards = useSaveCardsToAppleAppGroup();

  const informWallet = useEffectEvent(() => {
    if (hasApplePay && isWalletInformed()) {
      void saveCards(data);
    }
  });
  useEffect(() => {
    if (dataUpdatedAt > 0) {
      informWallet();
    }
  }, [dataUpdatedAt]);

  return { paymentCards: sortPaymentCards(agreements, data), isFetching, isLoading, error };
};
