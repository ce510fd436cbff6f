import { all, call, fork, put, select, take } from 'typed-redux-saga';
import { Country } from '~/api/types/Country';
import appConfig from '~/app/appConfig';
import { assertExists } from '~/base/assertExists';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import {
  EnvironmentSwitcherReducerActions,
  environmentSwitcherStatusSelector,
} from '~/dev/environmentSwitcher/environmentSwitcherReducer';
import { EnvironmentReducerActions } from '~/dev/environments/apiEnvironmentReducer';
import { getSitecoreInstance } from '~/dev/environments/getSitecoreInstance';
import { EBANK_FEATURE_BASE_URL } from '~/dev/environments/instanceSettings';
import {
  SitecoreEnvironmentName,
  SitecoreInstanceName,
} from '~/dev/environments/SitecoreEnvironment';
import sitecoreEnvironments from '~/dev/environments/sitecoreEnvironmentsNew';
import { buildSignTokenPayload } from '~/dev/fakeLogin/buildSignTokenPayload';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';
import { loadApiInterceptorSaga } from './loadApiInterceptorSaga';

const instanceNames: Partial<Record<Country, SitecoreInstanceName>> = {
  [Country.DK]: SitecoreInstanceName.BriskDK,
  [Country.FO]: SitecoreInstanceName.BriskFO,
  [Country.NO]: SitecoreInstanceName.BriskNO,
  [Country.SE]: SitecoreInstanceName.BriskSE,
};

const getEnvironmentSettings = () => {
  const { interception } = appConfig;
  const { environment, instance } = getSitecoreInstance(
    sitecoreEnvironments,
    SitecoreEnvironmentName.Dev,
    assertExists(instanceNames[interception.country], 'No interception country specified'),
  );
  return {
    sitecoreEnvironment: environment,
    sitecoreInstance: instance,
    loginStrategy: interception.loginStrategy,
    signTokenPayload: buildSignTokenPayload(interception.fakeLoginCustomer ?? undefined),
    mockSitecore: interception.mockSitecore ?? true,
    mockVyx: interception.mockVyx ?? true,
    ebankEnvironmentEnabled: interception.enableEbankEnvironment ?? false,
    ebankBaseUrl: interception.ebankBaseUrl ?? EBANK_FEATURE_BASE_URL,
    ebankEnvironmentVersion: interception.ebankEnvironmentVersion ?? 'v1',
    ebankVerOziEnvironmentVersion: 'v1',
    devEbankEnvironmentEnabled: interception.devEbankEnvironmentEnabled ?? false,
    // Nothing else reads the profile, so naming one asks for the mode.
    enableFunctionalTest: Boolean(interception.functionalTestMockProfile),
    functionalTestMockProfile: interception.functionalTestMockProfile ?? MockProfileId.DEFAULT_DK,
  };
};

/** Start-up hears the environment only while the switcher is open. */
function* waitForSwitcher() {
  if (!(yield* select(environmentSwitcherStatusSelector.open))) {
    yield* take(EnvironmentSwitcherReducerActions.OPEN);
  }
}

function* intercept() {
  const settings = getEnvironmentSettings();
  yield* call(waitForSwitcher);
  yield* put(EnvironmentSwitcherReducerActions.close());
  yield* put(EnvironmentReducerActions.set(settings));
  yield* all(appConfig.interception.interceptHooks.map((hook) => call(hook)));
}

/** Answers the environment switcher from the build's settings, for runs that nobody watches. */
export default function* devInterceptorSaga() {
  // The mocks load while the app starts. If they don't come now, they are asked for again.
  loadApiInterceptorSaga().catch(() => undefined);
  yield* call(storeSecurely, StorageKey.LOCALE, appConfig.interception.locale);
  yield* fork(intercept);
}
