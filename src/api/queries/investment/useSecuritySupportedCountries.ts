import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';

export const securitySupportedCountriesQueryCategory = 'securitySupportedCountries';

export const getSecuritySupportedCountriesQueryKey = (): QueryKey => [
  securitySupportedCountriesQueryCategory,
];

/** The codes of the countries in which securities can be found. */
export const useSecuritySupportedCountries = () => {
  const api = useApi();
  return useQuery({
    queryKey: getSecuritySupportedCountriesQueryKey(),
    queryFn: () => api.getSupportedCountries(),
  });
};
