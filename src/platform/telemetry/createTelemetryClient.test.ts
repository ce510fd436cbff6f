import { createTelemetryClient } from './createTelemetryClient';

const KEY = '12345678-1234-1234-1234-123456789abc';

type Sent = {
  name: string;
  tags: Record<string, string>;
  data: { baseData: Record<string, unknown> };
};

const answer = jest.fn(async () => ({ status: 200 }));
const getSent = () =>
  (answer.mock.calls as unknown as [string, { body: string }][]).map(
    ([, { body }]) => JSON.parse(body) as Sent[],
  );

beforeEach(() => {
  jest.useFakeTimers();
  answer.mockClear();
  globalThis.fetch = answer as unknown as typeof fetch;
});
afterEach(() => jest.useRealTimers());

test('messages go out together, with trace, tags and fixed properties', async () => {
  const client = createTelemetryClient({ instrumentationKey: KEY, sendsTrace: true });
  client.addInitializer((item) => {
    item.tags['ai.cloud.role'] = 'client';
    Object.assign(item.data, { country: 'DK' });
  });
  client.trackEvent('Login', { country: 'overruled', segment: undefined, count: 2 });
  client.setTrace('0af7651916cd43dd8448eb211c80319c', 'HomeScene');
  client.trackPageView('HomeScene', 'HomeScene');
  const request = client.startRequest('00f067aa0ba902b7', 'GET /accounts/[ID]');
  expect(request.trace).toBe('00-0af7651916cd43dd8448eb211c80319c-00f067aa0ba902b7-01');
  client.setTrace('4bf92f3577b34da6a3ce929d0e0e4736', 'MenuScene');
  jest.advanceTimersByTime(1234);
  request.end(404);
  await jest.advanceTimersByTimeAsync(15_000);

  const [messages] = getSent();
  expect(getSent()).toHaveLength(1);
  expect(messages).toMatchObject([
    {
      name: 'Microsoft.ApplicationInsights.12345678123412341234123456789abc.Event',
      data: { baseData: { name: 'Login', properties: { country: 'DK', count: '2' } } },
    },
    { tags: { 'ai.operation.name': 'HomeScene', 'ai.cloud.role': 'client' } },
    {
      tags: { 'ai.operation.name': 'HomeScene' },
      data: { baseData: { duration: '00:00:01.234', resultCode: '404', success: false } },
    },
  ]);
});

test('an error goes without what it carries', async () => {
  const client = createTelemetryClient({ instrumentationKey: KEY });
  const error = Object.assign(new TypeError('Time-out'), { config: { token: 'secret' } });
  client.trackException(error);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(getSent()[0]?.[0]?.data.baseData).toMatchObject({
    exceptions: [{ typeName: 'TypeError', message: 'Time-out' }],
  });
  expect(JSON.stringify(getSent())).not.toContain('secret');
});

test('what could not be sent goes with the next', async () => {
  const client = createTelemetryClient({ instrumentationKey: KEY });
  answer.mockRejectedValueOnce(new Error('offline'));
  client.trackEvent('first');
  await jest.advanceTimersByTimeAsync(15_000);
  client.trackEvent('second');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getSent().map((messages) => messages.length)).toEqual([1, 2]);
});

test('demo data reaches no service', async () => {
  const client = createTelemetryClient({
    instrumentationKey: '00000000-0000-0000-0000-000000000000',
  });
  client.trackEvent('Login');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(answer).not.toHaveBeenCalled();
});
