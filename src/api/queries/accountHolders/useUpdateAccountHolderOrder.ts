import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { UpdateSelfServiceAgreementsOrderPayload } from '~/api/types/agreements';
import { accountHoldersQueryCategory } from './accountHoldersQueryCategory';
import { selfServiceAgreementsQueryCategory } from './useSelfServiceAgreements';

export const useUpdateAccountHolderOrder = () => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (payload: UpdateSelfServiceAgreementsOrderPayload) =>
      api.updateSelfServiceAgreementsOrder(payload),
    onSuccess: () => {
      for (const category of [selfServiceAgreementsQueryCategory, accountHoldersQueryCategory]) {
        void queryClient.invalidateQueries({ queryKey: [category] });
      }
    },
  });
};
