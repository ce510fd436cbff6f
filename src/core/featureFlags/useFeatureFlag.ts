/*
 * Reads one switch of the build and throws if it was never set.
 */
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import type { FeatureFlag } from './FeatureFlag';
import { featureFlagsSelector } from './featureFlagsReducer';

export const useFeatureFlag = (name: FeatureFlag) =>
  useSelectorWithParams(featureFlagsSelector.enabled, name);
