/*
 * Tests the tracking saga with both real tracker creators, from a dispatched action to the request
 * that would leave the app; only the crash test brings its own creators. `setUp` replaces `fetch`,
 * which carries the telemetry, and the axios adapter, which carries the personalisation calls,
 * then fills the store with content and a user. The tests dispatch with `track` and read what was
 * sent with `getTelemetry` and `getEvents`. The clock is faked, so nothing is sent on a timer
 * until a test moves it.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { VyxApiError } from '~/api/errors/VyxApiError';
import type { TinkCredential } from '~/api/types/tink';
import { createTestStore } from '~/app/testing/createTestStore';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { SitecoreApi } from '~/content/client/SitecoreApi';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import applicationInsightsTrackerCreator from '~/content/tracking/applicationInsightsTracker';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import type { TrackerCreator } from '~/content/tracking/TrackingEvent';
import { generateTrackingSessionId } from '~/content/tracking/trackingSession';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { crashReporter } from '~/platform/crashReporter/crashReporter';
import { dynamicYieldTrackerCreator } from './dynamicYieldTracker';
import { createTrackingSaga } from './trackingSaga';

type Message = { name: string; tags: object; data: { baseData: Record<string, never> } };

const personalisation = { enabled: true, baseUrl: 'https://dy.invalid', apiKey: 'dy', dyId: '1' };

/**
 * One switch turns both services on or off. `dyId` stays '1' either way, so leaving out the
 * session gives a context in which the Dynamic Yield tracker is wanted but can't be created.
 */
const createContext = (settings: { areServicesOn: boolean; dyjSessionId?: string }) => {
  const { api, ...context } = createTestDataContext();
  const { areServicesOn: enabled, dyjSessionId } = settings;
  return createTestDataContext({
    ...context,
    api: {
      ...api,
      applicationInsights: { enabled, config: { instrumentationKey: 'a-key' } },
      personalisation: { ...personalisation, enabled, dyjSessionId },
    },
    features: [{ name: 'Personalisation Tracking - App', status: 'enabled' }],
  });
};

/**
 * Even with 0 this lets pending promises and due timers run, which the sagas need before a result
 * can be read.
 */
const wait = (time = 0) => jest.advanceTimersByTimeAsync(time);

const setUp = async ({ isDemo = false, areServicesOn = true, dyjSessionId = 'session' } = {}) => {
  const telemetry = jest.fn(async (_url: string, _request: { body: string }) => ({ status: 200 }));
  globalThis.fetch = telemetry as unknown as typeof fetch;
  const personalisationService = jest.fn(async (config: InternalAxiosRequestConfig) => ({
    ...{ data: '', status: 200, statusText: '', headers: {} },
    config,
  }));
  const contentApi = new SitecoreApi('https://content.invalid', { appVersionNoBuildNumber: '1' });
  // The saga takes the app for a demo when the content API says `isMocked`; a replaced adapter on
  // its own axios instance is all that sets the demo apart here.
  if (isDemo) {
    contentApi.httpInstance.defaults.adapter = personalisationService;
  }
  axios.defaults.adapter = personalisationService;
  await storeSecurely(StorageKey.MACHINE_ID, 'machine');

  const creators = [applicationInsightsTrackerCreator, dynamicYieldTrackerCreator];
  const { store } = createTestStore(createTrackingSaga(creators));
  // Until the saga has seen this action it drops tracking actions, so it comes before anything
  // that a test tracks.
  store.dispatch(SitecoreApiSagaActions.sitecoreApiInit(contentApi));
  const loadContent = (settings: Parameters<typeof createContext>[0]) =>
    store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createContext(settings)));
  loadContent({ areServicesOn, dyjSessionId });
  store.dispatch(AppStatusActions.setAnonymisedId('anonymous'));

  return {
    store,
    loadContent,
    track: async (...actions: { type: string }[]) => {
      actions.forEach(store.dispatch);
      await wait();
    },
    getTelemetry: async () => {
      // Telemetry is held back and sent in batches: each body is a JSON array, and the arrays are
      // joined into one list in the order of sending.
      await wait(20_000);
      return telemetry.mock.calls.flatMap(([, { body }]) => JSON.parse(body) as Message[]);
    },
    getEvents: () =>
      personalisationService.mock.calls.map(([{ url, data }]) => ({ url, ...JSON.parse(data) })),
  };
};

/**
 * Read before any test replaces it. `restoreAllMocks` undoes spies but not a plain assignment, so
 * `afterEach` puts this one back.
 */
const { adapter } = axios.defaults;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  axios.defaults.adapter = adapter;
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('the first event after the content has come reaches both services', async () => {
  const { track, getTelemetry, getEvents } = await setUp();
  // The route change becomes a navigate action in the saga, and that first event also creates the
  // trackers.
  await track(AppNavigationActions.stateChange(undefined, 'HomeScene'));
  await track(TrackingActions.login(), TrackingActions.logAnalytics({ event: 'a:b:c' }));

  const name = (property: string) => `VYX - TArn App client - ${property}`;
  const properties = expect.objectContaining({
    'VYX Country': 'DK',
    'VYX Organization Id': '1234',
    [name('AnonymisedId')]: 'anonymous',
  });
  expect(await getTelemetry()).toMatchObject([
    {
      tags: { 'ai.device.id': 'machine', 'ai.operation.name': 'HomeScene' },
      data: { baseData: { name: 'HomeScene', url: 'HomeScene', properties } },
    },
    { data: { baseData: { name: 'Login', properties } } },
    { data: { baseData: { name: 'Log Analytics', properties: { [name('Event')]: 'a:b:c' } } } },
  ]);
  // The content offers `dyId` '1', but no customer settings are stored, so the user is 'UNKNOWN'.
  const identity = { session: { dy: 'session' }, user: { dyid: 'UNKNOWN' } };
  // Two entries for three actions: the Dynamic Yield tracker has no case for the analytics log.
  // `toMatchObject` compares the length of an array too.
  expect(getEvents()).toMatchObject([
    { url: '/v2/collect/user/pageview', ...identity, context: { page: { location: 'HomeScene' } } },
    {
      url: '/v2/collect/user/event',
      events: [{ name: 'Login', properties: { cuid: 'anonymous', appLocale: 'da-DK' } }],
    },
  ]);
});

it('nothing leaves the demo', async () => {
  const { track, getTelemetry, getEvents } = await setUp({ isDemo: true });
  await track(TrackingActions.login(), TrackingActions.error(new Error('x')));
  expect(await getTelemetry()).toEqual([]);
  expect(getEvents()).toEqual([]);
});

it('a service that the content switches on later is set up then', async () => {
  const { track, loadContent, getTelemetry, getEvents } = await setUp({ areServicesOn: false });
  // No tracker is wanted yet, so this login goes nowhere and isn't sent later either.
  await track(TrackingActions.login());
  loadContent({ areServicesOn: true });
  await track(TrackingActions.login(), TrackingActions.login());
  // Without a session the personalisation service can't be set up yet.
  expect(getEvents()).toEqual([]);
  // A new context object lets the saga try again after the failed creation.
  loadContent({ areServicesOn: true, dyjSessionId: 'session' });
  await track(TrackingActions.tapCta('a'));
  expect(await getTelemetry()).not.toHaveLength(0);
  // Only the tap counts: the three logins before it were over when the tracker came.
  expect(getEvents()).toHaveLength(1);
});

it('only engagements of the right kind count', async () => {
  const { track, getEvents } = await setUp();
  const engagement = { decisionId: 'decision', variationIds: [7] };
  await track(
    TrackingActions.engagement({ ...engagement, eventType: 'GenericEvent' }),
    TrackingActions.engagement({ ...engagement, eventType: 'GenericEngagementEvent' }),
  );
  // The list has one entry for two engagements, so the first, 'GenericEvent', was dropped.
  expect(getEvents()).toMatchObject([
    { engagements: [{ type: 'CLICK', decisionId: 'decision', variations: [7] }] },
  ]);
});

describe('no secret leaves the app', () => {
  // Each value has its own number, so a failing test shows by which way it got out.
  const secrets = /secret-\d/;
  // The header name is in capitals and the body holds a plain amount, so masking a few well-known
  // names in their usual spelling isn't enough to pass.
  const config = {
    url: '/Token?code=secret-1',
    headers: { AUTHORIZATION: 'Bearer secret-2', 'Ocp-Apim-Subscription-Key': 'secret-3' },
    data: '{"pin":"secret-4","amount":"secret-5"}',
  } as unknown as InternalAxiosRequestConfig;
  const request = { _headers: 'secret-6', responseText: 'secret-7' };
  const httpError = new AxiosError('Failed', 'ECONNABORTED', config, request);
  const deep = { steps: [{ refreshToken: 'secret-8', LoginPinCode: 'secret-9', place: 'login' }] };

  it.each<[string, unknown]>([
    ['a failed request', httpError],
    ['an error caused by one', new VyxApiError('Failed', 'TIMEOUT', httpError)],
    ['an error with fields', Object.assign(new Error('At login'), deep, { config, request })],
    ['a text', new Error('At login: /x?pin=secret-1 Bearer secret-2 {"apiKey": "secret-3"}')],
    ['no error at all', { ...deep, message: 'At login' }],
  ])('with %s', async (_name, error) => {
    const { track, getTelemetry } = await setUp();
    await track(TrackingActions.error(error));
    const sent = JSON.stringify(await getTelemetry());
    // Shows that something was sent at all; an empty list would pass the next check too.
    expect(sent).toMatch(/Failed|At login/);
    expect(sent).not.toMatch(secrets);
  });

  it('with a log entry or a login at another bank', async () => {
    const { track, getTelemetry, getEvents } = await setUp();
    const credential: TinkCredential = {
      providerName: 'other-bank',
      type: 'PASSWORD',
      fields: { username: 'secret-1' },
      supplementalInformation: 'secret-2',
    };
    const log = { category: 'PinLogin', logLevel: TrackingLogLevel.WARN, message: 'Failed' };
    await track(
      TrackingActions.createTinkCredential(credential),
      TrackingActions.log(log, { error: 'token=secret-3', isTokenError: true }),
    );
    expect(getEvents()).toMatchObject([
      {
        events: [{ properties: { credential: { providerName: 'other-bank', type: 'PASSWORD' } } }],
      },
    ]);
    const sent = JSON.stringify([await getTelemetry(), getEvents()]);
    // A harmless flag must get through although its name contains 'token', while the token inside
    // the error text must not.
    expect(sent).toContain('IsTokenError":"true"');
    expect(sent).not.toMatch(secrets);
    // The key has to be gone as well, not just its value.
    expect(sent).not.toContain('supplementalInformation');
  });
});

it('a call that the back end answered is told by its ids', async () => {
  const { track, getTelemetry } = await setUp();
  const config = {} as InternalAxiosRequestConfig;
  const headers = { 'vyx-logid': 'log', vyxguid: 'guid' };
  const response = { data: '', status: 500, statusText: '', headers, config };
  const origin = new AxiosError('Failed', 'E', config, undefined, response);
  await track(TrackingActions.error(new VyxApiError('Failed', 'EB1', origin)));
  const [message] = await getTelemetry();
  expect(message?.data.baseData.properties).toMatchObject({
    'VYX - TArn App client - VYX Log Id': 'log',
    'VYX - TArn App client - VYX Guid': 'guid',
  });
  // The ids from the response headers stand for the whole error, so no serialised copy is expected
  // beside them.
  expect(JSON.stringify(message)).not.toContain('Serialized');
});

it('a crash of the previous run is reported once, and a tracker that fails disturbs nobody', async () => {
  jest.spyOn(crashReporter, 'getPreviousCrash').mockReturnValue('stack');
  const received: string[] = [];
  const creators: TrackerCreator[] = [
    {
      // Has no `creatorCondition`, so it is created at the first tracking action; its tracker
      // fails at each event, the crash included.
      *create() {
        return () => {
          throw new Error('broken');
        };
      },
    },
    {
      *create() {
        return ({ type, sessionId }) => {
          // Types land at even positions and session ids at odd ones: crash, id, login, id, login,
          // id.
          received.push(type, sessionId);
        };
      },
    },
  ];
  const { store } = createTestStore(createTrackingSaga(creators));
  const contentApi = new SitecoreApi('https://content.invalid', { appVersionNoBuildNumber: '1' });
  store.dispatch(SitecoreApiSagaActions.sitecoreApiInit(contentApi));
  store.dispatch(TrackingActions.login());
  // Moves the faked clock on, since session ids are made from the time and two made in the same
  // millisecond would be equal.
  await wait(5);
  store.dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
  store.dispatch(TrackingActions.login());
  const [, first, , second, , third] = received;
  expect(received.filter((_, index) => index % 2 === 0)).toEqual([
    TrackingActions.CRASH,
    TrackingActions.LOGIN,
    TrackingActions.LOGIN,
  ]);
  expect(second).toBe(first);
  expect(third).not.toBe(first);
});

it('a session is named after the time since the year began', () => {
  // One second is 1000 ms, and 1000 = 27 × 36 + 28, which in base 36 is written 'r' (27) and 's'
  // (28).
  expect(generateTrackingSessionId(new Date(2026, 0, 1, 0, 0, 1).getTime())).toBe('rs');
});
