import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { EditAvoidOverdraftAgreementPayload } from '~/api/types/accounts';
import type { Signable } from '~/api/types/signing';

/** The list of agreements is fetched again when the customer has signed. */
export const useEditAvoidOverdraftAgreement = (
  options?: MutationAccessorOptions<Signable, EditAvoidOverdraftAgreementPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: EditAvoidOverdraftAgreementPayload) =>
      api.editAvoidOverdraftAgreement(payload),
    ...options,
  });
};
