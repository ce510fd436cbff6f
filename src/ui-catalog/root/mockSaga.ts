import { all, call, fork, put } from 'typed-redux-saga';
import { storeAccessTokens } from '~/api/auth/tokenStore';
import { AccountActions } from '~/api/entities/accountsReducer';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { readAccountList } from '~/api/queries/accounts/readAccountList';
import { fetchUserInformation } from '~/api/queries/users/useUserInformation';
import { Locale } from '~/api/types/Locale';
import appConfig from '~/app/appConfig';
import { initializeApiSagas } from '~/app/bankConnection/initializeApiSagas';
import { initializeApis } from '~/app/bankConnection/initializeApis';
import { ReadyReducerActions } from '~/app/store/readyReducer';
import { assertExists } from '~/base/assertExists';
import { secureDeviceStorage } from '~/base/storage/secureDeviceStorage';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { CustomerSettingsReducerActions } from '~/core/customerSettings/customerSettingsReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { EnvironmentReducerActions } from '~/dev/environments/apiEnvironmentReducer';
import sitecoreEnvironments from '~/dev/environments/sitecoreEnvironmentsNew';
import { VyxLoginStrategy } from '~/dev/environments/VyxLoginStrategy';
import { buildSignTokenPayload } from '~/dev/fakeLogin/buildSignTokenPayload';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';
import { mockVyxApiRequests } from '~/mocks/backend/apiInterceptor';
import { tokenResponseStub } from '~/mocks/backend/authReplies';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import navigationSaga from '~/ui/navigation5/navigationSaga';

const getDemoEnvironment = () => {
  const sitecoreEnvironment = assertExists(sitecoreEnvironments[0]);
  return {
    sitecoreEnvironment,
    sitecoreInstance: assertExists(sitecoreEnvironment.instances[0]),
    loginStrategy: VyxLoginStrategy.Default,
    signTokenPayload: buildSignTokenPayload(),
    mockVyx: true,
    mockSitecore: true,
    ebankEnvironmentEnabled: false,
    devEbankEnvironmentEnabled: false,
    enableFunctionalTest: false,
    functionalTestMockProfile: MockProfileId.DEFAULT_DK,
  };
};

/** The bank's client sends nothing without a login. Storage on this device stays as it is. */
const logIn = async () => {
  secureDeviceStorage.keepDevice();
  await storeAccessTokens(tokenResponseStub.access_token, tokenResponseStub.refresh_token);
};

/** The samples show what a private customer of the Danish demo sees. */
export function* stubDataSaga() {
  yield* put(EnvironmentReducerActions.set(getDemoEnvironment()));
  yield* put(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  yield* put(LocaleReducerActions.setLocale(Locale.DA_DK));
  const apis = yield* call(initializeApis, dataContextMockDK.api);
  const { mockVyxApi: changeReplies } = appConfig.interception;
  yield* call(mockVyxApiRequests, apis.vyxApi, apis.authApi, changeReplies);
  yield* call(logIn);
  yield* fork(initializeApiSagas, apis);
  const { fullName: customerName } = yield* call(fetchUserInformation);
  const { private: selectedAccountHolders } = yield* call(fetchTarnAccountHolders);
  yield* put(
    CustomerSettingsReducerActions.setCustomerSettings({ customerName, selectedAccountHolders }),
  );
  yield* put(CompanySelectorReducerActions.setSelectedAccountHolder(selectedAccountHolders));
  const accounts = yield* call(() => apis.vyxApi.listCustomerAccounts({}));
  yield* put(AccountActions.add(readAccountList(accounts)));
  yield* put(ReadyReducerActions.setReady(true));
}

/** Of the app's routines only those that the samples need. */
export function* mockSaga() {
  yield* all([
    call(navigationSaga),
    call(stubDataSaga),
    call(globalActivitySaga),
    call(dialogSagas),
  ]);
}
