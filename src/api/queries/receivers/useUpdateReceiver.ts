import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { ReceiverPayload } from '~/api/types/receivers';
import { searchReceiversQueryCategory } from './useSearchReceivers';

/** Every list of receivers is read anew afterwards. */
export const useUpdateReceiver = () => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (receiver: ReceiverPayload & { readonly id: number }) =>
      api.updateReceiver(receiver),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [searchReceiversQueryCategory] }),
  });
};
