import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CalculatedPaymentPlan, CalculatePaymentPlanPayload } from '~/api/types/loans';
import { assertIsDefined } from '~/base/errors/errors';

export const calculatePaymentPlanQueryCategory = 'calculatePaymentPlan';

export const getCalculatePaymentPlanQueryKey = (
  payload?: CalculatePaymentPlanPayload,
): QueryKey => [calculatePaymentPlanQueryCategory, payload];

export const getCalculatePaymentPlanQueryOptions = (
  api: VyxApi,
  payload?: CalculatePaymentPlanPayload,
) => ({
  queryKey: getCalculatePaymentPlanQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.calculatePaymentPlan(payload);
  },
  enabled: Boolean(payload),
});

export const useCalculatePaymentPlan = (
  payload?: CalculatePaymentPlanPayload,
  options?: QueryAccessorOptions<CalculatedPaymentPlan>,
) => useQuery({ ...getCalculatePaymentPlanQueryOptions(useApi(), payload), ...options });
