/*
 * Keeps the switches of the build in the store. Each setFlags merges into what is there, so later
 * values win and names left out keep theirs. Reading a switch that was never set throws, so
 * setFlags has to run before the first read.
 */
import type { RootState } from '~/app/store/rootReducer';
import type { LocalFeatureFlags } from '~/base/config/LocalFeatureFlags';
import { createAction } from '~/base/createAction';
import { assertIsDefined } from '~/base/errors/errors';
import type { FeatureFlag } from './FeatureFlag';

/** Empty until start-up has read the switches of this build. */
export type FeatureFlagsState = Partial<LocalFeatureFlags>;

const SET_FLAGS = 'featureFlagsReducer/SET_FLAGS';

export const FeatureFlagsAction = {
  SET_FLAGS,
  setFlags: (flags: FeatureFlagsState) => createAction(SET_FLAGS, { flags }),
} as const;

const initialState: FeatureFlagsState = {};

export const featureFlagsReducer = (
  state = initialState,
  action: ReturnType<typeof FeatureFlagsAction.setFlags>,
): FeatureFlagsState => (action.type === SET_FLAGS ? { ...state, ...action.flags } : state);

export const featureFlagsSelector = {
  enabled: (state: RootState, name: FeatureFlag): boolean => {
    const isEnabled = state.featureFlags[name];
    // Tells a switch that is missing from one that is off, and narrows the value to a boolean.
    assertIsDefined(isEnabled, `Unknown feature flag: ${name}`);
    return isEnabled;
  },
  allFeatureFlags: (state: RootState) => state.featureFlags,
};
