import { useSelector } from 'react-redux';
import { usePaperflowEnrollments } from '~/api/queries/scanAndPay/usePaperflowEnrollments';
import { companySelectorSelector } from '~/app/accountHolders/companySelectorReducer';
import { SUPPRESS_ERROR_CONFIG } from '~/app/errors/errorConfigs';
import { useErrorHandler } from '~/app/errors/useErrorHandler';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';

/** Whether the customer can pay bills from a photo; undefined while and where that is unknown. */
export const useScanAndPayEnabled = () => {
  const isOffered = useSitecoreFeatureFlag(SitecoreFeatureFlagName.SCAN_AND_PAY);
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, isFetching, error } = usePaperflowEnrollments(agreements, { enabled: isOffered });
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  const isEnrolled = data && data.length > 0;
  return { isFetching, enabled: isFetching ? undefined : isOffered && isEnrolled };
};
