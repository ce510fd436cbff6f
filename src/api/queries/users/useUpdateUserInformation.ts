import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { Signable } from '~/api/types/signing';
import type { UpdateUserInformationPayload } from '~/api/types/users';

/** The back end keeps calling codes as three digits: "45" is sent as "045". */
const lengthenCallingCode = (code: string) => (code === '' ? '' : code.padStart(3, '0'));

/** The new contact data count once the customer has signed what this answers. */
export const useUpdateUserInformation = (
  options?: MutationAccessorOptions<Signable, UpdateUserInformationPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: ({ mobileNumber, email }: UpdateUserInformationPayload) =>
      api.updateUserInformation({
        mobileNumber: mobileNumber && {
          countryPrefix: lengthenCallingCode(mobileNumber.countryPrefix),
          number: mobileNumber.number,
        },
        email,
      }),
    ...options,
  });
};
