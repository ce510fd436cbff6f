import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type {
  CalculateMortgageLoanRequest,
  CalculateMortgageLoanResponse,
} from '~/api/types/mortgageLoans';

export const useCalculateMortgageLoan = (
  options?: MutationAccessorOptions<CalculateMortgageLoanResponse, CalculateMortgageLoanRequest>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (request: CalculateMortgageLoanRequest) => api.calculateMortgageLoan(request),
    ...options,
  });
};
