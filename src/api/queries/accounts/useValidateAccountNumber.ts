import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type {
  ValidateAccountNumberPayload,
  ValidateAccountNumberResult,
} from '~/api/types/accounts';

/** Whether a Norwegian account exists, and how payments to it are marked. */
export const useValidateAccountNumber = (
  options?: MutationAccessorOptions<ValidateAccountNumberResult, ValidateAccountNumberPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: async (payload: ValidateAccountNumberPayload) => {
      const answer = await api.validateAccountNumber(payload);
      return { isKidSupported: Boolean(answer.name), ...answer };
    },
    ...options,
  });
};
