import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { CreateAccountPayload, CreateAccountResponse } from '~/api/types/accounts';

/** Starts the opening of an account; the customer completes it with a signature. */
export const useCreateAccount = (
  options?: MutationAccessorOptions<CreateAccountResponse, CreateAccountPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: CreateAccountPayload) => api.createAccount(payload),
    ...options,
  });
};
