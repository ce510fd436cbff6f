/*
 * Asks for a new transaction limit as a mutation and answers with what is to be signed. The cached
 * limit is not touched here, so refreshing it is up to the caller.
 */
import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { SetTransactionLimitPayload } from '~/api/types/payments';
import type { Signable } from '~/api/types/signing';

/** The new limit counts once the customer has signed what this answers. */
export const useSetTransactionLimit = (
  options?: MutationAccessorOptions<Signable, SetTransactionLimitPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: SetTransactionLimitPayload) => api.setTransactionLimit(payload),
    ...options,
  });
};
