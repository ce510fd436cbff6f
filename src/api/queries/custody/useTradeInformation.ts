import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TradeInformation, TradeInformationPayload } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

export const tradeInformationQueryCategory = 'tradeInformation';

export const getGetTradeInformationQueryKey = (payload?: TradeInformationPayload): QueryKey => [
  tradeInformationQueryCategory,
  payload,
];

export const getTradeInformationQueryOptions = (
  api: VyxApi,
  payload?: TradeInformationPayload,
) => ({
  queryKey: getGetTradeInformationQueryKey(payload),
  queryFn: () => api.getTradeInformation(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** From which custody accounts a security can be traded. */
export const useTradeInformation = <Data = readonly TradeInformation[]>(
  payload?: TradeInformationPayload,
  options?: QueryAccessorOptions<readonly TradeInformation[], Data>,
) => useQuery({ ...getTradeInformationQueryOptions(useApi(), payload), ...options });
