import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { ChangeNemKontoPayload } from '~/api/types/accounts';
import type { Signable } from '~/api/types/signing';

/** Makes an account the one for payments from the public sector, once the customer has signed. */
export const useChangeNemKonto = (
  options?: MutationAccessorOptions<Signable, ChangeNemKontoPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: ChangeNemKontoPayload) => api.changeNemKonto(payload),
    ...options,
  });
};
