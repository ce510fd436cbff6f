/*
 * Judges a feature from its status and conditions together with the customer's roles, segment and
 * terms. The caller passes in all of these but the system, which is read from Platform. Callers
 * first ask featureFlagRequiresCondition which data a feature needs, fetch that, and then call
 * isSitecoreFeatureEnabled.
 */
import { Platform } from 'react-native';
import type { SegmentType } from '~/api/types/SegmentType';
import { type Term, TermStatus } from '~/api/types/terms';
import { createLogger } from '~/base/createLogger';
import {
  type SitecoreFeature,
  type SitecoreFeatureCondition,
  SitecoreFeatureFlagConditionKey,
  SitecoreFeatureFlagConditionType,
  SitecoreFeatureFlagStatus,
} from './SitecoreFeature';

const logger = createLogger('sitecoreFeatureFlags');

type TermState = Pick<Term, 'status' | 'termCategory'>;

/** Each key has one rule of its own, whatever operator the content names. */
export const isConditionEnabled = (
  { key, value }: Pick<SitecoreFeatureCondition, 'key' | 'value'>,
  roles: readonly string[],
  segment: SegmentType,
  terms: readonly TermState[],
): boolean => {
  switch (key) {
    case SitecoreFeatureFlagConditionKey.ROLE:
      return roles.includes(value);
    case SitecoreFeatureFlagConditionKey.SEGMENT:
      return value === segment;
    case SitecoreFeatureFlagConditionKey.OS:
      return value === Platform.OS;
    case SitecoreFeatureFlagConditionKey.TERMS_CONSENT:
      // One accepted term of the category is enough; with no terms the condition doesn't hold.
      return terms.some(
        ({ status, termCategory }) => status === TermStatus.ACCEPTED && termCategory === value,
      );
    default:
      // The condition counts as not met, so an enabling one turns the feature off and an
      // unavailable one has no effect.
      logger.warn(`Unsupported condition key: ${key}`);
      return false;
  }
};

/** One condition that makes a feature unavailable outweighs all that enable it. */
export const isSitecoreFeatureEnabled = (
  { status, conditions = [] }: Pick<SitecoreFeature, 'status' | 'conditions'>,
  roles: readonly string[],
  segment: SegmentType,
  terms: readonly TermState[],
): boolean => {
  // Conditions matter for the conditional status only; a status unknown to the app ends here as
  // off.
  if (status !== SitecoreFeatureFlagStatus.CONDITIONAL) {
    return status === SitecoreFeatureFlagStatus.ENABLED;
  }
  const holds = (condition: SitecoreFeatureCondition) =>
    isConditionEnabled(condition, roles, segment, terms);
  // A condition of any other type lands in neither list and has no say.
  const ofType = (type: SitecoreFeatureFlagConditionType) =>
    conditions.filter(({ conditionType }) => conditionType === type);
  // On an empty list some gives false and every gives true, so a conditional feature without
  // conditions is on.
  return (
    !ofType(SitecoreFeatureFlagConditionType.UNAVAILABLE).some(holds) &&
    ofType(SitecoreFeatureFlagConditionType.ENABLED).every(holds)
  );
};

/** What has to be fetched before a feature can be judged. */
export const featureFlagRequiresCondition = (
  feature: Pick<SitecoreFeature, 'status' | 'conditions'> | undefined,
  key: SitecoreFeatureFlagConditionKey,
): boolean =>
  feature?.status === SitecoreFeatureFlagStatus.CONDITIONAL &&
  Boolean(feature.conditions?.some((condition) => condition.key === key));
