import { useMutation } from '@tanstack/react-query';
import type { AuthorizationCodeReply } from '~/api/auth/AuthApi';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import { assertExists } from '~/base/assertExists';

type Login = {
  /** The customer's PIN at the access provider. */
  code: string;
  ssn: string;
  code_challenge: string;
  code_challenge_method: string;
  redirect_uri: string;
};

export const useGetAuthorizationCode = (
  options?: MutationAccessorOptions<AuthorizationCodeReply, Login>,
) =>
  useMutation({
    mutationFn: async (login: Login) =>
      assertExists(VyxApiProvider.authApi, 'Expected auth API to be defined').getAuthorizationCode(
        login,
      ),
    // The cache would keep the PIN.
    gcTime: 0,
    ...options,
  });
