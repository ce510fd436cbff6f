import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { InvalidatedBiometricsError } from '~/api/auth/InvalidatedBiometricsError';
import { TokenError } from '~/api/auth/TokenError';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { errorToString } from '~/app/errors/describeError';
import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import { ConsoleLogger } from '~/base/createLogger';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { SceneType } from '~/content/dataContext/SceneType';
import { serializeError } from '~/content/tracking/serializeError';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { loginStateSelector } from '~/core/login/loginReducer';
import { createSoftwareBiometrics } from '~/platform/biometrics/testing/createSoftwareBiometrics';
import { textToBase64 } from '~/platform/crypto/base64';
import { createCodeChallenge } from '~/platform/crypto/createPkceBundle';

let mockPhone: ReturnType<typeof createSoftwareBiometrics>;
jest.mock('~/platform/biometrics/biometricModule', () => ({
  get biometricModule() {
    return mockPhone.module;
  },
}));

const TOKEN = '/Token';
const secrets = {
  pin: 'pin-7351',
  verifier: 'verifier-7352',
  refreshToken: 'refresh-7353',
  accessToken: 'access-7354',
  newToken: 'new-7355',
};
const device = {
  ...returningCustomer,
  [StorageKey.LOGIN_PIN_CODE]: secrets.pin,
  [StorageKey.LOGIN_PIN_OWNER]: 'customer',
  [StorageKey.ACCESS_TOKEN]: secrets.accessToken,
  [StorageKey.REFRESH_TOKEN]: secrets.refreshToken,
  [StorageKey.PKCE_BUNDLE]: { codeVerifier: secrets.verifier },
};

let app: ReturnType<typeof startTestApp>;
let sent: { url: string; body: Record<string, unknown>; token?: string }[];

afterEach(() => app.stop());

/** A bank that lets an access token in only while it is valid. */
const startApp = async (entries: Record<string, unknown> = device) => {
  mockPhone = createSoftwareBiometrics();
  sent = [];
  const refused = new Set<string>();
  await prepareDevice(entries);
  app = startTestApp((bank) => {
    const { transport } = bank;
    Object.assign(bank.answers, {
      [TOKEN]: { access_token: secrets.newToken },
      '/bio/enrol': { returnCode: 'OK', enrolmentId: 'enrolment' },
      '/bio/get_challenge': {
        code: 'OK',
        message: JSON.stringify({
          ClientInput: textToBase64('{"Challenge":"æ-challenge","LogonId":"logon"}'),
        }),
      },
      '/bio/logon': { code: 'OK', message: '{"AuthorizationCode":"code"}' },
    });
    bank.transport = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
      const token = String(config.headers.Authorization ?? '').replace('Bearer ', '');
      sent.push({ url: config.url ?? '', body: JSON.parse(config.data ?? '{}'), token });
      const response = await transport(config);
      if (token && refused.has(token)) {
        const refusal = { ...response, status: 401 };
        throw new AxiosError('Refused', '', config, undefined, refusal);
      }
      return response;
    };
  });
  await app.reach(SceneType.PIN_LOGIN);
  sent = [];
  return { expire: (token: string) => refused.add(token) };
};

const sentTo = (part: string) => sent.filter(({ url }) => url.includes(part));

type Settle = (resolve: () => void, reject: (error: unknown) => void) => { type: string };
const ask = (createRequest: Settle) =>
  new Promise<void>((resolve, reject) => {
    app.store.dispatch(createRequest(resolve, reject));
  });
const enterPin = (pin: string) =>
  ask((...answer) => AuthSagaActions.validateLoginPinCodeRequest(pin, ...answer));
const useBiometrics = (bypassApiLogon: boolean) =>
  ask((...answer) =>
    AuthSagaActions.validateBiometricAuthenticationRequest({ bypassApiLogon }, ...answer),
  );

const readAll = (...keys: StorageKey[]) => Promise.all(keys.map((key) => getSecurely(key)));

const { ACCESS_TOKEN, REFRESH_TOKEN, PKCE_BUNDLE } = StorageKey;

describe('PIN', () => {
  it('renews the access token only for the right one', async () => {
    await startApp();
    await expect(enterPin(`${secrets.pin}0`)).rejects.toThrow('Invalid pin code');
    expect(sentTo(TOKEN)).toEqual([]);
    await enterPin(secrets.pin);
    expect(sentTo(TOKEN)).toHaveLength(1);
    expect(sentTo(TOKEN)[0]?.body).toMatchObject({
      grant_type: 'refresh_token',
      code: secrets.refreshToken,
      code_verifier: secrets.verifier,
      redirect_uri: 'https://pkce/',
    });
    expect(await readAll(ACCESS_TOKEN, REFRESH_TOKEN)).toEqual([
      secrets.newToken,
      secrets.refreshToken,
    ]);
  });

  it('never matches where none is stored', async () => {
    await startApp({ ...device, [StorageKey.LOGIN_PIN_CODE]: null });
    await expect(enterPin('')).rejects.toThrow('Invalid pin code');
  });

  it('joins a renewal under way, and answers everybody when a newer attempt replaces one', async () => {
    const { expire } = await startApp();
    expire(secrets.accessToken);
    app.bank.hold(TOKEN);
    const call = VyxApiProvider.assertApis().api.getRoles();
    await app.settle();
    const answers = [call, enterPin(secrets.pin), enterPin(secrets.pin)];
    await app.settle();
    app.bank.release(TOKEN);
    expect(await Promise.all(answers)).toHaveLength(3);
    expect(sentTo(TOKEN)).toHaveLength(1);
  });
});

describe('an expired access token', () => {
  const callTwice = () => {
    const { api } = VyxApiProvider.assertApis();
    return Promise.allSettled([api.getRoles(), api.getUserInformation()]);
  };

  it('is renewed once for two calls, which are both sent again', async () => {
    const { expire } = await startApp();
    expire(secrets.accessToken);
    const answers = await callTwice();
    expect(answers.map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled']);
    expect(sentTo(TOKEN)).toHaveLength(1);
    const tokens = [...sentTo('roles'), ...sentTo('current')].map(({ token }) => token);
    expect(tokens.filter((token) => token === secrets.newToken)).toHaveLength(2);
  });

  it('that cannot be renewed fails both calls and leads to one login', async () => {
    const { expire } = await startApp();
    expire(secrets.accessToken);
    app.bank.fail(TOKEN);
    const answers = await callTwice();
    expect(sentTo(TOKEN)).toHaveLength(1);
    for (const answer of answers) {
      expect(answer).toMatchObject({ reason: { code: 'ACCESS_TOKEN_RENEWAL_FAILED' } });
      const { reason } = answer as PromiseRejectedResult;
      app.store.dispatch(ErrorHandlerActions.throwError(reason));
    }
    await app.reach(SceneType.LOGIN);
    expect(app.dialogs).toEqual([]);
  });

  it('stays where a page comes in place of a new one, and is renewed the next time', async () => {
    const { expire } = await startApp();
    expire(secrets.accessToken);
    const answer = app.bank.answers[TOKEN];
    app.bank.answers[TOKEN] = '<html>Back soon</html>';
    await callTwice();
    app.bank.answers[TOKEN] = answer;
    const answers = await callTwice();
    expect(answers.map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled']);
  });

  it('is not written back by a renewal that a hard logout has overtaken', async () => {
    const { expire } = await startApp();
    expire(secrets.accessToken);
    app.bank.hold(TOKEN);
    const calls = callTwice();
    const login = enterPin(secrets.pin);
    login.catch(() => {});
    await app.settle();
    app.store.dispatch(FlowSagaActions.logoutAndRequireNationalScheme());
    await app.reach(SceneType.LOGIN);
    app.bank.release(TOKEN);
    await calls;
    await app.settle();
    expect(await readAll(ACCESS_TOKEN, REFRESH_TOKEN, PKCE_BUNDLE)).toEqual([null, null, null]);
  });
});

describe('biometrics', () => {
  const activate = () =>
    ask((...answer) => AuthSagaActions.activateBiometricAuthentication(...answer));
  const { LOGIN_STRATEGY_CHOICE, SIGNING_ENROLMENT_ID, LOGIN_PIN_CODE } = StorageKey;

  it('are activated by a login with the new key pair', async () => {
    await startApp();
    app.bank.answers[TOKEN] = { access_token: 'biometric', refresh_token: 'biometric' };
    await activate();
    expect(sentTo('/bio/enrol')[0]?.body).toEqual({
      EnrolmentPackage: '{"kind":"enrolment","publicKey":"key-1"}',
      PublicKey: 'key-1',
    });
    const [logon, token] = [...sentTo('/bio/logon'), ...sentTo(TOKEN)].map(({ body }) => body);
    expect(logon).toEqual({
      Challenge: createCodeChallenge(String(token?.code_verifier)),
      ClientId: 'client',
      Country: 'DK',
      EnrolmentId: 'enrolment',
      LogonId: 'logon',
      LogonPackage: JSON.stringify({
        kind: 'logon',
        publicKey: 'key-1',
        challenge: 'æ-challenge',
        logonId: 'logon',
        enrolmentId: 'enrolment',
      }),
      Method: 'S256',
      RedirectUrl: 'https://pkce/',
      Scope: 'tarn',
      ResponseType: 'code',
    });
    expect(token).toMatchObject({ grant_type: 'authorization_code', code: 'code' });
    expect(
      await readAll(LOGIN_STRATEGY_CHOICE, SIGNING_ENROLMENT_ID, ACCESS_TOKEN, REFRESH_TOKEN),
    ).toEqual([LoginStrategyChoice.BIOMETRICS, 'enrolment', 'biometric', 'biometric']);
  });

  it.each([
    ['the customer cancels', () => Object.assign(mockPhone.owner, { answer: 'cancel' })],
    [
      'the bank refuses the enrolment',
      () => Object.assign(app.bank.answers, { '/bio/enrol': { returnCode: 'ok', message: '' } }),
    ],
  ])('stay off when %s', async (_case, interfere) => {
    await startApp();
    interfere();
    await expect(activate()).rejects.toThrow();
    expect(mockPhone.device.isEnrolled).toBe(false);
    expect(await readAll(LOGIN_STRATEGY_CHOICE, SIGNING_ENROLMENT_ID)).toEqual([
      LoginStrategyChoice.PIN,
      null,
    ]);
    await app.settle();
    expect(app.dialogs).toEqual([]);
  });

  it.each([
    { bypassApiLogon: true, refreshToken: 'refresh', isFullLogon: false },
    { bypassApiLogon: true, refreshToken: null, isFullLogon: true },
    { bypassApiLogon: false, refreshToken: 'refresh', isFullLogon: true },
  ])('with %j', async ({ bypassApiLogon, refreshToken, isFullLogon }) => {
    await startApp();
    await activate();
    await app.settle();
    sent = [];
    await storeSecurely(REFRESH_TOKEN, refreshToken);
    await useBiometrics(bypassApiLogon);
    expect(sentTo('/bio/logon')).toHaveLength(isFullLogon ? 1 : 0);
    expect(sentTo(TOKEN)).toHaveLength(1);
  });

  it('prove nothing when the customer cancels', async () => {
    await startApp();
    await activate();
    mockPhone.owner.answer = 'cancel';
    await expect(useBiometrics(true)).rejects.toThrow();
    expect(loginStateSelector.isProofGiven(app.store.getState())).toBe(false);
  });

  it('that are not enrolled ask for nothing', async () => {
    await startApp();
    await expect(useBiometrics(true)).rejects.toThrow('Expected enrolment id to be defined');
    expect(mockPhone.device.prompts).toBe(0);
  });

  it('that have changed lead to the national scheme', async () => {
    await startApp();
    await activate();
    mockPhone.owner.isChanged = true;
    await expect(useBiometrics(true)).rejects.toBeInstanceOf(InvalidatedBiometricsError);
    (await app.nextDialog()).press();
    await app.reach(SceneType.LOGIN);
  });

  it.each([
    ['with the PIN', AuthSagaActions.deactivatePinAuthentication, 'nationalScheme', null],
    ['alone', AuthSagaActions.deactivateBiometricAuthentication, 'pin', secrets.pin],
  ])('are deactivated %s', async (_case, createRequest, choice, pin) => {
    await startApp();
    await activate();
    await ask(createRequest);
    await app.reach(SceneType.LOGIN);
    expect(mockPhone.device.isEnrolled).toBe(false);
    expect(await readAll(LOGIN_STRATEGY_CHOICE, LOGIN_PIN_CODE, SIGNING_ENROLMENT_ID)).toEqual([
      choice,
      pin,
      null,
    ]);
  });
});

it('no log and no report of an error tells a token, a PIN or a verifier', async () => {
  const output = jest.spyOn(ConsoleLogger.prototype, 'output');
  await startApp();
  await enterPin('wrong-pin-7356').catch(() => {});
  await enterPin(secrets.pin);
  app.bank.fail(TOKEN);
  const failure = await enterPin(secrets.pin).catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(TokenError);
  app.store.dispatch(
    AuthSagaActions.authCodeReceived(
      'code-7357',
      { codeVerifier: secrets.verifier, codeChallenge: '', codeChallengeMethod: '' },
      'https://pkce/',
    ),
  );
  await app.settle();
  const reports = app.actions.filter(({ type }) => type === TrackingActions.ERROR);
  expect(reports.length).toBeGreaterThan(0);
  const told = JSON.stringify([
    output.mock.calls.map(([message, details]) => [message, details]),
    serializeError(reports),
    errorToString(failure),
  ]);
  expect(told).toContain(TOKEN);
  expect(told).not.toMatch(/735\d/);
  output.mockRestore();
});
