import { useSelector } from 'react-redux';
import { useAdvisors } from '~/api/queries/messages/useAdvisors';
import { companySelectorSelector } from '~/app/accountHolders/companySelectorReducer';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { sortBySelfServiceAgreement } from '~/app/helpers/lists';

/** The advisers of whom the customer acts for, in the order of the account holders. */
export const useSelectedAdvisors = () => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const limitAdvisorsToOwn = useSitecoreFeatureFlag(SitecoreFeatureFlagName.LIMIT_ADVISORS_TO_OWN);
  const { data, isFetching } = useAdvisors({ agreements }, { limitAdvisorsToOwn });
  const advisors = sortBySelfServiceAgreement(
    agreements,
    data?.advisors ?? [],
    ({ agreementCombinedKey }) => agreementCombinedKey,
  );
  return { advisors, isFetching };
};
