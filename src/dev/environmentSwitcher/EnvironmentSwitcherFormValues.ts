import type { Country } from '~/api/types/Country';
import type { SitecoreEnvironmentName } from '~/dev/environments/SitecoreEnvironment';

/** What a developer starts the app with; also the record that the device keeps. */
export type EnvironmentSwitcherFormValues = {
  country: Country;
  sitecoreEnabled: boolean;
  sitecoreEnvironmentName: SitecoreEnvironmentName;
  sitecoreInstanceName: string;
  sitecoreFeatureBranchEnabled: boolean;
  sitecoreFeatureBranchVersion: string;
  vyxApiEnabled: boolean;
  vyxApiFakeLoginEnabled: boolean;
  vyxApiCustomerSub?: string;
  vyxApiDevEnvironmentEnabled: boolean;
  vyxApiFeatureEnvironmentEnabled: boolean;
  vyxApiFeatureEnvBaseUrl: string;
  vyxApiFeatureEnvVersion: string;
  vyxApiFeatureEnvInvVersion: string;
  functionalTestEnabled: boolean;
  showLoginScreen: boolean;
};

export const SavedSettings = {
  CONTAINS: 'Contains',
  SAVED: 'Saved',
  NONE: 'None',
  UNDETERMINED: 'Undetermined',
} as const;
export type SavedSettings = (typeof SavedSettings)[keyof typeof SavedSettings];
