import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { ListAccountsAllowedToOrderCardsPayload } from '~/api/types/cards';

export const accountsAllowedToOrderCardsQueryCategory = 'accountsAllowedToOrderCards';

export const getAccountsAllowedToOrderCardsQueryKey = (
  payload: ListAccountsAllowedToOrderCardsPayload,
): QueryKey => [accountsAllowedToOrderCardsQueryCategory, payload];

/** The accounts to which the customer can order a card. */
export const useAccountsAllowedToOrderCards = (payload: ListAccountsAllowedToOrderCardsPayload) => {
  const api = useApi();
  return useQuery({
    queryKey: getAccountsAllowedToOrderCardsQueryKey(payload),
    queryFn: () => api.listAccountsAllowedToOrderCards(payload),
  });
};

export const cardTypesForAccountQueryCategory = 'cardTypesForAccount';

type AccountPayload = { readonly accountCombinedKey: string };

/** The kinds of card that the bank offers for an account. */
export const getCardTypesForAccountQueryOptions = (api: VyxApi, payload: AccountPayload) => ({
  queryKey: [cardTypesForAccountQueryCategory, payload],
  queryFn: () => api.cardTypesForAccount(payload),
});
