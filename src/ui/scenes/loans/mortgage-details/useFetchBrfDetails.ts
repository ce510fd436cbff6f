import { useBRFLoanDetails } from '~/api/queries/loans/useBRFLoanDetails';
import { useBRFLoanInstallments } from '~/api/queries/loans/useBRFLoanInstallments';
import { useErrorHandler } from '~/core/errors/useErrorHandler';

export const useFetchBrfDetails = (loanId: string) => {
  const details = useBRFLoanDetails({ loanId });
  const plan = useBRFLoanInstallments({ loanId });
  useErrorHandler(details.error ?? plan.error);
  return {
    isLoading: details.isLoading || plan.isLoading,
    loanDetails: details.data,
    installments: plan.data,
  };
};
