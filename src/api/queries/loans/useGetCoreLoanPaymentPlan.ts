import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CoreLoanPaymentPlan } from '~/api/types/loans';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly accountCombinedKey: string };

export const getCoreLoanPaymentPlanQueryCategory = 'getCoreLoanPaymentPlan';

export const getGetCoreLoanPaymentPlanQueryKey = (payload?: Payload): QueryKey => [
  getCoreLoanPaymentPlanQueryCategory,
  payload,
];

export const getGetCoreLoanPaymentPlanQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getGetCoreLoanPaymentPlanQueryKey(payload),
  queryFn: async (): Promise<CoreLoanPaymentPlan> => {
    assertIsDefined(payload, 'Expected payload');
    const plan = await api.getCoreLoanPaymentPlan(payload);
    return { ...plan, repaymentPlan: plan.repaymentPlan ?? [] };
  },
  enabled: Boolean(payload),
});

export const useGetCoreLoanPaymentPlan = (
  payload?: Payload,
  options?: QueryAccessorOptions<CoreLoanPaymentPlan>,
) => useQuery({ ...getGetCoreLoanPaymentPlanQueryOptions(useApi(), payload), ...options });
