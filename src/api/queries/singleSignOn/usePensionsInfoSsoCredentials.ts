import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { SsoPayload } from '~/api/types/singleSignOn';

export const usePensionsInfoSsoCredentials = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: SsoPayload) => api.getPensionsInfoSsoCredentials(payload),
  });
};
