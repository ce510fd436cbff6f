/*
 * Judges a feature inside a component, with the same rules as the saga. The feature's conditions
 * decide which queries are enabled, and the component renders again when content, roles, terms or
 * segment change. Failed queries go to the error handler and don't throw here.
 */
import { useTerms } from '~/api/queries/terms/useTerms';
import { getRoles } from '~/api/queries/users/getRoles';
import { useRoles } from '~/api/queries/users/useRoles';
import { SegmentType } from '~/api/types/SegmentType';
import { TermScope } from '~/api/types/terms';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { useSegment } from '~/core/accountHolders/useSegment';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { featureFlagRequiresCondition, isSitecoreFeatureEnabled } from './isSitecoreFeatureEnabled';
import { SitecoreFeatureFlagConditionKey } from './SitecoreFeature';
import type { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';

/** Whether the bank offers a feature to this customer; off while that is not known yet. */
export const useSitecoreFeatureFlag = (name: SitecoreFeatureFlagName): boolean => {
  const feature = useSelectorWithParams(dataContextSelector.featureByName, name);
  // Hooks can't be called conditionally, so the query is always set up and only switched off when
  // no condition needs roles.
  const roles = useRoles({
    enabled: featureFlagRequiresCondition(feature, SitecoreFeatureFlagConditionKey.ROLE),
  });
  const terms = useTerms(
    { scope: TermScope.TARN },
    {
      enabled: featureFlagRequiresCondition(feature, SitecoreFeatureFlagConditionKey.TERMS_CONSENT),
    },
  );
  // Many screens ask, and most of the time an earlier answer still serves.
  const error = (roles.data ? null : roles.error) ?? (terms.data ? null : terms.error);
  // A failed refetch with data still at hand gives null and no report. If both queries failed
  // without data, the error of the roles goes first.
  useErrorHandler(error, NO_ACTION_ERROR_CONFIG);
  const segment = useSegment() ?? SegmentType.PRIVATE;
  return Boolean(
    feature &&
      isSitecoreFeatureEnabled(feature, getRoles(roles.data ?? {}), segment, terms.data ?? []),
  );
};
