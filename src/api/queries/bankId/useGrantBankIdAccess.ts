import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type {
  AcquireBankIdAccessPayload,
  AcquireBankIdAccessResponse,
  GrantBankIdAccessPayload,
} from '~/api/types/bankId';
import type { Signable } from '~/api/types/signing';

/** Begins an order; it counts once the customer has signed what this answers. */
export const useGrantBankIdAccess = (
  options?: MutationAccessorOptions<Signable, GrantBankIdAccessPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: GrantBankIdAccessPayload) => api.grantBankIdAccess(payload),
    ...options,
  });
};

/** Where a signed order goes on. */
export const useAcquireBankIdAccess = (
  options?: MutationAccessorOptions<AcquireBankIdAccessResponse, AcquireBankIdAccessPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: AcquireBankIdAccessPayload) => api.acquireBankIdAccess(payload),
    ...options,
  });
};
