import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  ListAvoidOverdraftAgreementsPayload,
  ListAvoidOverdraftAgreementsResponse,
} from '~/api/types/accounts';
import { assertExists } from '~/base/assertExists';

export const listAvoidOverdraftAgreementsQueryCategory = 'listAvoidOverdraftAgreements';

export const getListAvoidOverdraftAgreementsQueryKey = (
  payload?: ListAvoidOverdraftAgreementsPayload,
): QueryKey => [listAvoidOverdraftAgreementsQueryCategory, payload];

export const getListAvoidOverdraftAgreementsQueryOptions = (
  api: VyxApi,
  payload?: ListAvoidOverdraftAgreementsPayload,
) => ({
  queryKey: getListAvoidOverdraftAgreementsQueryKey(payload),
  queryFn: async (): Promise<ListAvoidOverdraftAgreementsResponse> => {
    const answer = await api.listAvoidOverdraftAgreements(
      assertExists(payload, 'Expected payload'),
    );
    return {
      reverseSweeps: answer.reverseSweeps?.map(({ agreement, sweepAgreements }) => ({
        agreement,
        // Nobody can tell the others apart.
        sweepAgreements: sweepAgreements?.filter(({ protectedAccount }) => protectedAccount),
      })),
    };
  },
  enabled: payload !== undefined,
});

/** Which accounts are kept from being overdrawn, and from where. */
export const useListAvoidOverdraftAgreements = (
  payload?: ListAvoidOverdraftAgreementsPayload,
  options?: QueryAccessorOptions<ListAvoidOverdraftAgreementsResponse>,
) => useQuery({ ...getListAvoidOverdraftAgreementsQueryOptions(useApi(), payload), ...options });
