import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { SendMortgageLoanCalculationsPayload } from '~/api/types/mortgageLoans';

export const useSendMortgageLoanCalculations = (
  options?: MutationAccessorOptions<unknown, SendMortgageLoanCalculationsPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (request: SendMortgageLoanCalculationsPayload) =>
      api.sendMortgageLoanCalculations(request),
    ...options,
  });
};
