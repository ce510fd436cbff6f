import axios, {
  AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { ConsoleLogger } from '~/base/createLogger';
import { serializeError } from '~/content/tracking/serializeError';
import type { TelemetryClient } from '~/platform/telemetry/types';
import { endCustomerSession, SessionEndedError } from './customerSession';
import type { ResponseStore } from './ResponseStore';
import { getDefaultCacheAdapter } from './ResponseStore';
import { retryRequestInterceptor } from './retryRequestInterceptor';
import { setupApiAdapter } from './setupApiAdapter';
import { setupLogInterceptor } from './setupLogInterceptor';
import { reportRequestsTo, setupRequestTelemetry } from './setupRequestTelemetry';
import { VyxApi } from './VyxApi';
import type { VyxApiConfig } from './VyxApiConfig';

type Reply = { readonly status?: number; readonly body?: unknown };

/** The back end behind the real pipeline: each sent call waits until the test answers it. */
const createBackEnd = (overrides: Partial<VyxApiConfig> = {}, logger?: ConsoleLogger) => {
  const calls: {
    readonly config: InternalAxiosRequestConfig;
    readonly answer: (reply?: Reply) => void;
  }[] = [];
  const httpInstance = axios.create({
    adapter: (config) =>
      new Promise<AxiosResponse>((resolve, reject) => {
        const answer = ({ status = 200, body = {} }: Reply = {}) => {
          const response: AxiosResponse = {
            status,
            statusText: '',
            data: JSON.stringify(body),
            headers: new AxiosHeaders(),
            config,
            request: { responseText: JSON.stringify(body) },
          };
          if (status < 400) {
            resolve(response);
          } else {
            const message = `Request failed with status code ${status}`;
            reject(new AxiosError(message, 'ERR', config, response.request, response));
          }
        };
        calls.push({ config, answer });
      }),
  });
  const store: ResponseStore = getDefaultCacheAdapter();
  setupLogInterceptor(httpInstance, logger ?? 'test');
  retryRequestInterceptor({ httpInstance, logger });
  setupRequestTelemetry(httpInstance, 'https://gateway');
  setupApiAdapter(httpInstance, { getCacheAdapter: () => store });

  let token = 'first-token';
  let renewal: Promise<string> | undefined;
  const renewToken = jest.fn(async () => 'renewed-token');
  const api = new VyxApi({
    httpInstance,
    baseUrl: 'https://gateway',
    accessProviderBaseUrl: 'https://access',
    signingProviderBaseUrl: 'https://signing',
    subscriptionKey: 'gateway-key',
    language: 'da',
    deviceId: 'device',
    additionalDefaultHeaders: { 'X-App': 'app' },
    getAccessToken: async () => token,
    renewAccessToken: () => {
      renewal ??= renewToken().finally(() => {
        renewal = undefined;
      });
      return renewal;
    },
    storeAccessToken: async (renewed) => {
      token = renewed;
    },
    tinkTestMode: false,
    ...overrides,
  });
  return { api, calls, store, renewToken, logger };
};

const settle = () => new Promise((resolve) => setTimeout(resolve));

const headerOf = (
  call: { readonly config: InternalAxiosRequestConfig } | undefined,
  name: string,
) => call?.config.headers.get(name);

describe('an expired access token', () => {
  it('is renewed once for two refused calls, and both are sent again as they were', async () => {
    const { api, calls, renewToken } = createBackEnd();
    const bankDays = api.listBankDays({ startDate: '2030-01-01', endDate: '2030-01-02' });
    const agreements = api.listTinkCredentials();
    await settle();
    calls[0]?.answer({ status: 401 });
    calls[1]?.answer({ status: 401 });
    await settle();

    expect(renewToken).toHaveBeenCalledTimes(1);
    expect(calls.slice(2).map((call) => headerOf(call, 'Authorization'))).toEqual([
      'Bearer renewed-token',
      'Bearer renewed-token',
    ]);
    expect(calls[2]?.config.data).toBe(
      '{"listBankDaysRequest":{"startDate":"2030-01-01","endDate":"2030-01-02"}}',
    );
    expect(headerOf(calls[2], 'VYXGuid')).not.toBe(headerOf(calls[0], 'VYXGuid'));

    calls[2]?.answer({ body: 'days' });
    calls[3]?.answer({ body: 'agreements' });
    expect(await Promise.all([bankDays, agreements])).toEqual(['days', 'agreements']);
  });

  it('that cannot be renewed fails both calls', async () => {
    const { api, calls, renewToken } = createBackEnd();
    renewToken.mockRejectedValueOnce(new Error('refresh token expired'));
    const outcomes = Promise.allSettled([api.listCurrencies(), api.listTinkCredentials()]);
    await settle();
    calls[0]?.answer({ status: 401 });
    calls[1]?.answer({ status: 401 });

    const failed = {
      status: 'rejected',
      reason: expect.objectContaining({ code: 'ACCESS_TOKEN_RENEWAL_FAILED' }),
    };
    expect(await outcomes).toEqual([failed, failed]);
    expect(calls).toHaveLength(2);
  });

  it('is not renewed a second time when the replay is refused too', async () => {
    const { api, calls, renewToken } = createBackEnd();
    const outcome = expect(api.listCurrencies()).rejects.toMatchObject({ code: 'HTTP401' });
    await settle();
    calls[0]?.answer({ status: 401 });
    await settle();
    calls[1]?.answer({ status: 401 });
    await outcome;
    expect(renewToken).toHaveBeenCalledTimes(1);
  });

  it('lets nobody send what a customer asked for who has logged out', async () => {
    const { api, calls, renewToken } = createBackEnd();
    const outcomes = Promise.allSettled([api.updateUserInformation({})]);
    await settle();
    endCustomerSession();
    calls[0]?.answer({ status: 401 });
    await settle();
    // The next customer's login may be renewing the token itself.
    expect(renewToken).not.toHaveBeenCalled();
    expect(await outcomes).toMatchObject([{ reason: expect.any(SessionEndedError) }]);

    renewToken.mockImplementationOnce(async () => {
      endCustomerSession();
      return 'renewed-token';
    });
    void api.updateUserInformation({}).catch(() => {});
    await settle();
    calls[1]?.answer({ status: 401 });
    await settle();
    expect(calls).toHaveLength(2);
  });

  it('that cannot be read sends nothing', async () => {
    const { api, calls } = createBackEnd({ getAccessToken: () => Promise.reject(new Error('')) });
    await expect(api.listCurrencies()).rejects.toMatchObject({
      code: 'UNKNOWN',
      origin: expect.any(VyxApiError),
    });
    expect(calls).toHaveLength(0);
  });
});

describe('the response cache', () => {
  it('answers equal reads with one call, whatever the order of their members', async () => {
    const { api, calls } = createBackEnd();
    const page = { accountCombinedKey: 'a', scrollKey: 'b' };
    const first = api.listTransactions(page);
    const joined = api.listTransactions({ scrollKey: 'b', accountCombinedKey: 'a' });
    await settle();
    // A body that is a text must stay one, however many callers share it.
    calls[0]?.answer({ body: '0123' });
    expect([await first, await joined, await api.listTransactions(page)]).toEqual([
      '0123',
      '0123',
      '0123',
    ]);
    expect(calls).toHaveLength(1);

    void api.listTransactions(page, { cache: false });
    await settle();
    expect(calls).toHaveLength(2);
  });

  it.each([
    ['before a logout', (store: ResponseStore) => store.clear()],
    ['before a write', (store: ResponseStore) => store.clearAfterWrite()],
  ])('keeps and shares nothing that was asked for %s', async (_when, clear) => {
    const { api, calls, store } = createBackEnd();
    const old = api.getCustomerPaymentLimits();
    await settle();
    clear(store);
    const current = api.getCustomerPaymentLimits();
    await settle();
    calls[1]?.answer({ body: 'new' });
    expect(await current).toBe('new');
    calls[0]?.answer({ body: 'old' });
    expect(await old).toBe('old');
    expect(await api.getCustomerPaymentLimits()).toBe('new');
  });

  it('keeps nothing of a call that a logout overtook while its token was renewed', async () => {
    const { api, calls, store } = createBackEnd();
    const old = api.getCustomerPaymentLimits();
    await settle();
    store.clear();
    calls[0]?.answer({ status: 401 });
    await settle();
    calls[1]?.answer({ body: 'old' });
    expect(await old).toBe('old');
    void api.getCustomerPaymentLimits();
    await settle();
    expect(calls).toHaveLength(3);
  });

  it('lets no customer join a call of the former one', async () => {
    const { api, calls, store } = createBackEnd();
    void api.listThreads({ agreements: [] });
    await settle();
    store.clear();
    void api.listThreads({ agreements: [] });
    await settle();
    expect(calls).toHaveLength(2);
  });

  it('lets an order that is sent twice stay one order, even when a write ends in between', async () => {
    const { api, calls, store } = createBackEnd();
    const outcomes = [api.publishDrafts({ drafts: [1] })];
    await settle();
    store.clearAfterWrite();
    outcomes.push(api.publishDrafts({ drafts: [1] }));
    await settle();
    calls[0]?.answer({ body: 'sent' });
    expect(await Promise.all(outcomes)).toEqual(['sent', 'sent']);
    expect(calls).toHaveLength(1);
  });

  it('never answers a deletion with a read of the same path, and sends it once', async () => {
    const { api, calls } = createBackEnd();
    void api.getTinkCredentials('7');
    void api.deleteTinkCredentials('7');
    await settle();
    expect(calls.map(({ config }) => config.method)).toEqual(['get', 'delete']);

    calls[0]?.answer();
    await settle();
    void api.deleteTinkCredentials('7');
    await settle();
    expect(calls).toHaveLength(2);
  });

  it('shares no call that was under way when an equal one was answered', async () => {
    const { api, calls } = createBackEnd();
    const read = { method: 'GET', url: '/limits' };
    void api.request({ ...read });
    void api.request({ ...read });
    await settle();
    calls[0]?.answer();
    await settle();
    void api.request({ ...read, debounce: true });
    await settle();
    expect(calls).toHaveLength(3);
  });

  it('is emptied by a write, also by one that fails', async () => {
    const { api, calls } = createBackEnd();
    const read = api.listCurrencies();
    await settle();
    calls[0]?.answer();
    await read;
    const write = api.createReceiver({ name: 'A' }).catch(() => 'failed');
    await settle();
    calls[1]?.answer({ status: 500 });
    expect(await write).toBe('failed');
    void api.listCurrencies();
    await settle();
    expect(calls).toHaveLength(3);
  });
});

describe('a failed call', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    ['a read that the server cannot answer', 'listTinkCredentials', 502, 4],
    ['a read of something unknown', 'listTinkCredentials', 404, 1],
    ['a write', 'listSigningCases', 503, 1],
  ] as const)(
    '%s is sent the right number of times',
    async (_what, operation, status, attempts) => {
      const { api, calls } = createBackEnd();
      const outcome = expect(api[operation]()).rejects.toBeInstanceOf(VyxApiError);
      for (let attempt = 0; attempt < attempts; attempt += 1) {
        await jest.advanceTimersByTimeAsync(1000);
        calls[attempt]?.answer({ status });
      }
      await outcome;
      expect(calls).toHaveLength(attempts);
      expect(new Set(calls.map((call) => headerOf(call, 'VYXGuid'))).size).toBe(1);
    },
  );
});

describe('the log', () => {
  it('holds no value that was sent or received', async () => {
    const lines: unknown[] = [];
    class ListeningLogger extends ConsoleLogger {
      override output<T>(message: T, args: readonly unknown[]): T {
        lines.push(message, ...args);
        return message;
      }
    }
    const { api, calls } = createBackEnd(
      { subscriptionKey: 'secret-key', getAccessToken: async () => 'secret-token' },
      new ListeningLogger(console),
    );
    const answered = api.sign({ code: 'secret-code', nested: [{ pin: 'secret-pin' }] });
    const refused = api.getBonusSummary({ accountCombinedKey: 'secret-account' }).catch(() => {});
    await settle();
    calls[0]?.answer({ body: { token: 'secret-answer' } });
    calls[1]?.answer({ status: 400, body: { detail: 'secret-detail' } });
    await Promise.all([answered, refused]);

    const log = lines.map((line) => (line instanceof Error ? line.stack : JSON.stringify(line)));
    expect(log.join('\n')).toContain('POST https://gateway/sign');
    expect(log.join('\n')).not.toContain('secret');
  });
});

describe('an operation', () => {
  const ebanking = 'https://gateway/api/tarn/ebanking/v2/api';
  const investment = 'https://gateway/api/verozi/ebanking/v1/api/investment';

  const cases: readonly [
    what: string,
    call: (api: VyxApi) => Promise<unknown>,
    request: string,
    body: string | undefined,
  ][] = [
    [
      'sends fixed members beside the payload',
      (api) => api.listCustomerAccounts(),
      `POST ${ebanking}/accounts/list`,
      '{"includeDataAboutBalances":true,"includeDataAboutLastPosting":true,"includeDataAboutOtherAccounts":true,"includeDataAboutOwners":true}',
    ],
    [
      'takes a value into the path and keeps it there',
      (api) => api.getTransactionDetails('a/..b?c#d%20e'),
      `GET ${ebanking}/transactions/a%2F..b%3Fc%23d%20e`,
      undefined,
    ],
    [
      'fills the query part of a path',
      (api) => api.getSalaryDispositionDates({ startDate: 'a&b', endDate: 'c' }),
      `GET ${ebanking}/payments-templates/salary-lists/salary-disposition-dates/?startDate=a%26b&endDate=c`,
      undefined,
    ],
    [
      'splits a payload between query and body',
      (api) => api.searchReceivers({ page: 1, pageSize: 2, receiverType: 'GiroPayment' }),
      `POST ${ebanking}/receivers/search?page=1&pageSize=2`,
      '{"receiverType":"GiroPayment"}',
    ],
    [
      'renames a query parameter',
      (api) =>
        api.getEInvoice({ eInvoiceId: '1', agreementCombinedKey: 'k', statuses: ['DELETED'] }),
      'GET https://gateway/api/tarn/ebanking-einvoice/v1/api/e-invoice/1?agreementCombinedKey=k&statusses%5B%5D=DELETED',
      undefined,
    ],
    [
      'writes lists as repeated parameters',
      (api) => api.listSecuritySearchV2Results({ search: 'x', CountryCodes: ['DK', 'SE'] }),
      `GET ${investment}/securities/search-v2?search=x&CountryCodes=DK&CountryCodes=SE`,
      undefined,
    ],
    [
      'asks for the data items of the aggregation service',
      (api) => api.refreshTinkCredentials('7'),
      'POST https://gateway/api/tink/v1/credentials/7/refresh?items=CHECKING_ACCOUNTS&items=CHECKING_TRANSACTIONS&items=SAVING_ACCOUNTS&items=SAVING_TRANSACTIONS&',
      '{}',
    ],
    [
      'has defaults that the payload replaces',
      (api) => api.listServiceProviders({ issuer: 'other' }),
      'GET https://gateway/api/tpp/cnsn/v1/serviceProviders?issuer=other',
      undefined,
    ],
    [
      'goes to the signing provider',
      (api) => api.biometricEnrol({ key: 'k' }),
      'POST https://signing/bio/enrol',
      '{"key":"k"}',
    ],
    [
      'chooses the old list of advisors',
      (api) => api.listAdvisors({}, true),
      'GET https://gateway/api/tarn/ebanking-communication/v1/api/communication/advisors/list',
      undefined,
    ],
    [
      'lists the banks of every market',
      (api) => api.listTinkProviders(),
      'GET https://gateway/api/tink/v1/providers/',
      undefined,
    ],
    [
      'updates a consent at its own address',
      (api) => api.updateConsent({ self: 'https://gateway:443/consents/1' }),
      'PUT https://gateway/consents/1?expand=consents,serviceProvider',
      '{"self":"https://gateway:443/consents/1"}',
    ],
  ];

  it.each(cases)('%s', async (_what, call, request, body) => {
    const { api, calls } = createBackEnd();
    void call(api);
    await settle();
    const { config } = calls[0]!;
    expect(`${config.method?.toUpperCase()} ${axios.getUri(config)}`).toBe(request);
    expect(config.data).toBe(body);
  });

  it('lets the caller change its headers, but for those it depends on', async () => {
    const { api, calls } = createBackEnd();
    void api.biometricLogon({}, { headers: { 'X-App': undefined, authorization: 'own' } });
    void api.getSaxoFssoCredentials({ url: '', user: '' }, { headers: { 'X-Own': 'lost' } });
    await settle();
    expect(headerOf(calls[0], 'X-App')).toBeUndefined();
    expect(headerOf(calls[0], 'Authorization')).toBe('own');
    expect(headerOf(calls[1], 'X-Own')).toBeUndefined();
    expect(headerOf(calls[1], 'Content-Type')).toBe('application/json');
  });

  it('is answered, and refused, without what the bank writes as null', async () => {
    const { api, calls } = createBackEnd();
    const answer = api.listCurrencies();
    const refusal = api.listTinkCredentials().catch((error) => error.origin.response.data);
    await settle();
    const body = [{ currencyCode: 'DKK', name: null, rate: { value: null } }, null, 0, ''];
    calls[0]?.answer({ body });
    calls[1]?.answer({ status: 400, body });
    const expected = [{ currencyCode: 'DKK', rate: {} }, 0, ''];
    expect(await answer).toStrictEqual(expected);
    expect(await refusal).toStrictEqual(expected);
  });

  it('has an empty list for one that the bank writes as null, and no list for a page', async () => {
    const { api, calls } = createBackEnd();
    const lists = Promise.allSettled([
      api.listBRFLoans({ agreements: [] }),
      api.listCustodyAccounts({ agreements: [] }),
    ]);
    await settle();
    calls[0]?.answer({ body: null });
    calls[1]?.answer({ body: '<!DOCTYPE html>' });
    expect(await lists).toEqual([
      { status: 'fulfilled', value: [] },
      { status: 'rejected', reason: expect.objectContaining({ code: 'UNKNOWN', statusCode: 0 }) },
    ]);
  });

  it('that fails is reported without the values in its address', async () => {
    const { api, calls } = createBackEnd();
    const failure = api.getTransactionDetails('010170-1234').catch((error: unknown) => error);
    await settle();
    calls[0]?.answer({ status: 400 });
    const report = JSON.stringify(serializeError(await failure));
    expect(report).toContain('/transactions/[');
    expect(report).not.toContain('010170');
  });

  it('is known to telemetry by its template, and tells only the gateway where it belongs', async () => {
    const { api, calls } = createBackEnd();
    const reported: string[] = [];
    reportRequestsTo({
      startRequest: (_id: string, name: string) => ({
        trace: 'trace',
        end: (status?: number) => reported.push(`${name} ${status}`),
      }),
    } as Partial<TelemetryClient> as TelemetryClient);
    void api.getTransactionDetails('010170-1234');
    void api.biometricEnrol({ key: '010170-1234' });
    await settle();
    expect(calls.map((call) => headerOf(call, 'traceparent'))).toEqual(['trace', undefined]);
    calls[0]?.answer();
    calls[1]?.answer();
    await settle();
    expect(reported).toEqual([
      expect.stringMatching(/^GET .*\/transactions\/\[\w+\] 200$/),
      'POST /bio/enrol 200',
    ]);
  });

  it('updates a consent of a gateway that lies below a path', async () => {
    const { api, calls } = createBackEnd({ baseUrl: 'https://gateway/bank/' });
    void api.updateConsent({ self: 'https://gateway:443/bank/consents/1' });
    await settle();
    expect(calls[0]?.config).toMatchObject({
      baseURL: 'https://gateway/bank/',
      url: '/consents/1',
    });
  });

  it.each([
    ['https://elsewhere.example:443/consents/1', 'https://gateway/consents/1'],
    ['//elsewhere.example/consents/1', 'https://gateway/consents/1'],
    ['https://gateway\\@elsewhere.example/consents/1', 'https://gateway/consents/1'],
    ['////elsewhere.example/consents/1', undefined],
    ['https:////elsewhere.example/consents/1', undefined],
  ])('sends a consent from %s, and the token, only to the gateway', async (self, address) => {
    const { api, calls } = createBackEnd();
    api.updateConsent({ self }).catch(() => {});
    await settle();
    expect(calls.map(({ config: { baseURL, url } }) => axios.getUri({ baseURL, url }))).toEqual(
      address ? [address] : [],
    );
  });
});
