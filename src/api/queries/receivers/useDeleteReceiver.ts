import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { Receiver } from '~/api/types/receivers';
import { searchReceiversQueryCategory } from './useSearchReceivers';

/** Every list of receivers is read anew afterwards. */
export const useDeleteReceiver = () => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ id }: Pick<Receiver, 'id'>) => api.deleteReceiver({ id }),
    onSettled: () => queryClient.invalidateQueries({ queryKey: [searchReceiversQueryCategory] }),
  });
};
