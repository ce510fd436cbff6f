import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';

/** Each link works once, so every visit asks for its own. */
export const useGetRavOvurSsoLink = (
  options?: MutationAccessorOptions<{ readonly url: string }>,
) => {
  const api = useApi();
  return useMutation({ mutationFn: () => api.getRavOvurSsoLink(), ...options });
};
