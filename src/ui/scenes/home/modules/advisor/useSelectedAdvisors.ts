/*
 * Fetches the advisers for the selected agreements and sorts them by those agreements; the list is
 * empty until data arrives.
 */
import { useSelector } from 'react-redux';
import { useAdvisors } from '~/api/queries/messages/useAdvisors';
import { sortBySelfServiceAgreement } from '~/base/helpers/lists';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';

/** The advisers of whom the customer acts for, in the order of the account holders. */
export const useSelectedAdvisors = () => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const limitAdvisorsToOwn = useSitecoreFeatureFlag(SitecoreFeatureFlagName.LIMIT_ADVISORS_TO_OWN);
  // Both the agreements and the flag go into the query, so a change of either reaches it on the
  // next render.
  const { data, isFetching, error } = useAdvisors({ agreements }, { limitAdvisorsToOwn });
  const advisors = sortBySelfServiceAgreement(
    agreements,
    data?.advisors ?? [],
    ({ agreementCombinedKey }) => agreementCombinedKey,
  );
  // Data that is already there outweighs an error, so callers keep showing the list.
  return { advisors, isFetching, error: data ? null : error };
};
