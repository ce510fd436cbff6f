import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { BrfPaymentPlan } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly loanId: string };

export const BRFLoanInstallmentsQueryCategory = 'BRFLoanInstallments';

export const getBRFLoanInstallmentsQueryKey = (payload?: Payload): QueryKey => [
  BRFLoanInstallmentsQueryCategory,
  payload,
];

export const brfQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getBRFLoanInstallmentsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload to exist in BRFLoanInstallments query');
    return api.getBRFLoanInstallments(payload);
  },
  enabled: Boolean(payload),
});

export const useBRFLoanInstallments = (
  payload?: Payload,
  options?: QueryAccessorOptions<BrfPaymentPlan>,
) => useQuery({ ...brfQueryOptions(useApi(), payload), ...options });
