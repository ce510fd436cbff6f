import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { getAdvisorsQueryOptions } from '~/api/queries/messages/useAdvisors';
import { getCommunicationCategoriesQueryOptions } from '~/api/queries/messages/useCommunicationCategories';
import { getCommunicationConfigurationQueryOptions } from '~/api/queries/messages/useCommunicationConfiguration';
import { getListThreadsQueryOptions } from '~/api/queries/messages/useListThreads';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';

/** Asks for what the list of threads shows, so that it opens without waiting. */
export const usePrefetchCommunicationData = () => {
  const api = useApi();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const limitAdvisorsToOwn = useSitecoreFeatureFlag(SitecoreFeatureFlagName.LIMIT_ADVISORS_TO_OWN);
  return () => {
    void queryClient.prefetchQuery(getListThreadsQueryOptions(api, { agreements }));
    void queryClient.prefetchQuery(
      getAdvisorsQueryOptions(api, { agreements }, { limitAdvisorsToOwn }),
    );
    void queryClient.prefetchQuery(getCommunicationConfigurationQueryOptions(api));
    void queryClient.prefetchQuery(
      getCommunicationCategoriesQueryOptions(api, { agreementCombinedKey: agreements[0] }),
    );
  };
};
