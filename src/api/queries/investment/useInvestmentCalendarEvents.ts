import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  InvestmentCalendarResponse,
  ListInvestmentCalendarEventsPayload,
} from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const investmentCalendarEventsQueryCategory = 'investmentCalendarEvents';

export const getInvestmentCalendarEventsQueryKey = (
  payload?: ListInvestmentCalendarEventsPayload,
): QueryKey => [investmentCalendarEventsQueryCategory, payload];

/** What happens to companies in a period. */
export const useInvestmentCalendarEvents = <Data = InvestmentCalendarResponse>(
  payload?: ListInvestmentCalendarEventsPayload,
  options?: QueryAccessorOptions<InvestmentCalendarResponse, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getInvestmentCalendarEventsQueryKey(payload),
    queryFn: () =>
      api.listInvestmentCalendarEvents(
        assertExists(payload, 'Expected payload to exist in investmentCalendarEvents query'),
      ),
    enabled: Boolean(payload),
    ...options,
  });
};
