import { AxiosError } from 'axios';
import { SessionEndedError } from '~/api/client/customerSession';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { convertAgreementsToAccountHolders } from '~/api/queries/accountHolders/convertAgreements';
import { AgreementTypes, type SelfServiceAgreement } from '~/api/types/agreements';
import { Role } from '~/api/types/users';
import { createLoginDataContext } from '~/app/testing/createTestBank';
import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import { SceneType } from '~/content/dataContext/SceneType';
import { createTestScene } from '~/content/dataContext/testing/createTestDataContext';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import {
  CompanySelectorReducerActions,
  companySelectorSelector,
} from '~/core/accountHolders/companySelectorReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';
import {
  type SitecoreFeature,
  SitecoreFeatureFlagConditionalOperator,
  SitecoreFeatureFlagConditionKey,
  SitecoreFeatureFlagConditionType,
  SitecoreFeatureFlagStatus,
} from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { globalActivitySelector } from '~/core/globalActivity/globalActivityReducer';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { LogoutCause } from '~/core/login/LogoutCause';
import { loginStateSelector } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { deviceIntegrity } from '~/platform/deviceIntegrity/deviceIntegrity';
import { FirstVisitSagaActions } from '~/ui/scenes/first-visit/shared/FirstVisitSagaActions';

const USER = '/api/users/current';
const ROLES = '/api/roles-v3';
const ACCOUNTS = '/api/accounts/list';
const AGREEMENTS = '/api/service-agreements/self';
const TOKEN = '/Token';
const BANK_DAYS = '/api/transfer/transfer-days';
const NOTIFY_LOGIN = '/api/notify-login';
const KILL_SWITCH = '/killswitch/';
const CONTENT = '/app/static/v7';

let app: ReturnType<typeof startTestApp>;

afterEach(() => app.stop());

const enterPin = () => app.store.dispatch(AuthSagaActions.validateLoginPinCodeViewComplete());
const isBusy = () => Boolean(globalActivitySelector.currentActivity(app.store.getState()));

const startAtPin = async (entries = {}) => {
  await prepareDevice({ ...returningCustomer, ...entries });
  app = startTestApp();
  await app.reach(SceneType.PIN_LOGIN);
};

test('first start: terms, introduction, login, offer of a PIN, main area', async () => {
  await prepareDevice({});
  app = startTestApp();
  const { store } = app;
  await app.reach(AppArea.TERMS);
  store.dispatch(FirstVisitSagaActions.acceptTerms('1'));
  await app.reach(AppArea.ONBOARDING);
  store.dispatch(FirstVisitSagaActions.completeOnboarding());
  await app.reach(SceneType.LOGIN);
  store.dispatch(AuthSagaActions.loginSuccessRequest('access', 'refresh'));
  await app.reach(SceneType.ACTIVATE_PIN_ACCEPT);
  store.dispatch(AuthSagaActions.setLoginStrategyChoiceRequest(LoginStrategyChoice.IGNORED));
  await app.reach(AppArea.MAIN);
  expect(isBusy()).toBe(false);
});

test('a phone whose protection is broken is reported, and kept out of nothing', async () => {
  const check = jest.spyOn(deviceIntegrity, 'isCompromised').mockReturnValue(true);
  await startAtPin();
  const reports = app.actions.filter(({ type }) => type === TrackingActions.LOG);
  expect(reports).toMatchObject([{ payload: { category: 'deviceIntegrity' } }]);
  check.mockRestore();
});

test.each([KILL_SWITCH, CONTENT])('start-up goes on once %s answers again', async (part) => {
  await prepareDevice(returningCustomer);
  app = startTestApp((bank) => bank.fail(part));
  const dialog = await app.nextDialog();
  app.bank.recover();
  dialog.press();
  await app.reach(SceneType.PIN_LOGIN);
});

test.each([USER, ROLES, ACCOUNTS])('a login that fails at %s can be tried again', async (part) => {
  await startAtPin();
  app.bank.fail(part);
  enterPin();
  (await app.nextDialog()).press();
  await app.reach(SceneType.PIN_LOGIN);
  await app.settle();
  expect(isBusy()).toBe(false);

  enterPin();
  const dialog = await app.nextDialog();
  app.bank.recover();
  dialog.press();
  await app.reach(SceneType.PIN_LOGIN);
  enterPin();
  await app.reach(AppArea.MAIN);
});

test.each([
  ['ignored', AppArea.MAIN],
  // The logout has deleted the enrolment.
  ['biometrics', SceneType.BIOMETRIC_MIGRATION_DISCLAIMER],
])('who comes back from the access provider in vain can try again: %s', async (choice, next) => {
  const { [StorageKey.REFRESH_TOKEN]: _, ...entries } = returningCustomer;
  await prepareDevice({ ...entries, [StorageKey.LOGIN_STRATEGY_CHOICE]: choice });
  app = startTestApp();
  await app.reach(SceneType.LOGIN);
  app.bank.fail(TOKEN);
  const pkceBundle = { codeVerifier: 'verifier', codeChallenge: '', codeChallengeMethod: '' };
  const comeBack = AuthSagaActions.authCodeReceived('code', pkceBundle, 'https://pkce/');
  app.store.dispatch(comeBack);
  await app.reach(SceneType.LOGIN);
  expect(app.dialogs).toEqual([]);
  app.bank.answers[TOKEN] = { access_token: 'access', refresh_token: 'refresh' };
  app.bank.recover();
  app.store.dispatch(comeBack);
  await app.reach(next);
});

test('who comes back from an access provider that is silent then is told, and can log in again', async () => {
  const { [StorageKey.REFRESH_TOKEN]: _, ...entries } = returningCustomer;
  await prepareDevice(entries);
  app = startTestApp();
  await app.reach(SceneType.LOGIN);
  const silence = new AxiosError('No answer', AxiosError.ERR_NETWORK);
  jest.spyOn(VyxApiProvider.assertApis().authApi, 'token').mockRejectedValueOnce(silence);
  const pkceBundle = { codeVerifier: 'verifier', codeChallenge: '', codeChallengeMethod: '' };
  app.store.dispatch(AuthSagaActions.authCodeReceived('code', pkceBundle, 'https://pkce/'));
  (await app.nextDialog()).press();
  await app.reach(SceneType.LOGIN);
});

test('no PIN is asked for that could never open the app', async () => {
  await prepareDevice({ ...returningCustomer, [StorageKey.REFRESH_TOKEN]: null });
  app = startTestApp();
  await app.reach(SceneType.LOGIN);
  app.store.dispatch(AuthSagaActions.loginSuccessRequest('access'));
  await app.reach(AppArea.MAIN);
});

test('nobody is kept from the app because the bank does not hear of the login', async () => {
  await startAtPin();
  app.bank.fail(NOTIFY_LOGIN);
  enterPin();
  await app.reach(AppArea.MAIN);
  await app.settle();
  expect(app.dialogs).toEqual([]);
});

test('nobody is kept from the app because the bank leaves out an empty list of agreements', async () => {
  await startAtPin();
  app.bank.answers['/api/service-agreements/self'] = { selfServiceList: null };
  enterPin();
  await app.reach(AppArea.MAIN);
});

test('nobody is kept from the app because the bank leaves out an empty list of slides', async () => {
  await prepareDevice(returningCustomer);
  app = startTestApp(({ answers }) => {
    const { scenes } = createLoginDataContext();
    const introduction = createTestScene(SceneType.ONBAORDING);
    answers[CONTENT] = createLoginDataContext({ scenes: [introduction, ...scenes] });
  });
  await app.reach(SceneType.PIN_LOGIN);
});

test.each([
  [{}, true],
  [{ privateShowReconciliation: false }, false],
])('with the settings %j of the bank, bookings can be ticked off: %s', async (model, isOffered) => {
  await prepareDevice(returningCustomer);
  app = startTestApp(({ answers }) => {
    const { scenes } = createLoginDataContext();
    const settings = createTestScene(SceneType.USER_SETTINGS, model);
    answers[CONTENT] = createLoginDataContext({ scenes: [settings, ...scenes] });
  });
  await app.reach(SceneType.PIN_LOGIN);
  enterPin();
  await app.reach(AppArea.MAIN);
  const settings = customerSettingsSelector.customerSettings(app.store.getState());
  expect(settings.appPrivateIsReconciliationEnabled).toBe(isOffered);
});

test('without the bank days the customer is told once and can use the app', async () => {
  await startAtPin();
  app.bank.fail(BANK_DAYS);
  enterPin();
  await app.reach(AppArea.MAIN);
  (await app.nextDialog()).press();
  await app.settle();
  expect(app.getScene()).toBe(AppArea.MAIN);
  expect(app.dialogs).toEqual([]);
});

test('a request from the former main area does not end the login that has begun', async () => {
  await startAtPin();
  app.store.dispatch(FlowSagaActions.postCompanySelector());
  app.store.dispatch(FlowSagaActions.setupPinLogin());
  enterPin();
  await app.reach(AppArea.MAIN);
});

test('an error in the main area whose cause lasts ends in a new login', async () => {
  await startAtPin();
  enterPin();
  await app.reach(AppArea.MAIN);
  app.bank.fail(ACCOUNTS);
  app.forgetAnswers();
  app.store.dispatch(FlowSagaActions.postCompanySelector());
  (await app.nextDialog()).press();
  await app.reach(SceneType.PIN_LOGIN);
});

test.each([USER, ROLES, ACCOUNTS])(
  'a logout while %s is awaited asks for the PIN, and no older login goes on',
  async (part) => {
    await startAtPin();
    app.bank.hold(part);
    enterPin();
    await app.settle();
    app.store.dispatch(FlowSagaActions.logout(LogoutCause.SESSION_TIMEOUT));
    app.store.dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
    await app.settle();
    app.bank.release(part);
    await app.settle();
    expect(app.getScene()).toBe(SceneType.PIN_LOGIN);
    expect(app.dialogs).toEqual([]);

    enterPin();
    await app.reach(AppArea.MAIN);
    await app.settle();
    expect(app.count(FlowSagaActions.LOGIN_FLOW_COMPLETE)).toBe(1);
  },
);

test('an answer that comes after the logout reaches nobody', async () => {
  await startAtPin();
  enterPin();
  await app.reach(AppArea.MAIN);
  app.bank.hold(ROLES);
  const answer = VyxApiProvider.assertApis().api.getRoles();
  app.store.dispatch(FlowSagaActions.logout(LogoutCause.SESSION_TIMEOUT));
  await app.reach(SceneType.PIN_LOGIN);
  app.bank.release(ROLES);
  await expect(answer).rejects.toThrow(SessionEndedError);
});

test('expired tokens: biometrics open a session that ends like any other', async () => {
  await startAtPin({
    [StorageKey.LOGIN_STRATEGY_CHOICE]: 'biometrics',
    [StorageKey.SIGNING_ENROLMENT_ID]: 'enrolment',
  });
  enterPin();
  await app.reach(AppArea.MAIN);
  app.store.dispatch(FlowSagaActions.redirectToBiometricLogon());
  app.store.dispatch(FlowSagaActions.redirectToBiometricLogon());
  (await app.nextDialog()).press();
  await app.reach(SceneType.PIN_LOGIN);
  expect(loginStateSelector.isUserLoggedIn(app.store.getState())).toBe(false);
  app.store.dispatch(AuthSagaActions.validateBiometricAuthenticationViewComplete());
  await app.reach(AppArea.MAIN);
  expect(loginStateSelector.isUserLoggedIn(app.store.getState())).toBe(true);
});

test('expired tokens: biometrics that are not enrolled any more lead to the national scheme', async () => {
  await prepareDevice({ ...returningCustomer, [StorageKey.LOGIN_STRATEGY_CHOICE]: 'biometrics' });
  app = startTestApp();
  await app.reach(SceneType.BIOMETRIC_MIGRATION_DISCLAIMER);
  app.store.dispatch(FlowSagaActions.redirectToBiometricLogon());
  await app.reach(SceneType.LOGIN);
});

test('who has chosen for whom they act can log in again while the bank cannot list it', async () => {
  await startAtPin();
  enterPin();
  await app.reach(AppArea.MAIN);
  app.store.dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
  await app.reach(SceneType.PIN_LOGIN);
  app.bank.fail(AGREEMENTS);
  enterPin();
  await app.reach(AppArea.MAIN);
});

test('who has lost the right to act for a company is not left without a login', async () => {
  await startAtPin();
  const { answers } = app.bank;
  const ownAgreements = answers[AGREEMENTS] as { selfServiceList: SelfServiceAgreement[] };
  const company = {
    agreementCombinedKey: 'company',
    selfServiceLayoutType: AgreementTypes.BUSINESS,
  } as SelfServiceAgreement;
  answers[AGREEMENTS] = { selfServiceList: [...ownAgreements.selfServiceList, company] };
  enterPin();
  await app.reach(SceneType.LOGIN_COMPANY_SELECTOR);
  const { companies } = convertAgreementsToAccountHolders([company]);
  app.store.dispatch(CompanySelectorReducerActions.setSelectedAccountHolder(companies));
  await app.reach(AppArea.MAIN);
  app.store.dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
  await app.reach(SceneType.PIN_LOGIN);

  answers[AGREEMENTS] = ownAgreements;
  enterPin();
  await app.reach(AppArea.MAIN);
  const agreements = companySelectorSelector.selectedSelfServiceAgreements(app.store.getState());
  expect(agreements).toEqual(['agreement']);
});

test('who has got another private agreement since the last login acts for it, too', async () => {
  await startAtPin();
  enterPin();
  await app.reach(AppArea.MAIN);
  app.store.dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
  await app.reach(SceneType.PIN_LOGIN);
  const { answers } = app.bank;
  const { selfServiceList } = answers[AGREEMENTS] as { selfServiceList: SelfServiceAgreement[] };
  const child = {
    agreementCombinedKey: 'child',
    selfServiceLayoutType: AgreementTypes.UNGDOM,
  } as SelfServiceAgreement;
  answers[AGREEMENTS] = { selfServiceList: [...selfServiceList, child] };
  enterPin();
  await app.reach(AppArea.MAIN);
  const agreements = companySelectorSelector.selectedSelfServiceAgreements(app.store.getState());
  expect(agreements).toEqual(['agreement', 'child']);
});

test.each([
  { preserveBasics: true, kept: true, next: SceneType.LOGIN },
  { preserveBasics: false, kept: false, next: AppArea.TERMS },
])('a hard logout that keeps the basics: $kept', async ({ preserveBasics, kept, next }) => {
  const basics = [StorageKey.LOGIN_PIN_CODE, StorageKey.LOGIN_STRATEGY_CHOICE, StorageKey.TERMS];
  const secrets = [StorageKey.ACCESS_TOKEN, StorageKey.REFRESH_TOKEN, StorageKey.CUSTOMER_ID];
  await startAtPin({
    [StorageKey.LOGIN_PIN_CODE]: 'pin',
    [StorageKey.CUSTOMER_ID]: 'customer',
    [StorageKey.CUSTOMER_SETTINGS]: {},
  });
  const isStored = async (key: StorageKey) => Boolean(await getSecurely(key));
  app.store.dispatch(FlowSagaActions.logoutAndRequireNationalScheme(preserveBasics));
  await app.reach(next);
  expect(await Promise.all(basics.map(isStored))).toEqual(basics.map(() => kept));
  expect(await Promise.all(secrets.map(isStored))).toEqual(secrets.map(() => false));
  expect(await isStored(StorageKey.CUSTOMER_SETTINGS)).toBe(true);
});

const pinOfEarlierVersion = {
  [StorageKey.LOGIN_PIN_CODE]: '1234',
  [StorageKey.CUSTOMER_ID]: 'customer',
};

test.each([
  { keptBy: 'this version', entries: {}, logins: 1 },
  { keptBy: 'an earlier version', entries: pinOfEarlierVersion, logins: 0 },
])("nobody's PIN opens the account of whoever logs in next: $keptBy", async (phone) => {
  await startAtPin(phone.entries);
  if (phone.logins) {
    enterPin();
    await app.reach(AppArea.MAIN);
  }
  app.store.dispatch(FlowSagaActions.logoutAndRequireNationalScheme());
  await app.reach(SceneType.LOGIN);
  app.bank.answers[USER] = { anonymisedId: 'other', customerUniqueKey: 'other' };
  app.store.dispatch(AuthSagaActions.loginSuccessRequest('access', 'refresh'));
  // They don't know this PIN, and put the phone down.
  await app.reach(SceneType.PIN_LOGIN);

  enterPin();
  await app.reach(AppArea.TERMS);
  expect(await getSecurely(StorageKey.REFRESH_TOKEN)).toBeNull();
  expect(app.count(FlowSagaActions.LOGIN_FLOW_COMPLETE)).toBe(phone.logins);
});

test("a PIN that may be anybody's is forgotten, and a new one offered", async () => {
  await prepareDevice({ ...returningCustomer, [StorageKey.LOGIN_PIN_CODE]: '1234' });
  app = startTestApp();
  await app.reach(SceneType.LOGIN);
  app.store.dispatch(AuthSagaActions.loginSuccessRequest('access', 'refresh'));
  await app.reach(SceneType.ACTIVATE_PIN_ACCEPT);
  expect(await getSecurely(StorageKey.LOGIN_PIN_CODE)).toBeNull();
});

const onlyFor = (role: Role, name: SitecoreFeatureFlagName): SitecoreFeature => ({
  name,
  status: SitecoreFeatureFlagStatus.CONDITIONAL,
  conditions: [
    {
      key: SitecoreFeatureFlagConditionKey.ROLE,
      value: role,
      conditionType: SitecoreFeatureFlagConditionType.ENABLED,
      operator: SitecoreFeatureFlagConditionalOperator.EQUAL,
    },
  ],
});

test('who logs in after somebody who has ended the app without a logout has roles of their own', async () => {
  await prepareDevice({ ...returningCustomer, [StorageKey.LOGIN_STRATEGY_CHOICE]: 'ignored' });
  app = startTestApp(({ answers }) => {
    const features = [onlyFor(Role.COREBANK_CUSTOMER, SitecoreFeatureFlagName.PSD2)];
    answers[CONTENT] = createLoginDataContext({ features });
    answers[ROLES] = { userRoles: [], agreementRoles: [] };
  });
  await app.reach(SceneType.LOGIN);
  expect(app.bank.countRequests(ROLES)).toBe(1);
  app.bank.answers[ROLES] = { userRoles: [Role.COREBANK_CUSTOMER], agreementRoles: [] };
  app.store.dispatch(AuthSagaActions.loginSuccessRequest('access', 'refresh'));
  await app.reach(AppArea.MAIN);
});

test('on the login scene nothing is asked for with tokens that may have expired', async () => {
  await prepareDevice({ ...returningCustomer, [StorageKey.LOGIN_STRATEGY_CHOICE]: 'ignored' });
  app = startTestApp(({ answers }) => {
    const features = [onlyFor(Role.COREBANK_CUSTOMER, SitecoreFeatureFlagName.PAYMENTS)];
    answers[CONTENT] = createLoginDataContext({ features });
  });
  await app.reach(SceneType.LOGIN);
  app.store.dispatch(AppNavigationActions.stateChange(undefined, SceneType.LOGIN));
  await app.settle();
  expect(app.bank.countRequests(ROLES)).toBe(0);
});

test('who is no customer of the bank goes to an area apart, and no further step runs', async () => {
  await startAtPin();
  app.bank.answers[ROLES] = { userRoles: [], agreementRoles: [] };
  enterPin();
  await app.reach(AppArea.NON_CUSTOMER);
  await app.settle();
  expect(app.bank.countRequests(ACCOUNTS)).toBe(0);
  expect(app.count(FlowSagaActions.LOGIN_FLOW_COMPLETE)).toBe(1);
});
