import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { InitSignPayload } from '~/api/types/signing';

/** Asks the access provider for the page on which the customer signs. */
export const useInitSign = () => {
  const api = useApi();
  return useMutation({ mutationFn: (payload: InitSignPayload) => api.initSign(payload) });
};
