import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { CreateAvtaleGiroAgreementRequest } from '~/api/types/paymentAgreements';
import type { SigningBundleOperation } from '~/api/types/signing';

/** A creditor may collect its bills once the customer has signed what this answers. */
export const useCreateAvtalegiroPaymentAgreement = (
  options?: MutationAccessorOptions<SigningBundleOperation, CreateAvtaleGiroAgreementRequest>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: CreateAvtaleGiroAgreementRequest) =>
      api.createAvtalegiroPaymentAgreement(payload),
    ...options,
  });
};
