import { assertExists } from '~/base/assertExists';
import { featureBranchHostSuffix, sharedClientIds } from './instanceSettings';
import {
  type SitecoreEnvironment,
  SitecoreEnvironmentName,
  type SitecoreInstance,
  SitecoreInstanceName,
} from './SitecoreEnvironment';
import { countryDefaults } from './sitecoreEnvironmentsNew';

export type FeatureBranchTemplate = Omit<SitecoreInstance, 'baseUrl'> & {
  generateBaseUrl: (branch: string | number) => string;
};

const createTemplate = (
  name: SitecoreInstanceName,
  country: keyof typeof countryDefaults,
): FeatureBranchTemplate => ({
  name,
  generateBaseUrl: (branch) =>
    `https://brisk-${country.toLowerCase()}${branch}.${featureBranchHostSuffix}`,
  clientId: sharedClientIds[country],
  ...countryDefaults[country],
});

export const sitecoreFeatureBranchEnvironment: SitecoreEnvironment<FeatureBranchTemplate> = {
  name: SitecoreEnvironmentName.FeatureBranch,
  instances: [
    createTemplate(SitecoreInstanceName.BriskDK, 'DK'),
    createTemplate(SitecoreInstanceName.BriskFO, 'FO'),
    createTemplate(SitecoreInstanceName.BriskNO, 'NO'),
    createTemplate(SitecoreInstanceName.BriskSE, 'SE'),
  ],
};

export const generateSitecoreFeatureBranchInstance = (
  templateName: string,
  branch: string | number,
): SitecoreInstance => {
  const { generateBaseUrl, ...template } = assertExists(
    sitecoreFeatureBranchEnvironment.instances.find(({ name }) => name === templateName),
  );
  return { ...template, baseUrl: generateBaseUrl(branch) };
};
