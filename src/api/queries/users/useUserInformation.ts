import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { UserInformation } from '~/api/types/users';

export const userInformationQueryCategory = 'userInformation';

export const getUserInformationQueryKey = (): QueryKey => [userInformationQueryCategory];

/** The back end keeps calling codes as three digits: "045" is shown as "45". */
const shortenCallingCode = (user: UserInformation): UserInformation => {
  const { mobileNumber } = user;
  return mobileNumber?.countryPrefix && /^0..$/.test(mobileNumber.countryPrefix)
    ? {
        ...user,
        mobileNumber: { ...mobileNumber, countryPrefix: mobileNumber.countryPrefix.slice(1) },
      }
    : user;
};

export const userInformationQueryOptions = (api: VyxApi) => ({
  queryKey: getUserInformationQueryKey(),
  queryFn: () => api.getUserInformation(),
  select: shortenCallingCode,
});

export const useUserInformation = (
  options?: QueryAccessorOptions<UserInformation, UserInformation>,
) => useQuery({ ...userInformationQueryOptions(useApi()), ...options });

/** For routines; the calling code is as the back end sends it. */
export const fetchUserInformation = async (): Promise<UserInformation> => {
  const { api, queryClient } = getVyxApi();
  return queryClient.fetchQuery(userInformationQueryOptions(api));
};
