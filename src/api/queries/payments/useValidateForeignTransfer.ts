import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { ValidateForeignTransferPayload } from '~/api/types/foreignTransfers';

/** A transfer with faults is answered by an error that holds what the bank says of it. */
export const useValidateForeignTransfer = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: ValidateForeignTransferPayload) => api.validateForeignTransfer(payload),
  });
};
