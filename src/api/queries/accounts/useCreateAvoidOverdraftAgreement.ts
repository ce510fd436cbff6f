import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { CreateAvoidOverdraftAgreementPayload } from '~/api/types/accounts';
import type { Signable } from '~/api/types/signing';
import { listAvoidOverdraftAgreementsQueryCategory } from './useListAvoidOverdraftAgreements';

/** Counts once the customer has signed it. */
export const useCreateAvoidOverdraftAgreement = (
  options?: MutationAccessorOptions<Signable, CreateAvoidOverdraftAgreementPayload>,
) => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (payload: CreateAvoidOverdraftAgreementPayload) =>
      api.createAvoidOverdraftAgreement(payload),
    onSuccess: () => {
      void queryClient.invalidateQueries({ queryKey: [listAvoidOverdraftAgreementsQueryCategory] });
    },
    ...options,
  });
};
