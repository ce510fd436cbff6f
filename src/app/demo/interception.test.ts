import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { Country } from '~/api/types/Country';
import appConfig from '~/app/appConfig';
import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import buildEnvironment, { Environment } from '~/base/config/buildEnvironment';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { DemoLoginActions } from '~/core/demoMode/DemoLoginActions';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';

let app: ReturnType<typeof startTestApp>;

afterEach(() => app.stop());

test.each([
  [Country.DK, 'da'],
  [Country.FO, 'fo'],
  [Country.NO, 'nb'],
  [Country.SE, 'sv'],
])('a development build starts by itself on mocks of %s', async (country, language) => {
  await prepareDevice({});
  Object.assign(buildEnvironment, { ENVIRONMENT: Environment.DEVTEST });
  Object.assign(appConfig.interception, { enabled: true, country });
  app = startTestApp();
  await app.reach(AppArea.TERMS);
  Object.assign(appConfig.interception, { enabled: false });
  Object.assign(buildEnvironment, { ENVIRONMENT: Environment.PRODUCTION });

  expect(dataContextSelector.locale(app.store.getState()).language).toBe(language);
  expect(app.bank.requests).toEqual([]);
  expect(await getSecurely(StorageKey.SITECORE_DATA_CONTEXT)).toBeFalsy();
});

test.each([MockProfileId.DEFAULT_DK, MockProfileId.NON_CUSTOMER_DK])(
  'a functional test as "%s" asks nobody outside the app',
  async (functionalTestMockProfile) => {
    await prepareDevice({ [StorageKey.ACCESS_TOKEN]: 'access' });
    Object.assign(buildEnvironment, { ENVIRONMENT: Environment.DEVTEST });
    Object.assign(appConfig.interception, { enabled: true, functionalTestMockProfile });
    app = startTestApp();
    await app.reach(AppArea.TERMS);
    Object.assign(appConfig.interception, { enabled: false, functionalTestMockProfile: undefined });
    Object.assign(buildEnvironment, { ENVIRONMENT: Environment.PRODUCTION });
    await VyxApiProvider.assertApis().api.getRoles();
    await VyxApiProvider.assertApis().authApi.fakeLogin({});
    expect(app.bank.requests).toEqual([]);
  },
);

test('the demo login of a release build leaves the network and the stored content alone', async () => {
  const { [StorageKey.REFRESH_TOKEN]: _, ...entries } = returningCustomer;
  await prepareDevice({ ...entries, [StorageKey.LOGIN_STRATEGY_CHOICE]: 'ignored' });
  app = startTestApp();
  await app.reach(SceneType.LOGIN);
  const requests = [...app.bank.requests];
  app.store.dispatch(DemoLoginActions.start());
  app.store.dispatch(DemoLoginActions.start());
  await app.reach(SceneType.LOGIN_COMPANY_SELECTOR);
  const { companies } = await fetchTarnAccountHolders();
  app.store.dispatch(CompanySelectorReducerActions.setSelectedAccountHolder(companies));
  await app.reach(AppArea.MAIN);
  await app.settle();

  expect(app.count(AuthSagaActions.AUTH_CODE_RECEIVED)).toBe(1);
  expect(demoModeSelector.isBackEndMocked(app.store.getState())).toBe(true);
  expect(app.bank.requests).toEqual(requests);
  const copy = await getSecurely<{ dataContext: DataContext }>(StorageKey.SITECORE_DATA_CONTEXT);
  expect(copy?.dataContext.api.services.baseUrl).toBe('https://api.invalid');
});

test('a PIN set in the demo of a release build is gone with the demo', async () => {
  const {
    [StorageKey.REFRESH_TOKEN]: _,
    [StorageKey.LOGIN_STRATEGY_CHOICE]: __,
    ...entries
  } = returningCustomer;
  await prepareDevice(entries);
  app = startTestApp();
  await app.reach(SceneType.LOGIN);
  app.store.dispatch(DemoLoginActions.start());
  await app.reach(SceneType.ACTIVATE_PIN_ACCEPT);
  app.store.dispatch(AuthSagaActions.setLoginPinCodeRequest('1234'));
  app.store.dispatch(AuthSagaActions.setLoginPinCodeViewComplete());
  await app.reach(SceneType.LOGIN_COMPANY_SELECTOR);
  expect(await getSecurely(StorageKey.REFRESH_TOKEN)).toBeTruthy();

  app.stop();
  app = startTestApp();
  await app.reach(SceneType.LOGIN);
  const [accessToken, refreshToken, pinCode, choice] = await Promise.all(
    [
      StorageKey.ACCESS_TOKEN,
      StorageKey.REFRESH_TOKEN,
      StorageKey.LOGIN_PIN_CODE,
      StorageKey.LOGIN_STRATEGY_CHOICE,
    ].map((key) => getSecurely(key)),
  );
  expect({ accessToken, refreshToken, pinCode, choice }).toEqual({
    accessToken: 'access',
    refreshToken: null,
    pinCode: null,
    choice: null,
  });
});
