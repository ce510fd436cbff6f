import { useSelector } from 'react-redux';
import { getCommunicationCategoryLabel } from '~/api/queries/messages/getCommunicationCategoryLabel';
import { useAdvisors } from '~/api/queries/messages/useAdvisors';
import { useCommunicationCategories } from '~/api/queries/messages/useCommunicationCategories';
import { useCommunicationConfiguration } from '~/api/queries/messages/useCommunicationConfiguration';
import { localeSelector } from '~/content/locale/localeReducer';
import { useAvailableAgreements } from '~/core/accountHolders/useAvailableAgreements';
import { findReadError } from '~/core/errors/findReadError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { getAdvisorOptionGroups } from './advisorOptions';

/** What a new thread can be about, for whom it can be written, and to whom. */
export const useCommunicationEntrySceneData = (senderAgreement: string | undefined) => {
  const locale = useSelector(localeSelector.locale);
  const limitAdvisorsToOwn = useSitecoreFeatureFlag(SitecoreFeatureFlagName.LIMIT_ADVISORS_TO_OWN);
  const senders = useAvailableAgreements().map(({ name, selfServiceAgreement }) => ({
    label: name,
    value: selfServiceAgreement,
  }));
  const agreementCombinedKey = senderAgreement ?? senders[0]?.value;

  // Each sender has receivers of its own, also a company that the customer doesn't act for just now.
  const agreements = senders.map(({ value }) => value);
  const advisors = useAdvisors({ agreements }, { limitAdvisorsToOwn });
  const categories = useCommunicationCategories({ agreementCombinedKey });
  const configuration = useCommunicationConfiguration();
  const queries = [advisors, categories, configuration];
  useErrorHandler(findReadError(queries));

  return {
    senders,
    categories: (categories.data?.categories ?? []).map((category) => ({
      value: category.id,
      label: getCommunicationCategoryLabel(category, locale) ?? '',
    })),
    advisorOptions: getAdvisorOptionGroups(
      advisors.data?.advisors ?? [],
      advisors.data?.advisorBranches ?? [],
    ),
    communicationConfiguration: configuration.data,
    isFetching: queries.some(({ isFetching }) => isFetching),
  };
};
