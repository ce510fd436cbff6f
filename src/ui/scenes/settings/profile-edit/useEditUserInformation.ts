import { useState } from 'react';
import { useUpdateUserInformation } from '~/api/queries/users/useUpdateUserInformation';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSignableChange } from '~/ui/scenes/signing/shared/useSignableChange';

/** A field that is empty is absent. */
export type ContactForm = {
  countryPrefix?: string;
  mobileNumber?: string;
  emailAddress?: string;
};

export const useEditUserInformation = (onComplete?: () => void) => {
  const { navigateGoBack } = useAppNavigation();
  const { mutateAsync: updateUserInformation } = useUpdateUserInformation();
  const signChange = useSignableChange();
  const handleError = useRejectedSigningOperationErrorHandler();
  const [isLoading, setIsLoading] = useState(false);

  const save = async ({
    countryPrefix = '',
    mobileNumber = '',
    emailAddress = '',
  }: ContactForm) => {
    setIsLoading(true);
    try {
      const signable = await updateUserInformation({
        mobileNumber: { countryPrefix, number: mobileNumber },
        email: emailAddress,
      });
      await signChange(signable);
      onComplete?.();
      navigateGoBack();
    } catch (error) {
      handleError(error);
    }
    setIsLoading(false);
  };

  return { save, isLoading };
};
