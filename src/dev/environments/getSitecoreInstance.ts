import { assertExists } from '~/base/assertExists';
import type { SitecoreEnvironment, SitecoreInstance } from './SitecoreEnvironment';

/** Names are compared exactly: some end in a blank. */
export const getSitecoreInstance = (
  environments: SitecoreEnvironment[],
  environmentName: string,
  instanceName: string,
): { environment: SitecoreEnvironment; instance: SitecoreInstance } => {
  const environment = assertExists(
    environments.find(({ name }) => name === environmentName),
    `No Sitecore env with name ${environmentName}`,
  );
  const instance = assertExists(environment.instances.find(({ name }) => name === instanceName));
  return { environment, instance };
};
