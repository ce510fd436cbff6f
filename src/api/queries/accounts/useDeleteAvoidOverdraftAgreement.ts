import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { DeleteAvoidOverdraftAgreementPayload } from '~/api/types/accounts';
import type { Signable } from '~/api/types/signing';
import { listAvoidOverdraftAgreementsQueryCategory } from './useListAvoidOverdraftAgreements';

/** Counts once the customer has signed it. */
export const useDeleteAvoidOverdraftAgreement = (
  options?: MutationAccessorOptions<Signable, DeleteAvoidOverdraftAgreementPayload>,
) => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (payload: DeleteAvoidOverdraftAgreementPayload) =>
      api.deleteAvoidOverdraftAgreement(payload),
    onSuccess: () => {
      void queryClient.invalidateQueries({ queryKey: [listAvoidOverdraftAgreementsQueryCategory] });
    },
    ...options,
  });
};
