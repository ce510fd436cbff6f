import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAdvisors } from '~/api/queries/messages/useAdvisors';
import { useCommunicationCategories } from '~/api/queries/messages/useCommunicationCategories';
import { useCommunicationConfiguration } from '~/api/queries/messages/useCommunicationConfiguration';
import { listThreadsQueryCategory, useListThreads } from '~/api/queries/messages/useListThreads';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { findReadError } from '~/core/errors/findReadError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { useRefreshQueries } from '~/core/errors/useRefreshQueries';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { BackgroundFetchingSagaActions } from '~/core/requests/BackgroundFetchingSagaActions';

/** The customer's threads, and what is needed to open one. */
export const useCommunicationEntry = () => {
  const dispatch = useDispatch();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const limitAdvisorsToOwn = useSitecoreFeatureFlag(SitecoreFeatureFlagName.LIMIT_ADVISORS_TO_OWN);
  const threads = useListThreads({ agreements });
  const advisors = useAdvisors({ agreements }, { limitAdvisorsToOwn });
  const configuration = useCommunicationConfiguration();
  const categories = useCommunicationCategories({ agreementCombinedKey: agreements[0] });
  const queries = [threads, advisors, categories, configuration];
  useErrorHandler(findReadError(queries));

  // The number of unread messages follows the list.
  const { dataUpdatedAt } = threads;
  useEffect(() => {
    if (dataUpdatedAt) {
      dispatch(BackgroundFetchingSagaActions.startBacgroundFetchNotificationCount());
    }
  }, [dataUpdatedAt, dispatch]);

  return {
    threads: threads.data?.threads ?? [],
    error: threads.data ? undefined : threads.error,
    advisors: advisors.data?.advisors ?? [],
    categories: categories.data?.categories ?? [],
    configuration,
    isLoading: queries.some(({ isLoading }) => isLoading),
    isRefreshing: queries.some(({ isFetching }) => isFetching),
    refresh: useRefreshQueries(listThreadsQueryCategory),
  };
};
