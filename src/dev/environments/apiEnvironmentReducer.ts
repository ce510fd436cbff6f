/*
 * Holds the environment that the app runs against, as groups for content, Vyx API and functional
 * test. The switcher's submit handler dispatches one set action with all settings, and the reducer
 * sorts them into these groups. Until then the initial state applies. The selectors hand out whole
 * groups or the content instance.
 */
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { createAction } from '~/base/createAction';
import {
  type ReleaseSitecoreInstance,
  type SitecoreEnvironment,
  SitecoreEnvironmentName,
} from '~/dev/environments/SitecoreEnvironment';
import sitecoreEnvironments from '~/dev/environments/sitecoreEnvironmentsNew';
import {
  buildSignTokenPayload,
  type SignTokenPayload,
} from '~/dev/fakeLogin/buildSignTokenPayload';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';
import { VyxLoginStrategy } from './VyxLoginStrategy';

/** Which content instance, login strategy and mock switches the current run uses. */
export type ApiEnvironmentState = {
  sitecore: {
    /**
     * The release type guarantees only the base URL and client id of an instance, so readers must
     * expect name, country and locale to be missing.
     */
    environment: SitecoreEnvironment<ReleaseSitecoreInstance>;
    sitecoreInstance: ReleaseSitecoreInstance;
    mock: boolean;
  };
  vyx: {
    mock: boolean;
    loginStrategy: VyxLoginStrategy;
    signTokenPayload: SignTokenPayload;
    ebankEnvironmentEnabled?: boolean;
    ebankBaseUrl?: string;
    ebankEnvironmentVersion?: string;
    ebankVerOziEnvironmentVersion?: string;
    devEbankEnvironmentEnabled?: boolean;
  };
  /**
   * The switcher fills in a profile even when the test is off, so only the flag tells whether a
   * functional test is running.
   */
  functionalTest: { functionalTestEnabled?: boolean; mockProfileId?: MockProfileId };
};

/**
 * The same information as the state, but flat and partly under other names: mockSitecore becomes
 * sitecore.mock, and enableFunctionalTest becomes functionalTest.functionalTestEnabled.
 */
export type ApiEnvironmentSettings = {
  sitecoreEnvironment: SitecoreEnvironment<ReleaseSitecoreInstance>;
  sitecoreInstance: ReleaseSitecoreInstance;
  mockSitecore: boolean;
  mockVyx: boolean;
  loginStrategy: VyxLoginStrategy;
  signTokenPayload: SignTokenPayload;
  ebankEnvironmentEnabled?: boolean;
  ebankBaseUrl?: string;
  ebankEnvironmentVersion?: string;
  ebankVerOziEnvironmentVersion?: string;
  devEbankEnvironmentEnabled?: boolean;
  enableFunctionalTest?: boolean;
  functionalTestMockProfile?: MockProfileId;
};

const SET = 'apiEnvironmentReducer/SET';

export const EnvironmentReducerActions = {
  SET,
  // The reducer reads the settings directly from the action, not from a payload field.
  set: (settings: ApiEnvironmentSettings) => createAction(SET, settings),
} as const;

/**
 * Evaluated when the module loads, because the initial state needs a Dev environment with at least
 * one instance.
 */
const devEnvironment = assertExists(
  sitecoreEnvironments.find(({ name }) => name === SitecoreEnvironmentName.Dev),
);

/**
 * Differs from the switcher's own defaults: here nothing is mocked and the login strategy is
 * Default, whereas an untouched form gives two mocks and Fake.
 */
const initialState: ApiEnvironmentState = {
  sitecore: {
    environment: devEnvironment,
    sitecoreInstance: assertExists(devEnvironment.instances[0]),
    mock: false,
  },
  vyx: {
    mock: false,
    loginStrategy: VyxLoginStrategy.Default,
    signTokenPayload: buildSignTokenPayload(),
    ebankEnvironmentEnabled: false,
    devEbankEnvironmentEnabled: false,
  },
  functionalTest: { functionalTestEnabled: false, mockProfileId: MockProfileId.DEFAULT_DK },
};

export const apiEnvironmentReducer = (
  state = initialState,
  action: ReturnType<typeof EnvironmentReducerActions.set>,
): ApiEnvironmentState => {
  if (action.type !== SET) {
    return state;
  }
  // Replaces the whole state instead of merging. An optional setting that is left out becomes
  // undefined and doesn't keep its earlier value.
  return {
    sitecore: {
      environment: action.sitecoreEnvironment,
      sitecoreInstance: action.sitecoreInstance,
      mock: action.mockSitecore,
    },
    vyx: {
      mock: action.mockVyx,
      loginStrategy: action.loginStrategy,
      signTokenPayload: action.signTokenPayload,
      ebankEnvironmentEnabled: action.ebankEnvironmentEnabled,
      ebankBaseUrl: action.ebankBaseUrl,
      ebankEnvironmentVersion: action.ebankEnvironmentVersion,
      ebankVerOziEnvironmentVersion: action.ebankVerOziEnvironmentVersion,
      devEbankEnvironmentEnabled: action.devEbankEnvironmentEnabled,
    },
    functionalTest: {
      functionalTestEnabled: action.enableFunctionalTest,
      mockProfileId: action.functionalTestMockProfile,
    },
  };
};

/**
 * These return the stored objects themselves. Each set action builds new groups, so users of a
 * group see a change even when its contents are equal.
 */
export const apiEnvironmentSelector = {
  sitecore: (state: RootState) => state.api.sitecore,
  sitecoreInstance: (state: RootState) => state.api.sitecore.sitecoreInstance,
  vyx: (state: RootState) => state.api.vyx,
  functionalTest: (state: RootState) => state.api.functionalTest,
};
