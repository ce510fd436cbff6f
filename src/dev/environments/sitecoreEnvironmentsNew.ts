import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import {
  devInstances,
  type InstanceSettings,
  integrationTestInstances,
  preprodInstances,
  systemTestInstances,
} from './instanceSettings';
import {
  type SitecoreEnvironment,
  SitecoreEnvironmentName,
  type SitecoreInstance,
} from './SitecoreEnvironment';

export const countryDefaults = {
  DK: { country: Country.DK, defaultLocale: Locale.DA_DK },
  FO: { country: Country.FO, defaultLocale: Locale.FO_FO },
  NO: { country: Country.NO, defaultLocale: Locale.NB_NO },
  SE: { country: Country.SE, defaultLocale: Locale.SV_SE },
};

const toInstance = ({ country, name, host, clientId }: InstanceSettings): SitecoreInstance => ({
  name,
  baseUrl: `https://${host}`,
  clientId,
  ...countryDefaults[country],
});

export const sitecoreEnvironmentsNew: SitecoreEnvironment[] = [
  { name: SitecoreEnvironmentName.Preprod, instances: preprodInstances.map(toInstance) },
  {
    name: SitecoreEnvironmentName.IntegrationTest,
    instances: integrationTestInstances.map(toInstance),
  },
  { name: SitecoreEnvironmentName.SystemTest, instances: systemTestInstances.map(toInstance) },
  { name: SitecoreEnvironmentName.Dev, instances: devInstances.map(toInstance) },
];

export default sitecoreEnvironmentsNew;
