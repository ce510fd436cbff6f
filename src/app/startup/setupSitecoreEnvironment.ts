import { call, put, take } from 'typed-redux-saga';
import { Locale } from '~/api/types/Locale';
import { assertExists } from '~/base/assertExists';
import buildEnvironment from '~/base/config/buildEnvironment';
import { isDev } from '~/base/config/deviceInfo';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { EnvironmentSwitcherReducerActions } from '~/dev/environmentSwitcher/environmentSwitcherReducer';
import { EnvironmentReducerActions } from '~/dev/environments/apiEnvironmentReducer';
import {
  type ReleaseSitecoreInstance,
  SitecoreEnvironmentName,
} from '~/dev/environments/SitecoreEnvironment';
import { VyxLoginStrategy } from '~/dev/environments/VyxLoginStrategy';
import { buildSignTokenPayload } from '~/dev/fakeLogin/buildSignTokenPayload';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';

function* chooseInstance() {
  yield* put(EnvironmentSwitcherReducerActions.open());
  const { sitecoreInstance } = yield* take<ReturnType<typeof EnvironmentReducerActions.set>>(
    EnvironmentReducerActions.SET,
  );
  yield* call(storeSecurely, StorageKey.LOCALE, sitecoreInstance.defaultLocale ?? Locale.DA_DK);
  return sitecoreInstance;
}

/** Which content service the app starts with. Developers choose it at every start. */
export function* setupSitecoreEnvironment() {
  if (isDev()) {
    return yield* call(chooseInstance);
  }
  const instance: ReleaseSitecoreInstance = {
    baseUrl: assertExists(buildEnvironment.SITECORE_API_BASE_URL),
    clientId: assertExists(buildEnvironment.CLIENT_ID),
  };
  yield* put(
    EnvironmentReducerActions.set({
      sitecoreEnvironment: { name: SitecoreEnvironmentName.Default, instances: [instance] },
      sitecoreInstance: instance,
      loginStrategy: VyxLoginStrategy.Default,
      signTokenPayload: buildSignTokenPayload(),
      ebankEnvironmentEnabled: false,
      mockVyx: false,
      mockSitecore: false,
      enableFunctionalTest: false,
      functionalTestMockProfile: MockProfileId.DEFAULT_DK,
      devEbankEnvironmentEnabled: false,
    }),
  );
  return instance;
}
