import { appState } from '~/platform/appState/appState';
import { createTelemetryQueue } from './createTelemetryQueue';
import type { TelemetryClient, TelemetryConfig, TelemetryItem, TelemetryProperties } from './types';

const MAX_TEXT_LENGTH = 8192;

type Data = { kind: string; baseType: string; content: Record<string, unknown> };

const toTexts = (properties: TelemetryProperties) =>
  Object.fromEntries(
    Object.entries(properties).flatMap(([name, value]) => {
      const text = typeof value === 'string' ? value : JSON.stringify(value);
      return text === undefined ? [] : [[name, text.slice(0, MAX_TEXT_LENGTH)]];
    }),
  );

const describeException = (error: unknown) => {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  return {
    typeName: name,
    message: (message || name).slice(0, MAX_TEXT_LENGTH),
    hasFullStack: Boolean(stack),
    stack: stack?.slice(0, MAX_TEXT_LENGTH * 2),
  };
};

/** Sends to Application Insights, in batches and without anybody waiting for it. */
export function createTelemetryClient({
  instrumentationKey,
  sendsTrace = false,
}: TelemetryConfig): TelemetryClient {
  const queue = createTelemetryQueue(instrumentationKey);
  const initializers: ((item: TelemetryItem) => void)[] = [];
  let operation: Record<string, string> = {};

  appState.subscribe((status) => {
    if (status !== 'active') {
      void queue.flush();
    }
  });

  const track = (
    { kind, baseType, content }: Data,
    properties: TelemetryProperties = {},
    tags = operation,
  ) => {
    const item: TelemetryItem = { tags: { ...tags }, data: { ...properties } };
    for (const initialize of initializers) {
      initialize(item);
    }
    queue.add({
      name: `Microsoft.ApplicationInsights.${instrumentationKey.replace(/-/g, '')}.${kind}`,
      time: new Date().toISOString(),
      iKey: instrumentationKey,
      tags: item.tags,
      data: { baseType, baseData: { ver: 2, ...content, properties: toTexts(item.data) } },
    });
  };

  return {
    addInitializer(initialize) {
      initializers.push(initialize);
    },
    setTrace(traceId, name) {
      operation = { 'ai.operation.id': traceId, 'ai.operation.name': name };
    },
    trackEvent: (name, properties) =>
      track({ kind: 'Event', baseType: 'EventData', content: { name } }, properties),
    trackPageView: (name, url, properties) =>
      track({ kind: 'Pageview', baseType: 'PageviewData', content: { name, url } }, properties),
    startRequest(id, name) {
      const startTime = Date.now();
      const tags = operation;
      const traceId = tags['ai.operation.id'];
      return {
        trace: sendsTrace && traceId ? `00-${traceId}-${id}-01` : undefined,
        end(status = 0) {
          const content = {
            id,
            name,
            type: 'Fetch',
            duration: new Date(Date.now() - startTime).toISOString().slice(11, 23),
            resultCode: String(status),
            success: status >= 200 && status < 400,
          };
          const data = { kind: 'RemoteDependency', baseType: 'RemoteDependencyData', content };
          track(data, {}, tags);
        },
      };
    },
    trackException: (error, properties) =>
      track(
        {
          kind: 'Exception',
          baseType: 'ExceptionData',
          content: { exceptions: [describeException(error)], severityLevel: 3 },
        },
        properties,
      ),
  };
}
