import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { usePaperflowEnrollmentsForSelectedAgreements } from './paperflowEnrolments';

/** Whether the customer can pay bills from a photo; undefined while and where that is unknown. */
export const useScanAndPayEnabled = () => {
  const isOffered = useSitecoreFeatureFlag(SitecoreFeatureFlagName.SCAN_AND_PAY);
  const { data, isFetching, error } = usePaperflowEnrollmentsForSelectedAgreements(isOffered);
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  const isEnrolled = data && data.length > 0;
  return { isFetching, enabled: isFetching ? undefined : isOffered && isEnrolled };
};
