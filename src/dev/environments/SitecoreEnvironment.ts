import type { Country } from '~/api/types/Country';
import type { Locale } from '~/api/types/Locale';

export const SitecoreEnvironmentName = {
  Default: 'Default',
  Preprod: 'Preprod',
  IntegrationTest: 'Integration Test',
  SystemTest: 'System Test',
  Dev: 'Dev',
  FeatureBranch: 'Feature Branch',
} as const;
export type SitecoreEnvironmentName =
  (typeof SitecoreEnvironmentName)[keyof typeof SitecoreEnvironmentName];

/** The first instance of each country in every environment. */
export const SitecoreInstanceName = {
  BriskDK: 'Brisk DK',
  BriskFO: 'Brisk FO',
  BriskNO: 'Brisk NO',
  BriskSE: 'Brisk SE',
} as const;
export type SitecoreInstanceName = (typeof SitecoreInstanceName)[keyof typeof SitecoreInstanceName];

export type SitecoreInstance = {
  /** Unique inside its environment only. */
  name: string;
  baseUrl: string;
  clientId: string;
  defaultLocale: Locale;
  country: Country;
};

/** A release build knows only where its content service is and who it is there. */
export type ReleaseSitecoreInstance = Pick<SitecoreInstance, 'baseUrl' | 'clientId'> &
  Partial<SitecoreInstance>;

export type SitecoreEnvironment<Instance = SitecoreInstance> = {
  name: SitecoreEnvironmentName;
  instances: Instance[];
};
