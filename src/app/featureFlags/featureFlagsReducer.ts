import type { LocalFeatureFlags } from '~/app/config/LocalFeatureFlags';

export type FeatureFlagsState = Partial<LocalFeatureFlags>;

const initialState: FeatureFlagsState = {};

export const featureFlagsReducer = (state = initialState): FeatureFlagsState => state;
