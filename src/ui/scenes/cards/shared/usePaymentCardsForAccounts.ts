import { usePaymentCards } from '~/api/queries/cards/usePaymentCards';

/** The cards that draw on some accounts, named by their combined keys. */
export const usePaymentCardsForAccounts = (accounts?: readonly string[]) =>
  usePaymentCards(accounts && { accounts });
