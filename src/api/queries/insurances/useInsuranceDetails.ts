import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InsuranceDetails, InsuranceDetailsPayload } from '~/api/types/insurances';
import { assertIsDefined } from '~/base/errors/errors';

export const insuranceDetailsQueryCategory = 'insuranceDetails';

export const getInsuranceDetailsQueryKey = (payload?: InsuranceDetailsPayload): QueryKey => [
  insuranceDetailsQueryCategory,
  payload,
];

export const getInsuranceDetailsQueryOptions = (
  api: VyxApi,
  payload?: InsuranceDetailsPayload,
) => ({
  queryKey: getInsuranceDetailsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.insuranceDetails(payload);
  },
  enabled: Boolean(payload),
});

export const useInsuranceDetails = (
  payload?: InsuranceDetailsPayload,
  options?: QueryAccessorOptions<InsuranceDetails>,
) => useQuery({ ...getInsuranceDetailsQueryOptions(useApi(), payload), ...options });
