/*
 * Turns the flat form values into the settings that the environment reducer stores. Names and subs
 * become the objects they stand for, and the enabled switches are negated into mock flags. A name
 * that can't be found throws, so the values must be complete and valid by then.
 */
import type { ApiEnvironmentSettings } from '~/dev/environments/apiEnvironmentReducer';
import { VyxLoginStrategy } from '~/dev/environments/VyxLoginStrategy';
import { buildSignTokenPayload } from '~/dev/fakeLogin/buildSignTokenPayload';
import type { EnvironmentSwitcherFormValues } from './EnvironmentSwitcherFormValues';
import {
  getCustumerBySub,
  getFeatureBranchInstance,
  getFunctionalTestProfile,
  getSitecoreEnvironmentByName,
  getSitecoreInstanceByName,
} from './environmentLookups';

/** With the mocked API nobody logs in unless the login screen itself is wanted. */
const getLoginStrategy = ({
  vyxApiEnabled,
  vyxApiFakeLoginEnabled,
  showLoginScreen,
}: EnvironmentSwitcherFormValues) => {
  // The two cases read different switches: with the real API showLoginScreen has no effect, and
  // with the mocked one vyxApiFakeLoginEnabled has none. The defaults, mocked and without login
  // screen, give Fake.
  const isFake = vyxApiEnabled ? vyxApiFakeLoginEnabled : !showLoginScreen;
  return isFake ? VyxLoginStrategy.Fake : VyxLoginStrategy.Default;
};

export const toEnvironmentSettings = (
  values: EnvironmentSwitcherFormValues,
): ApiEnvironmentSettings => {
  const { country } = values;
  // Needed even with a feature branch, which replaces the instance but not the environment. The
  // saved instance name is looked up only without a branch.
  const environment = getSitecoreEnvironmentByName(values.sitecoreEnvironmentName);
  return {
    sitecoreEnvironment: environment,
    sitecoreInstance: values.sitecoreFeatureBranchEnabled
      ? getFeatureBranchInstance(values.sitecoreFeatureBranchVersion, country)
      : getSitecoreInstanceByName(environment, values.sitecoreInstanceName),
    mockSitecore: !values.sitecoreEnabled,
    mockVyx: !values.vyxApiEnabled,
    loginStrategy: getLoginStrategy(values),
    signTokenPayload: buildSignTokenPayload(getCustumerBySub(values.vyxApiCustomerSub)),
    ebankEnvironmentEnabled: values.vyxApiFeatureEnvironmentEnabled,
    ebankBaseUrl: values.vyxApiFeatureEnvBaseUrl,
    ebankEnvironmentVersion: values.vyxApiFeatureEnvVersion,
    ebankVerOziEnvironmentVersion: values.vyxApiFeatureEnvInvVersion,
    devEbankEnvironmentEnabled: values.vyxApiDevEnvironmentEnabled,
    enableFunctionalTest: values.functionalTestEnabled,
    functionalTestMockProfile: getFunctionalTestProfile(country),
  };
};
