/*
 * Answers for sagas what useSitecoreFeatureFlag answers for components. It takes the feature from
 * the content in the store, fetches roles and terms one after the other if a condition asks for
 * them, and then applies the shared rules.
 */
import { call, select } from 'typed-redux-saga';
import { fetchTerms } from '~/api/queries/terms/useTerms';
import { fetchRoles } from '~/api/queries/users/useRoles';
import { SegmentType } from '~/api/types/SegmentType';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { segmentFromAccountHolders } from '~/core/accountHolders/segmentFromAccountHolders';
import { featureFlagRequiresCondition, isSitecoreFeatureEnabled } from './isSitecoreFeatureEnabled';
import { SitecoreFeatureFlagConditionKey } from './SitecoreFeature';
import type { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';

/** Whether the bank offers a feature to this customer. Fails when roles or terms can't be fetched. */
export function* sitecoreFeatureFlagSaga(name: SitecoreFeatureFlagName) {
  const feature = yield* select(dataContextSelector.featureByName, name);
  // Without a feature or a Role condition nothing is fetched, so such a call can't fail here.
  const roles = featureFlagRequiresCondition(feature, SitecoreFeatureFlagConditionKey.ROLE)
    ? yield* call(fetchRoles)
    : [];
  const terms = featureFlagRequiresCondition(feature, SitecoreFeatureFlagConditionKey.TERMS_CONSENT)
    ? yield* call(fetchTerms)
    : [];
  // Read after the fetches, so a choice of customer made meanwhile still counts.
  const holders = yield* select(companySelectorSelector.selectedAccountHolders);
  const segment = segmentFromAccountHolders(holders) ?? SegmentType.PRIVATE;
  // A name without an entry in the content gives false.
  return Boolean(feature && isSitecoreFeatureEnabled(feature, roles, segment, terms));
}
