import { useBRFLoanDetails } from '~/api/queries/loans/useBRFLoanDetails';
import { useBRFLoanInstallments } from '~/api/queries/loans/useBRFLoanInstallments';

/** What can't be read has an error in its place; the rest is there all the same. */
export const useFetchBrfDetails = (loanId: string) => {
  const details = useBRFLoanDetails({ loanId });
  const plan = useBRFLoanInstallments({ loanId });
  return {
    isLoading: details.isLoading || plan.isLoading,
    loanDetails: details.data,
    detailsError: details.data ? undefined : details.error,
    installments: plan.data,
    installmentsError: plan.data ? undefined : plan.error,
  };
};
