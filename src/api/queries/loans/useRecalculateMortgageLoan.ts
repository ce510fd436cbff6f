import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { NewMortgageLoan, RecalculateMortgageLoanRequest } from '~/api/types/mortgageLoans';

export const useRecalculateMortgageLoan = (
  options?: MutationAccessorOptions<NewMortgageLoan, RecalculateMortgageLoanRequest>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (request: RecalculateMortgageLoanRequest) => api.recalculateMortgageLoan(request),
    ...options,
  });
};
