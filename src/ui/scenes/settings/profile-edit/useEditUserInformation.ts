import { useUpdateUserInformation } from '~/api/queries/users/useUpdateUserInformation';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

/** A field that is empty is absent. */
export type ContactForm = {
  countryPrefix?: string;
  mobileNumber?: string;
  emailAddress?: string;
};

export const useEditUserInformation = (onComplete?: () => void) => {
  const { mutateAsync: updateUserInformation } = useUpdateUserInformation();
  return useSaving<ContactForm>({
    kind: 'setting',
    send: ({ countryPrefix = '', mobileNumber = '', emailAddress = '' }) =>
      updateUserInformation({
        mobileNumber: { countryPrefix, number: mobileNumber },
        email: emailAddress,
      }),
    onSaved: ({ close }) => {
      onComplete?.();
      close();
    },
  });
};
